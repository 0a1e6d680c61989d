/** An encrypted store. Reading a missing key fails with `NativeStorageError.ITEM_NOT_FOUND`. */
export interface SecureStore {
  get(key: string): Promise<string>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}

/** Gives the phone's encrypted stores. */
export abstract class SecureStores {
  /** Opens the store, with what it already holds; fails with `NO_SCREEN_LOCK` on a phone that has none. */
  abstract create(name: string): Promise<SecureStore>;
}
