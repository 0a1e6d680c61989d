import { DeviceError } from '../device-error';
import { NativeStorageError } from '../key-value-store';
import type { SecureStore } from '../secure-stores';
import { prefix } from './steerable-device';

/** One of the stores that the browser's local storage plays. */
export function localStore(name: string): SecureStore {
  const start = `${prefix}${name}:`;
  return {
    async get(key) {
      const value = localStorage.getItem(start + key);
      if (value === null)
        throw new DeviceError(NativeStorageError.ITEM_NOT_FOUND, `Nothing is stored as ${key}`);
      return value;
    },
    async set(key, value) {
      try {
        localStorage.setItem(start + key, value);
      } catch (cause) {
        throw new DeviceError(NativeStorageError.NATIVE_WRITE_FAILED, `Could not store ${key}`, cause);
      }
    },
    async remove(key) {
      localStorage.removeItem(start + key);
    },
    async clear() {
      for (const key of Object.keys(localStorage)) if (key.startsWith(start)) localStorage.removeItem(key);
    },
  };
}
