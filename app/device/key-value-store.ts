/** Codes of a failed `KeyValueStore` operation. */
export const NativeStorageError = {
  NATIVE_WRITE_FAILED: 1,
  ITEM_NOT_FOUND: 2,
  NULL_REFERENCE: 3,
  UNDEFINED_TYPE: 4,
  JSON_ERROR: 5,
  WRONG_PARAMETER: 6,
} as const;

/** The phone's store for small texts. Reading a missing key fails with `ITEM_NOT_FOUND`. */
export abstract class KeyValueStore {
  abstract get(key: string): Promise<string>;
  abstract set(key: string, value: string): Promise<void>;
  abstract clear(): Promise<void>;
}
