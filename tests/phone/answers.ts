import type { Platform } from './bridge';
import type { Phone } from './phone';

/** What calls give along, each method its own part of it; `args` are those of a Cordova plugin. */
export interface Options {
  args: string[];
  callbackId: string;
  data: string;
  eventName: string;
  headers: Record<string, string>;
  key: string;
  method: string;
  prefix: string;
  prefixedKey: string;
  url: string;
  value: string;
}

/** What the native code of each method answers. A method that isn't here succeeds without an answer. */
export type Answers = Record<string, (options: Options) => unknown>;

/** Thrown by an answer where native code rejects the call, with the code that some plugins add. */
export class Refusal extends Error {
  readonly code: string | undefined;

  constructor(message: string, code?: string) {
    super(message);
    this.code = code;
  }
}

export function answersOf(phone: Phone): Answers {
  const { settings, secrets, passwords } = phone;
  return {
    'Preferences.get': ({ key }) => ({ value: settings.get(key) ?? null }),
    'Preferences.set': ({ key, value }) => void settings.set(key, value),
    'Preferences.clear': () => settings.clear(),

    'SecureStorage.internalGetItem': ({ prefixedKey }) => ({ data: secrets.get(prefixedKey) ?? null }),
    'SecureStorage.internalSetItem': ({ prefixedKey, data }) => void secrets.set(prefixedKey, data),
    'SecureStorage.internalRemoveItem': ({ prefixedKey }) => ({ success: secrets.delete(prefixedKey) }),
    'SecureStorage.internalGetPrefixedKeys': ({ prefix }) => ({
      keys: [...secrets.keys()].filter((key) => key.startsWith(prefix)),
    }),

    'NativeBiometric.setData': ({ key, value }) => void passwords.set(key, value),
    'NativeBiometric.isDataSaved': ({ key }) => ({ isSaved: passwords.has(key) }),
    'NativeBiometric.getSecureData': ({ key }) => ({ value: passwords.get(key) }),
    'NativeBiometric.deleteData': ({ key }) => void passwords.delete(key),

    'Network.getStatus': () => phone.network,

    'FirebaseMessaging.checkPermissions': () => ({ receive: 'granted' }),
    'FirebaseMessaging.requestPermissions': () => ({ receive: 'granted' }),
    'FirebaseMessaging.getToken': () => ({ token: 'registration-of-the-phone' }),

    'CapacitorHttp.request': async ({ url, method, headers, data }) => {
      const answer = await phone.ask(url, { method, headers, body: data });
      const text = await answer.text();
      const isJson = answer.headers.get('Content-Type')?.includes('application/json');
      return {
        url,
        status: answer.status,
        headers: Object.fromEntries(answer.headers),
        data: isJson ? parsed(text, phone.platform) : text,
      };
    },

    // All pages that the app opens report to whoever opened the last one.
    'InAppBrowser.open': ({ args: [url, target], callbackId }) => {
      phone.windowListener = callbackId;
      return target === '_blank' ? phone.openWindow(url) : void phone.opened.push(url);
    },
    'InAppBrowser.injectScriptCode': async ({ args: [script] }) => [await phone.window?.evaluate(script)],

    ...differences[phone.platform],
  };
}

function parsed(text: string, platform: Platform): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return platform === 'ios' ? 'The data couldn’t be read because it isn’t in the correct format.' : text;
  }
}

const biometrics = { isAvailable: true, strongBiometryIsAvailable: true, deviceIsSecure: true };

/** What an Android phone with a finger enrolled answers, and an iPhone that knows its owner's face. */
const differences: Record<Platform, Answers> = {
  android: {
    'Device.getId': () => ({ identifier: '0123456789abcdef' }),
    'Device.getInfo': () => ({ model: 'Pixel 8', platform: 'android', operatingSystem: 'android' }),
    'NativeBiometric.isAvailable': () => ({ ...biometrics, biometryType: 3 }),
  },
  ios: {
    'Device.getId': () => ({ identifier: '1F2E3D4C-0000-4000-8000-00000000ABCD' }),
    'Device.getInfo': () => ({ model: 'iPhone16,1', platform: 'ios', operatingSystem: 'ios' }),
    'NativeBiometric.isAvailable': () => ({ ...biometrics, biometryType: 2 }),
  },
};
