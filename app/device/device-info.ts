export abstract class DeviceInfo {
  /** The maker's name of the model, such as "iPhone11,8". */
  abstract getModel(): Promise<string>;
  /** Stays the same while the app is installed; fails with `UNAVAILABLE` in a desktop browser. */
  abstract getIdentifier(): Promise<string>;
}
