import { inject } from '@angular/core';
import { DeviceError } from '../device-error';
import { NativeStorageError } from '../key-value-store';
import { ScreenLock } from '../screen-lock';
import { type SecureStore, SecureStores } from '../secure-stores';
import { calling } from './plugin';

export class NativeSecureStores extends SecureStores {
  private readonly screenLock = inject(ScreenLock);
  protected readonly plugin = () => import('@aparajita/capacitor-secure-storage');

  async create(name: string): Promise<SecureStore> {
    if (!(await this.screenLock.isSet()))
      throw new DeviceError('NO_SCREEN_LOCK', 'Secrets are only kept on a phone with a screen lock');
    const { KeychainAccess, SecureStorage } = await this.plugin();
    await calling(SecureStorage.setDefaultKeychainAccess(KeychainAccess.whenPasscodeSetThisDeviceOnly));
    // The plugin's own prefix would be that of all stores at once.
    const start = `${name}_`;
    return {
      async get(key) {
        const value = await calling(SecureStorage.getItem(start + key), NativeStorageError.NULL_REFERENCE);
        if (value === null)
          throw new DeviceError(NativeStorageError.ITEM_NOT_FOUND, `Nothing is stored as ${key}`);
        return value;
      },
      set: (key, value) =>
        calling(SecureStorage.setItem(start + key, value), NativeStorageError.NATIVE_WRITE_FAILED),
      remove: (key) => calling(SecureStorage.removeItem(start + key), NativeStorageError.NATIVE_WRITE_FAILED),
      async clear() {
        const keys = await calling(SecureStorage.keys(), NativeStorageError.NATIVE_WRITE_FAILED);
        const own = keys.filter((key) => key.startsWith(start));
        await calling(
          Promise.all(own.map((key) => SecureStorage.removeItem(key))),
          NativeStorageError.NATIVE_WRITE_FAILED,
        );
      },
    };
  }
}
