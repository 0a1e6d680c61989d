import { inject, Injectable } from '@angular/core';
import { SecureStores } from '../device';
import type { SecureStore } from '../device';

/** A secure store that never fails its caller. */
@Injectable({ providedIn: 'root' })
export class EncryptedStorageService {
  private readonly stores = inject(SecureStores);

  /** Null when nothing is stored, or can't be read. */
  async get(key: string): Promise<string | null> {
    try {
      return await (await this.open()).get(key);
    } catch {
      return null;
    }
  }

  /** Like `remove` and `clear`, tells whether it succeeded. */
  set(key: string, value: string): Promise<boolean> {
    return this.succeeds((store) => store.set(key, value));
  }

  remove(key: string): Promise<boolean> {
    return this.succeeds((store) => store.remove(key));
  }

  clear(): Promise<boolean> {
    return this.succeeds((store) => store.clear());
  }

  private open(): Promise<SecureStore> {
    return this.stores.create('tidewell');
  }

  private async succeeds(operation: (store: SecureStore) => Promise<void>): Promise<boolean> {
    try {
      await operation(await this.open());
      return true;
    } catch {
      return false;
    }
  }
}
