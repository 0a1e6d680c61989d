import { DeviceError } from '../device-error';
import { KeyValueStore, NativeStorageError } from '../key-value-store';
import { calling } from './plugin';

export class NativeKeyValueStore extends KeyValueStore {
  protected readonly plugin = () => import('@capacitor/preferences');

  async get(key: string): Promise<string> {
    const { Preferences } = await this.plugin();
    const { value } = await calling(Preferences.get({ key }), NativeStorageError.NULL_REFERENCE);
    if (value === null)
      throw new DeviceError(NativeStorageError.ITEM_NOT_FOUND, `Nothing is stored as ${key}`);
    return value;
  }

  async set(key: string, value: string): Promise<void> {
    const { Preferences } = await this.plugin();
    await calling(Preferences.set({ key, value }), NativeStorageError.NATIVE_WRITE_FAILED);
  }

  async clear(): Promise<void> {
    const { Preferences } = await this.plugin();
    await calling(Preferences.clear(), NativeStorageError.NATIVE_WRITE_FAILED);
  }
}
