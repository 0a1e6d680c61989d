import { inject, Injectable } from '@angular/core';
import { KeyValueStore } from '../device';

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

  clearStore(): Promise<void> {
    return this.store.clear();
  }
}
