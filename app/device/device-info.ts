export abstract class DeviceInfo {
  /** The maker's name of the model, such as "iPhone11,8". */
  abstract getModel(): Promise<string>;
  /** Stays the same while the app is installed; in a browser, while its storage is kept. */
  abstract getIdentifier(): Promise<string>;
}
