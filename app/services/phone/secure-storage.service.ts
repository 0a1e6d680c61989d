import { inject, Injectable } from '@angular/core';
import { DeviceError, DevicePlatform, SecureStores } from '../../device';
import type { SecureStore } from '../../device';

/** The encrypted store of the credentials. A device without a screen lock has none: every operation then fails. */
@Injectable({ providedIn: 'root' })
export class SecureStorageService {
  private readonly platform = inject(DevicePlatform);
  private readonly stores = inject(SecureStores);

  private creation?: Promise<SecureStore | null>;
  deviceIsSecure = false;

  /** Once at start. Settles when the store is there, or can't be had; every other operation waits for that. */
  async createStorage(): Promise<void> {
    await (this.creation ??= this.create());
  }

  async getStorage(key: string): Promise<string> {
    return (await this.store()).get(key);
  }

  async setStorage(key: string, value: string): Promise<void> {
    await (await this.store()).set(key, value);
  }

  async removeStorage(key: string): Promise<void> {
    await (await this.store()).remove(key);
  }

  async clearStorage(): Promise<void> {
    await (await this.store()).clear();
  }

  private async create(): Promise<SecureStore | null> {
    try {
      await this.platform.ready();
      const store = await this.stores.create('orlinda');
      this.deviceIsSecure = true;
      return store;
    } catch (error) {
      console.log('No secure store: ', error);
      return null;
    }
  }

  private async store(): Promise<SecureStore> {
    const store = await (this.creation ??= this.create());
    if (!store) throw new DeviceError('UNAVAILABLE', 'There is no secure store on this device');
    return store;
  }
}
