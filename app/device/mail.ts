export abstract class Mail {
  /** Opens an empty message to `address` in the mail app. */
  abstract compose(address: string): Promise<void>;
}
