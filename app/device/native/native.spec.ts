import { Injector, type Type } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { DeviceError } from '../device-error';
import { DevicePlatform } from '../device-platform';
import { KeyValueStore } from '../key-value-store';
import { ScreenLock } from '../screen-lock';
import { NativeAndroidPermissions } from './android-permissions';
import { NativeBiometrics } from './biometrics';
import { NativeFiles } from './files';
import { NativeInAppBrowser } from './in-app-browser';
import { NativeKeyValueStore } from './key-value-store';
import { NativeKeyboard } from './keyboard';
import { PhoneHttp } from './native-http';
import { NativeOtherApps } from './other-apps';
import { NativePush } from './push';
import { NativeSecureStores } from './secure-stores';

/** Makes a facility whose plugin is a fake, on a phone that has a screen lock or not. */
function withPlugin<T extends object>(type: Type<T>, plugin: object, { isLocked = true } = {}): T {
  const values = new Map<string, string>();
  const store = {
    get: async (key: string) => values.get(key) ?? Promise.reject(new DeviceError(2, 'Not there')),
    set: async (key: string, value: string) => void values.set(key, value),
  };
  const injector = Injector.create({
    providers: [
      { provide: KeyValueStore, useValue: store },
      { provide: ScreenLock, useValue: { isSet: async () => isLocked } },
      { provide: DevicePlatform, useValue: { is: (name: string) => name === 'android' } },
      { provide: type, useClass: type, deps: [] },
    ],
  });
  return Object.assign(injector.get(type), { plugin: async () => plugin });
}

const codeOf = (operation: Promise<unknown>): Promise<unknown> =>
  operation.then(
    () => 'no failure',
    (error: unknown) => (error instanceof DeviceError ? error.code : error),
  );

describe('the phone’s HTTP channel', () => {
  const request = { url: 'https://host/rest', method: 'POST', headers: {}, body: '{}' };
  const answering = (answer: () => Promise<object>) =>
    withPlugin(PhoneHttp, { CapacitorHttp: { request: answer } }).request(request);

  it.each([
    [199, 199],
    [200, 'no failure'],
    [299, 'no failure'],
    [300, 300],
    [403, 403],
  ])('takes status %i as %s', async (status, code) => {
    const answer = { status, url: request.url, headers: {}, data: 'text' };
    expect(await codeOf(answering(async () => answer))).toBe(code);
  });

  it('fails with 599 when nothing was answered', async () => {
    expect(await codeOf(answering(() => Promise.reject(new Error('timeout'))))).toBe(599);
  });

  it.each([
    [204, {}],
    [200, { 'content-length': '0' }],
  ])(
    'reads nothing from an empty answer with %i, of which an iPhone’s parser complains',
    async (status, headers) => {
      const answer = { status, url: request.url, headers, data: 'The data isn’t in the correct format.' };
      expect(await answering(async () => answer)).toMatchObject({ body: '' });
    },
  );
});

describe('the stores', () => {
  it('tell a missing key from a store that cannot be read', async () => {
    const store = (get: () => Promise<object>) => withPlugin(NativeKeyValueStore, { Preferences: { get } });
    expect(await codeOf(store(async () => ({ value: null })).get('isFirstInstall'))).toBe(2);
    expect(await codeOf(store(() => Promise.reject(new Error('broken'))).get('isFirstInstall'))).toBe(3);
    expect(await store(async () => ({ value: '' })).get('isFirstInstall')).toBe('');
  });

  it('keep no secrets on a phone without a screen lock', async () => {
    expect(await codeOf(withPlugin(NativeSecureStores, {}, { isLocked: false }).create('orlinda'))).toBe(
      'NO_SCREEN_LOCK',
    );
  });

  it('keep their secrets apart, whichever was opened last', async () => {
    const items = new Map<string, string>();
    let prefix = 'all_';
    const stores = withPlugin(NativeSecureStores, {
      KeychainAccess: {},
      SecureStorage: {
        setDefaultKeychainAccess: async () => undefined,
        setKeyPrefix: async (start: string) => void (prefix = start),
        getItem: async (key: string) => items.get(prefix + key) ?? null,
        setItem: async (key: string, value: string) => void items.set(prefix + key, value),
        removeItem: async (key: string) => void items.delete(prefix + key),
        // On an iPhone this asks for the face that guards other secrets.
        keys: () => Promise.reject(new Error('The user refused')),
      },
    });
    const first = await stores.create('orlinda');
    let second = await stores.create('tidewell');
    await first.set('user', 'AGT0001');
    await second.set('user', 'AGT0002');
    expect(await first.get('user')).toBe('AGT0001');
    // A new installation finds what the last one left.
    second = await stores.create('tidewell');
    await second.clear();
    expect(await first.get('user')).toBe('AGT0001');
    expect(await codeOf(second.get('user'))).toBe(2);
  });
});

describe('biometrics', () => {
  const plugin = (state: object) => ({
    NativeBiometric: { isAvailable: async () => state, setData: async () => undefined },
    AccessControl: {},
    BiometryType: { FACE_ID: 2, FINGERPRINT: 3, FACE_AUTHENTICATION: 4 },
  });

  it('refuse a password with -106 while no finger is enrolled', async () => {
    const save = (strongBiometryIsAvailable: boolean) =>
      codeOf(withPlugin(NativeBiometrics, plugin({ strongBiometryIsAvailable })).save('AGT0001', 'secret'));
    expect(await save(false)).toBe(-106);
    expect(await save(true)).toBe('no failure');
  });

  it('tell a face from a finger on iOS only, and have no type on a phone without a sensor', async () => {
    const type = (biometryType: number) => withPlugin(NativeBiometrics, plugin({ biometryType })).getType();
    expect(await type(2)).toBe('FACE');
    expect(await type(3)).toBe('TOUCH');
    expect(await type(4)).toBe('TOUCH');
    expect(await codeOf(type(0))).toBe('UNAVAILABLE');
  });
});

describe('a download', () => {
  it('stays in the Download folder whatever its name', async () => {
    const files = Object.assign(new NativeFiles(), {
      filesystem: async () => ({
        Directory: {},
        Filesystem: { getUri: async ({ path }: { path: string }) => ({ uri: `file:///sdcard/${path}` }) },
      }),
      transfer: async () => ({ FileTransfer: { downloadFile: async () => ({}) } }),
    });
    expect(await files.download('https://host/d', '../../app/a.pdf')).toBe(
      'file:///sdcard/Download/.._.._app_a.pdf',
    );
  });
});

it('a keyboard that takes nothing of the screen counts as hidden, for Ionic as well', () => {
  const seen: string[] = [];
  const { shown, hidden } = new NativeKeyboard();
  shown.subscribe(() => seen.push('shown'));
  hidden.subscribe(() => seen.push('hidden'));
  window.addEventListener('keyboardWillShow', () => seen.push('shown to Ionic'));
  for (const keyboardHeight of [300, 0])
    for (const event of ['keyboardWillShow', 'keyboardDidShow'])
      window.dispatchEvent(Object.assign(new Event(event), { keyboardHeight }));
  expect(seen).toEqual(['shown to Ionic', 'shown', 'hidden']);
});

describe('Android permissions', () => {
  it('for contacts are held only when both are', async () => {
    const held = new Set(['android.permission.READ_CONTACTS']);
    const checkPermission = (name: string, answer: (status: object) => void) =>
      answer({ hasPermission: held.has(name) });
    vi.stubGlobal('cordova', { plugins: { permissions: { checkPermission } } });
    const permissions = withPlugin(NativeAndroidPermissions, {});
    expect(await permissions.check('contacts')).toBe(false);
    held.add('android.permission.WRITE_CONTACTS');
    expect(await permissions.check('contacts')).toBe(true);
    vi.unstubAllGlobals();
  });
});

describe('another app', () => {
  it('is launched by its package, and fails when it is not there', async () => {
    const opened: string[] = [];
    const openUrl = async ({ url }: { url: string }) => ({ completed: opened.push(url) === 1 });
    const apps = withPlugin(NativeOtherApps, { AppLauncher: { openUrl } });
    await apps.launch('android-app://com.velmora.ovex/main');
    expect(opened).toEqual(['com.velmora.ovex']);
    expect(await codeOf(apps.launch('ovex://'))).toBe('UNAVAILABLE');
  });
});

describe('push notifications', () => {
  /** Counts listeners as the phone does. */
  function fakeMessaging() {
    const listeners = new Set<(event: object) => void>();
    const tapListeners = new Set<(event: object) => void>();
    return {
      listeners,
      tapListeners,
      requestPermissions: async () => ({}),
      removeAllDeliveredNotifications: async () => undefined,
      getToken: vi.fn(async () => ({ token: 'abc' })),
      deleteToken: async () => undefined,
      addListener: async (event: string, listener: (event: object) => void) => {
        const those = event === 'notificationReceived' ? listeners : tapListeners;
        those.add(listener);
        return { remove: async () => void those.delete(listener) };
      },
    };
  }

  it('arrive once, however often push is started and however many listen', async () => {
    const messaging = fakeMessaging();
    const push = withPlugin(NativePush, { FirebaseMessaging: messaging });
    const arrived: unknown[] = [];
    const subscriptions = [1, 2].map(() => push.notification.subscribe((payload) => arrived.push(payload)));
    await push.start();
    await push.start();
    expect(messaging.listeners.size).toBe(1);

    const data = { taskid: '7', codTypeTask: 'AV' };
    messaging.listeners.forEach((listener) =>
      listener({ notification: { title: 'Aviso', body: 'Hoy', data } }),
    );
    expect(arrived).toEqual([1, 2].map(() => ({ title: 'Aviso', message: 'Hoy', additionalData: data })));

    subscriptions.forEach((subscription) => subscription.unsubscribe());
    await vi.waitFor(() => expect(messaging.listeners.size).toBe(0));
  });

  it('that were tapped open once, although Android tells of the last tap again at each return', async () => {
    const messaging = fakeMessaging();
    const opened: string[] = [];
    const push = withPlugin(NativePush, { FirebaseMessaging: messaging });
    push.notification.subscribe(({ title }) => opened.push(title));
    await vi.waitFor(() => expect(messaging.tapListeners.size).toBe(1));
    for (const id of ['1', '1', '2', '2'])
      messaging.tapListeners.forEach((listener) => listener({ notification: { id, title: id } }));
    await vi.waitFor(() => expect(opened).toContain('2'));
    expect(opened).toEqual(['1', '2']);
  });

  it('report a phone that could not be registered', async () => {
    const messaging = fakeMessaging();
    const push = withPlugin(NativePush, { FirebaseMessaging: messaging });
    const failure = new Error('no network');
    messaging.getToken.mockRejectedValueOnce(failure);
    const reported = firstValueFrom(push.error);
    await push.start();
    expect(await reported).toBe(failure);
  });
});

describe('a hidden page', () => {
  /** The plugin's side, which tells the page opened last of all loads, and of no end of a hidden one. */
  function openPages() {
    const pages: Map<string, (event: object) => void>[] = [];
    const scripts: string[] = [];
    const open = () => {
      const listeners = new Map<string, (event: object) => void>();
      pages.push(listeners);
      return {
        addEventListener: (event: string, listener: (event: object) => void) =>
          listeners.set(event, listener),
        removeEventListener: (event: string) => listeners.delete(event),
        executeScript: ({ code }: { code: string }) => scripts.push(code),
        close: () => undefined,
      };
    };
    vi.stubGlobal('cordova', { InAppBrowser: { open } });
    const browser = new NativeInAppBrowser();
    const tell = (event: string, url: string) => pages.at(-1)!.get(event)?.({ url });
    return { browser, scripts, tell };
  }

  afterEach(() => vi.unstubAllGlobals());

  it('is emptied and tells nothing more once it is closed', async () => {
    const { browser, scripts } = openPages();
    const page = browser.open('https://host/');
    const ended = vi.fn();
    page.loadStop.subscribe({ complete: ended });
    const script = page.executeScript('1');
    page.close();
    expect(ended).toHaveBeenCalled();
    expect(await codeOf(script)).toBe('CANCELLED');
    expect(scripts.at(-1)).toContain('about:blank');
  });

  it('is not taken for loaded when the one before it has been emptied', () => {
    const { browser, tell } = openPages();
    browser.open('https://host/').close();
    const loaded = vi.fn();
    browser.open('https://host/').loadStop.subscribe(loaded);
    tell('loadstart', 'about:blank');
    tell('loadstop', 'https://host/');
    expect(loaded).not.toHaveBeenCalled();
    tell('loadstart', 'https://host/');
    tell('loadstop', 'https://host/');
    expect(loaded).toHaveBeenCalledOnce();
  });
});
