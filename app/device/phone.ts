export abstract class Phone {
  /** Hands the number to the phone's dialler, without a choice of apps. */
  abstract dial(number: string): Promise<void>;
}
