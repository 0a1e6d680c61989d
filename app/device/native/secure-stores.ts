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
    await calling(SecureStorage.setKeyPrefix(`${name}_`));
    await calling(SecureStorage.setDefaultKeychainAccess(KeychainAccess.whenPasscodeSetThisDeviceOnly));
    return {
      async get(key) {
        const value = await calling(SecureStorage.getItem(key), NativeStorageError.NULL_REFERENCE);
        if (value === null)
          throw new DeviceError(NativeStorageError.ITEM_NOT_FOUND, `Nothing is stored as ${key}`);
        return value;
      },
      set: (key, value) => calling(SecureStorage.setItem(key, value), NativeStorageError.NATIVE_WRITE_FAILED),
      remove: (key) => calling(SecureStorage.removeItem(key), NativeStorageError.NATIVE_WRITE_FAILED),
      clear: () => calling(SecureStorage.clear(), NativeStorageError.NATIVE_WRITE_FAILED),
    };
  }
}
