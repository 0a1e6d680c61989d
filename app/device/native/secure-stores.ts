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
    const read = (item: string) => calling(SecureStorage.getItem(item), NativeStorageError.NULL_REFERENCE);
    const write = (item: string, value: string) =>
      calling(SecureStorage.setItem(item, value), NativeStorageError.NATIVE_WRITE_FAILED);
    const remove = (item: string) =>
      calling(SecureStorage.removeItem(item), NativeStorageError.NATIVE_WRITE_FAILED);

    // The plugin's own prefix would be that of all stores at once.
    const itemOf = (key: string) => `${name}_${key}`;
    // An iPhone that lists its secrets may ask for the face that guards some of them, so the store lists its own.
    const keys = new Set(JSON.parse((await read(name).catch(() => null)) ?? '[]') as string[]);
    return {
      async get(key) {
        const value = await read(itemOf(key));
        if (value === null)
          throw new DeviceError(NativeStorageError.ITEM_NOT_FOUND, `Nothing is stored as ${key}`);
        return value;
      },
      async set(key, value) {
        if (!keys.has(key)) {
          keys.add(key);
          await write(name, JSON.stringify([...keys]));
        }
        await write(itemOf(key), value);
      },
      remove: (key) => remove(itemOf(key)),
      async clear() {
        await Promise.all([...keys].map((key) => remove(itemOf(key))));
      },
    };
  }
}
