import { inject, Injectable } from '@angular/core';
import { KeyValueStore } from '../../device';

/** The app's flags and dates, kept on the device. Reading a key that was never written fails with `ITEM_NOT_FOUND`. */
@Injectable({ providedIn: 'root' })
export class DataStorageService {
  private readonly store = inject(KeyValueStore);

  getStorage(key: string): Promise<string> {
    return this.store.get(key);
  }

  setStorage(key: string, value: string): Promise<void> {
    return this.store.set(key, value);
  }

  /** For what the app can do without: a failed write is only noted in the console. */
  async keep(key: string, value: string | boolean): Promise<void> {
    await this.setStorage(key, String(value)).catch((error) => console.error(`Error storing ${key} `, error));
  }

  clearStore(): Promise<void> {
    return this.store.clear();
  }
}
