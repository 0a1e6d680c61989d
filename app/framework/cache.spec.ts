import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { KeyValueStore, provideDevice } from '../device';
import { CacheService } from './cache.service';
import { ConfigService } from './config.service';
import { SERVICE_CONFIG, serviceConfig } from './service-config';

let cache: CacheService;
const answer = vi.fn<(customer: string) => Promise<string>>();

const read = (force = false, ttl?: number) => cache.getP('customer', answer, force, ttl, '7');
const after = (seconds: number) => vi.setSystemTime(Date.now() + seconds * 1000);

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.spyOn(console, 'log').mockImplementation(() => undefined);
  localStorage.clear();
  Object.assign(window, { device: { screenLock: true } });
  TestBed.configureTestingModule({
    providers: [
      provideDevice(),
      provideHttpClient(),
      provideTranslateService(),
      { provide: SERVICE_CONFIG, useValue: { ...serviceConfig } },
    ],
  });
  cache = TestBed.inject(CacheService);
  answer.mockReset().mockResolvedValueOnce('Ana').mockResolvedValueOnce('Eva');
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

it.each([
  ['without a lifetime, half an hour', undefined, 1800],
  ['with the lifetime 0, half an hour', 0, 1800],
  ['with a lifetime, as long', 60, 60],
])('keeps an answer: %s', async (_, ttl, seconds) => {
  expect(await read(false, ttl)).toBe('Ana');
  expect(answer).toHaveBeenCalledWith('7');
  after(seconds - 1);
  expect(await read(false, ttl)).toBe('Ana');
  after(1);
  expect(await read(false, ttl)).toBe('Eva');
});

it('tells live, expired and missing entries apart, and gives saved ones for ever', async () => {
  await cache.setItem('short', 1, 60);
  await cache.setItem('saved', 2, 60, true);
  expect(await cache.keys()).toEqual(expect.arrayContaining(['short', 'saved']));
  after(100_000);
  expect(await cache.getItem('short')).toBeUndefined();
  await expect(cache.getItem('short')).rejects.toThrow('not present in the Cache');
  expect(await cache.hasStored('short')).toBeUndefined();
  expect(await cache.getItem('saved')).toBe(2);
  expect(await cache.logCache()).toEqual({ saved: 2 });
});

it.each([
  ['offline', () => window.device.set({ network: 'none' }), 'Internet connection'],
  ['refused', () => answer.mockReset().mockRejectedValue(new Error('Refused')), 'Refused'],
])('a forced read that is %s fails and leaves the old entry', async (_, hinder, message) => {
  await read();
  hinder();
  await expect(read(true)).rejects.toThrow(message);
  await expect(read(false, -1)).rejects.toThrow(message);
  expect(await read()).toBe('Ana');
});

it('a forced read replaces a live entry', async () => {
  await read();
  expect(await read(true)).toBe('Eva');
  expect(await read()).toBe('Eva');
});

it('is emptied without touching what else the app keeps', async () => {
  const appStore = TestBed.inject(KeyValueStore);
  await appStore.set('isFirstInstall', 'false');
  await cache.setItem('customer', 'Ana');
  await cache.clean();
  expect(await cache.hasStored('customer')).toBeUndefined();
  expect(await appStore.get('isFirstInstall')).toBe('false');
});

it('moves to the secure store, and says when that keeps nothing', async () => {
  TestBed.inject(ConfigService).changeType('secure', false);
  expect(await cache.setItem('customer', 'Ana')).toBe(true);
  expect(await cache.getItem('customer')).toBe('Ana');
  expect(await cache.keys()).toEqual([]);
  window.device.set({ screenLock: false });
  expect(await cache.setItem('customer', 'Eva')).toBe(false);
  expect(await read()).toBe('Ana');
});
