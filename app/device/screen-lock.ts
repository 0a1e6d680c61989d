/** The PIN, pattern or password that unlocks the phone. */
export abstract class ScreenLock {
  abstract isSet(): Promise<boolean>;
}
