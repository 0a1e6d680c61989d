import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideTranslateLoader, provideTranslateService } from '@ngx-translate/core';
import { firstValueFrom, of, throwError } from 'rxjs';
import { ConfigService } from './config.service';
import { LoggingService } from './logging.service';
import { SERVICE_CONFIG, serviceConfig } from './service-config';
import { TranslationService } from './translation.service';
import { UtilsService } from './utils.service';

const texts = { GREETING: 'Hola, {{name}}', ERRORS: { '': 'No es posible', '7': 'Acción no válida' } };

let lines: unknown[][];

function start(changes: object = {}, loaded = of<typeof texts>(texts)) {
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(),
      provideHttpClientTesting(),
      { provide: SERVICE_CONFIG, useValue: { ...serviceConfig, ...changes } },
      provideTranslateService({ loader: provideTranslateLoader(() => ({ getTranslation: () => loaded })) }),
    ],
  });
  return TestBed.inject(ConfigService);
}

beforeEach(() => {
  lines = [];
  vi.spyOn(console, 'log').mockImplementation((...args) => void lines.push(args));
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

it.each([
  ['GREETING', 'Hola, Ana'],
  ['ERRORS.7', 'Acción no válida'],
  ['ERRORS.', 'No es posible'],
  ['ERRORS.8', 'ERRORS.8'],
  ['¿Quieres llamar?', '¿Quieres llamar?'],
])('once started, "%s" reads "%s"', async (key, text) => {
  await start().initConfig();
  expect(TestBed.inject(TranslationService).instant(key, { name: 'Ana' })).toBe(text);
});

it('texts that fail to load let the app start, with keys in their place', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  await start(
    {},
    throwError(() => new Error('offline')),
  ).initConfig();
  expect(TestBed.inject(TranslationService).instant('GREETING')).toBe('GREETING');
});

it('the configuration is published, and unset values leave the settings as they were', async () => {
  const config = start({ languages: 'es||fr|', default_ttl: 0, host: 'https://host' });
  await config.initConfig();
  expect(TestBed.inject(TranslationService).getLangs()).toEqual(['es', 'fr']);
  expect(config.get('logLevel')).toBe(0);
  expect(await firstValueFrom(config.getLogLevel())).toBe(1);
  expect(await firstValueFrom(config.getDefault_ttl())).toBe(1800);
  expect(await firstValueFrom(config.getHost())).toBe('https://host');
});

it('start actions run in their order up to the first without success', async () => {
  const config = start({ startManagement: ['a', 'unknown', 'b', 'c'] });
  await config.initConfig();
  const ran: string[] = [];
  const action = (name: string, success: boolean) => () => (ran.push(name), { success });
  const result = await config.loopActions({
    c: action('c', true),
    b: action('b', false),
    a: action('a', true),
  });
  expect(ran).toEqual(['a', 'b']);
  expect(result).toEqual({ success: false });
});

it('the log puts the day before the month and prints from the configured level on', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 9, 4, 3) });
  start({ logLevel: 'warning' });
  const logging = TestBed.inject(LoggingService);
  logging.info('Cache', 'unheard');
  logging.warn('Cache', 'full', 7);
  logging.errorExt(logging, 'disk', 'gone');
  expect(lines).toEqual([
    ['2026-05-03 09:04:03 [Cache] WARNING -', 'full', 7],
    [expect.stringMatching(/^2026-05-03 09:04:03 ERROR - \[_?LoggingService\]\[disk\] -$/), 'gone'],
  ]);
});

it('collected lines wait until the log service has taken them', () => {
  vi.spyOn(console, 'error').mockImplementation(() => undefined);
  start();
  const logging = TestBed.inject(LoggingService);
  const server = TestBed.inject(HttpTestingController);
  logging.setCollectLog(true, 3, 'https://logs');
  logging.info('Cache', 'unheard');
  logging.warn('Cache', 'full', 7);

  logging.sendData();
  server.expectOne('https://logs/collectlog').flush(null, { status: 500, statusText: 'Failed' });
  logging.sendData();
  const call = server.expectOne('https://logs/collectlog');
  expect(call.request.body).toEqual({ logs: [expect.stringMatching(/\[Cache\] WARNING - full7$/)] });

  logging.warn('Cache', 'empty');
  call.flush({});
  logging.sendData();
  const { request } = server.expectOne('https://logs/collectlog');
  expect(request.body).toEqual({ logs: [expect.stringMatching(/empty$/)] });
});

it('the record helpers', () => {
  const utils = new UtilsService();
  expect(['7', '7a', '', null, Infinity].map((value) => utils.isNumber(value))).toEqual([
    true,
    false,
    false,
    false,
    false,
  ]);
  expect(utils.copy([1])).toEqual({});
  const target = { a: 1 };
  expect(utils.merge(target, { b: 2 }, { a: 3 })).toBe(target);
  expect(Object.isFrozen(target)).toBe(true);
  expect(utils.delNullProp({ a: null, b: { c: null, d: 0 } }, true)).toEqual({ b: { d: 0 } });
});
