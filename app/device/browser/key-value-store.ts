import { KeyValueStore } from '../key-value-store';
import { localStore } from './local-store';

export class BrowserKeyValueStore extends KeyValueStore {
  private readonly store = localStore('values');

  get(key: string): Promise<string> {
    return this.store.get(key);
  }

  set(key: string, value: string): Promise<void> {
    return this.store.set(key, value);
  }

  clear(): Promise<void> {
    return this.store.clear();
  }
}
