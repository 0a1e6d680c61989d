import { type Platform, runIn } from './bridge';
import type { Phone } from './phone';

/** What calls give along, each method its own part of it; `args` are those of a Cordova plugin. */
export interface Options {
  args: string[];
  callbackId: string;
  data: string;
  eventName: string;
  filePath: string;
  headers: Record<string, string>;
  key: string;
  method: string;
  path: string;
  prefix: string;
  prefixedKey: string;
  url: string;
  value: string;
}

/** What the native code of each method answers. A method that isn't here succeeds without an answer. */
export type Answers = Record<string, (options: Options) => unknown>;

/** What native code rejects a call with; some plugins add a code. */
export class Refusal extends Error {
  readonly code: string | undefined;

  constructor(message: string, code?: string) {
    super(message);
    this.code = code;
  }
}

/** Rejects the call that is being answered. */
export function refuse(message: string, code?: string): never {
  throw new Refusal(message, code);
}

/** What differs between an Android phone with a finger enrolled and an iPhone that knows its owner's face. */
const systems = {
  android: {
    model: 'Pixel 8',
    biometryType: 3,
    photoAt: (name: string) => `/data/user/0/com.velmora.agentes/cache/${name}`,
    documentAt: () => 'content://com.android.providers.media.documents/document/42',
    offline: () => refuse('Unable to resolve host', 'UnknownHostException'),
    brokenJson: (text: string) => text,
  },
  ios: {
    model: 'iPhone16,1',
    biometryType: 2,
    photoAt: (name: string) => `file:///private/var/mobile/tmp/${name}`,
    documentAt: (name: string) => `file:///private/var/mobile/tmp/${name}`,
    offline: () => refuse('The Internet connection appears to be offline.', 'NSURLErrorDomain'),
    brokenJson: () => 'The data couldn’t be read because it isn’t in the correct format.',
  },
} satisfies Record<Platform, unknown>;

export function answersOf(phone: Phone): Answers {
  const { settings, secrets, passwords, files, opened } = phone;
  const system = systems[phone.platform];
  const put = (address: string, file: File) => {
    files.set(address, file);
    return address;
  };
  const takePhoto = () => ({ uri: put(system.photoAt(phone.photo.name), phone.photo) });
  const readJson = (text: string): unknown => {
    try {
      return JSON.parse(text);
    } catch {
      return system.brokenJson(text);
    }
  };

  return {
    'AppLauncher.openUrl': ({ url }) => ({ completed: opened.push(url) > 0 }),

    'Camera.takePhoto': takePhoto,
    'Camera.chooseFromGallery': () => ({ results: [takePhoto()] }),

    'CapacitorHttp.request': async ({ url, method, headers, data }) => {
      if (phone.network === 'none') system.offline();
      const answer = await phone.ask(url, { method, headers, body: data });
      const text = await answer.text();
      const isJson = answer.headers.get('Content-Type')?.includes('application/json');
      return {
        url,
        status: answer.status,
        headers: Object.fromEntries(answer.headers),
        data: isJson ? readJson(text) : text,
      };
    },

    'Device.getId': () => ({ identifier: '1F2E3D4C-0000-4000-8000-00000000ABCD' }),
    'Device.getInfo': () => ({ model: system.model, platform: phone.platform }),

    'FileOpener.open': ({ filePath }) =>
      files.has(filePath) ? void opened.push(filePath) : refuse('File not found', '9'),

    'FilePicker.pickFiles': () => {
      const { name, type, size } = phone.document;
      return { files: [{ path: put(system.documentAt(name), phone.document), name, mimeType: type, size }] };
    },

    'Filesystem.checkPermissions': () => ({ publicStorage: 'granted' }),
    'Filesystem.getUri': ({ path }) => ({ uri: `file:///storage/emulated/0/${path}` }),
    'Filesystem.stat': ({ path }) => {
      const { name, size } = files.get(path) ?? refuse('The file does not exist.', 'OS-PLUG-FILE-0008');
      return { name, size };
    },

    'FileTransfer.downloadFile': async ({ url, path }) => {
      if (phone.network === 'none') refuse('Failed to connect to server.', 'OS-PLUG-FLTR-0008');
      const answer = await phone.ask(url);
      if (!answer.ok) refuse(`HTTP error: ${answer.status}`, 'OS-PLUG-FLTR-0010');
      return { path: put(path, new File([await answer.arrayBuffer()], path)) };
    },

    'FirebaseMessaging.checkPermissions': () => ({ receive: 'granted' }),
    'FirebaseMessaging.requestPermissions': () => ({ receive: 'granted' }),
    'FirebaseMessaging.getToken': () => ({ token: 'registration-of-the-phone' }),

    // All pages that the app opens report to whoever opened the last one.
    'InAppBrowser.open': ({ args: [url], callbackId }) => {
      phone.windowListener = callbackId;
      return phone.openWindow(url);
    },
    'InAppBrowser.injectScriptCode': async ({ args: [script] }) => [await runIn(phone.window, script)],
    // An iPhone closes only what was shown.
    'InAppBrowser.close': () => phone.platform === 'android' && phone.window?.goto('about:blank'),

    'NativeBiometric.isAvailable': () => ({
      isAvailable: true,
      strongBiometryIsAvailable: true,
      deviceIsSecure: true,
      biometryType: system.biometryType,
    }),
    'NativeBiometric.setData': ({ key, value }) => void passwords.set(key, value),
    'NativeBiometric.isDataSaved': ({ key }) => ({ isSaved: passwords.has(key) }),
    'NativeBiometric.getSecureData': ({ key }) =>
      passwords.has(key) ? { value: passwords.get(key) } : refuse('No protected data found', '21'),
    'NativeBiometric.deleteData': ({ key }) => void passwords.delete(key),

    'Network.getStatus': () => ({ connectionType: phone.network }),

    'Permissions.checkPermission': () => ({ hasPermission: true }),
    'Permissions.requestPermissions': () => ({ hasPermission: true }),

    'Preferences.get': ({ key }) => ({ value: settings.get(key) ?? null }),
    'Preferences.set': ({ key, value }) => void settings.set(key, value),
    'Preferences.clear': () => settings.clear(),

    'SecureStorage.internalGetItem': ({ prefixedKey }) => ({ data: secrets.get(prefixedKey) ?? null }),
    'SecureStorage.internalSetItem': ({ prefixedKey, data }) => void secrets.set(prefixedKey, data),
    'SecureStorage.internalRemoveItem': ({ prefixedKey }) => ({ success: secrets.delete(prefixedKey) }),
    'SecureStorage.internalGetPrefixedKeys': ({ prefix }) => ({
      keys: [...secrets.keys()].filter((key) => key.startsWith(prefix)),
    }),
  };
}
