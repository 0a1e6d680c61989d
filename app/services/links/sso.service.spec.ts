import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import type { MockInstance } from 'vitest';
import { OtherApps, provideDevice } from '../../device';
import type { PlayedWindow } from '../../device/browser/in-app-browser';
import { type DeviceState, SteerableDevice } from '../../device/browser/steerable-device';
import { operation } from '../../http/back-end';
import { DialogService } from '../overlays/dialog.service';
import { LoadingService } from '../overlays/loading.service';
import { SsoService } from './sso.service';

const REFRESH = 10_500_000;

describe('SsoService', () => {
  let service: SsoService;
  let backEnd: HttpTestingController;
  let device: SteerableDevice;
  let log: MockInstance;
  const dialogs = { openUrlError: vi.fn(), downloadFile: vi.fn(async () => true) };
  const loader = { show: vi.fn(), hide: vi.fn() };

  beforeEach(() => {
    vi.useFakeTimers();
    localStorage.clear();
    Object.assign(window, { device: { kind: 'android-phone' } });
    log = vi.spyOn(console, 'log').mockImplementation(() => undefined);
    dialogs.openUrlError.mockClear();
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        provideDevice(),
        { provide: DialogService, useValue: dialogs },
        { provide: LoadingService, useValue: loader },
      ],
    });
    backEnd = TestBed.inject(HttpTestingController);
    device = TestBed.inject(SteerableDevice);
    service = TestBed.inject(SsoService);
  });

  afterEach(() => {
    vi.useRealTimers();
    log.mockRestore();
  });

  describe('signs on silently', () => {
    const openWindows = () => device.windows.filter(({ isOpen }) => isOpen);

    /** The window that opens once the script has been read. */
    function openWindow(script = 'send("%AUTH_TOKEN%")'): PlayedWindow {
      backEnd.expectOne('assets/injectableCode.js').flush(script);
      return device.windows.at(-1)!;
    }

    async function load(page: PlayedWindow): Promise<void> {
      page.loadStop.next({ url: page.url });
      await vi.advanceTimersByTimeAsync(0);
    }

    async function succeed(): Promise<void> {
      const page = openWindow();
      await load(page);
      page.loadStart.next({ url: page.url });
    }

    it('and again some time after each success, in one window, until the session ends', async () => {
      const stop = new Subject<void>();
      service.setUp('token-1', stop);
      await succeed();
      await vi.advanceTimersByTimeAsync(REFRESH - 1);
      backEnd.expectNone('assets/injectableCode.js');
      await vi.advanceTimersByTimeAsync(1);
      await succeed();
      expect(openWindows()).toHaveLength(1);

      stop.next();
      expect(openWindows()).toHaveLength(0);
      await vi.advanceTimersByTimeAsync(2 * REFRESH);
      backEnd.expectNone('assets/injectableCode.js');
      expect(vi.getTimerCount()).toBe(0);
      expect(JSON.stringify(log.mock.calls)).not.toContain('token-1');
    });

    it.each(['fails', 'never loads'])('but not again after a sign-on that %s', async (ending) => {
      const results: boolean[] = [];
      service.hasSsoToken().subscribe((isDone) => results.push(isDone));
      service.setUp('token-1', new Subject());
      const page = openWindow();
      page.runsScripts = false;
      if (ending === 'fails') await load(page);

      expect(results).toEqual(ending === 'fails' ? [false] : []);
      expect(page.isOpen).toBe(ending !== 'fails');
      await vi.advanceTimersByTimeAsync(2 * REFRESH);
      backEnd.expectNone('assets/injectableCode.js');
    });

    it('waits anew after each page load of a signed-on window', async () => {
      service.setUp('token-1', new Subject());
      await succeed();
      await vi.advanceTimersByTimeAsync(REFRESH - 1);
      device.windows[0].loadStart.next({ url: '' });
      await vi.advanceTimersByTimeAsync(REFRESH - 1);
      backEnd.expectNone('assets/injectableCode.js');
      await vi.advanceTimersByTimeAsync(1);
      backEnd.expectOne('assets/injectableCode.js');
    });

    it.each(['"', "'"])('with a token that cannot leave its place between %s', async (quote) => {
      const token = `a\\${quote});attack();(${quote}$&`;
      service.getSsoToken(token);
      const page = openWindow(`send(${quote}%AUTH_TOKEN%${quote})`);
      await load(page);
      const send = vi.fn();
      new Function('send', page.scripts[0])(send);
      expect(send).toHaveBeenCalledWith(token);
    });
  });

  describe('opens', () => {
    const document = 'https://host.example/doc?documentId=ABC123';

    async function open(
      kind: DeviceState['kind'],
      url: string,
      isDirect = false,
      name?: string,
    ): Promise<string[]> {
      device.set({ kind });
      service.open(url, isDirect, name);
      for (const call of backEnd.match(operation('login/buildUrlWithToken')))
        call.flush({ urlWithToken: `${call.request.body.url}&signed` });
      await vi.advanceTimersByTimeAsync(0);
      return device.opened.map(({ with: using, what }) => `${using}: ${what}`);
    }

    it('a web tool signed, and a direct link as it is', async () => {
      expect(await open('android-phone', 'https://host.example/tool?a=1')).toEqual([
        'system browser: https://host.example/tool?a=1&signed',
      ]);
      expect((await open('android-phone', 'https://velmora.example', true))[1]).toBe(
        'system browser: https://velmora.example',
      );
    });

    it.each([
      [undefined, 'ABC123', 'application/pdf'],
      ['foto.jpeg', 'foto.jpeg', 'image/jpeg'],
      ['informe.PNG', 'informe.PNG', 'application/pdf'],
      ['../../datos\\secreto\n.doc', 'datossecreto.doc', 'application/msword'],
      ['./.', 'documento', 'application/pdf'],
      ['Hogar: ¿qué_cubre?.gif', 'Hogar ¿qué_cubre.gif', 'image/gif'],
    ])('a document on Android as a download: %s is saved as %s', async (name, saved, type) => {
      expect(await open('android-phone', document, false, name)).toEqual([
        `download: ${document} as ${saved}`,
        `viewer: file:///Download/${saved} as ${type}`,
      ]);
    });

    it('a document on iOS like any other link', async () => {
      expect(await open('iphone', document)).toEqual([`system browser: ${document}&signed`]);
    });

    it.each([
      ['android-phone', 1, `download: ${document} as Informe_anual.pdf`],
      ['iphone', 0, `system browser: ${document}&signed`],
    ] as const)('a document on %s after %i notices that it is downloaded', async (kind, notices, opened) => {
      device.set({ kind });
      dialogs.downloadFile.mockClear();
      await service.openDocument(document, 'Informe anual.pdf');
      await vi.advanceTimersByTimeAsync(500);
      for (const call of backEnd.match(operation('login/buildUrlWithToken')))
        call.flush({ urlWithToken: `${document}&signed` });
      await vi.advanceTimersByTimeAsync(0);
      expect(dialogs.downloadFile).toHaveBeenCalledTimes(notices);
      expect(device.opened.map(({ with: using, what }) => `${using}: ${what}`)).toContain(opened);
    });

    it('no document when the user refuses the permission to save it', async () => {
      device.set({ permissions: { ...device.now.permissions, storage: 'refused' } });
      expect(await open('android-phone', document)).toEqual([]);
      expect(loader.hide).toHaveBeenCalled();
    });

    it.each(['javascript:alert(1)', 'file:///data/secret', 'intent://x', 'javascript:alert("documentId=1")'])(
      'nothing but web addresses: %s',
      async (url) => {
        expect(await open('android-phone', url, true)).toEqual([]);
      },
    );

    it.each([500, 200])('a message when a link cannot be signed: an empty answer with %i', (status) => {
      loader.hide.mockClear();
      service.open('https://host.example/tool');
      backEnd.expectOne(operation('login/buildUrlWithToken')).flush(null, { status, statusText: 'Answered' });
      expect(dialogs.openUrlError).toHaveBeenCalledOnce();
      expect(loader.hide).toHaveBeenCalledOnce();
    });

    it('a message when the phone can’t open a link', async () => {
      vi.spyOn(TestBed.inject(OtherApps), 'launch').mockRejectedValue(new Error('No app opens this link'));
      await open('iphone', 'https://velmora.example', true);
      expect(dialogs.openUrlError).toHaveBeenCalledOnce();
    });

    it('a link half a second later when no sign-on ends before', async () => {
      service.openWithToken('https://velmora.example', true);
      await vi.advanceTimersByTimeAsync(499);
      expect(device.opened).toHaveLength(0);
      await vi.advanceTimersByTimeAsync(1);
      expect(device.opened).toHaveLength(1);
    });
  });
});
