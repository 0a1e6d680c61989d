export type BiometricType = 'FACE' | 'TOUCH';

/** Saving failed because no finger or face is enrolled on the phone. */
export const NOTHING_ENROLLED = -106;

/** Fingerprint or face check, and the passwords that it releases. */
export abstract class Biometrics {
  /** Whether a check could succeed now: a sensor with something enrolled. */
  abstract isAvailable(): Promise<boolean>;
  /** Fails with `UNAVAILABLE` when the phone can check neither. */
  abstract getType(): Promise<BiometricType>;
  abstract has(user: string): Promise<boolean>;
  /** Asks nothing of the user. */
  abstract save(user: string, password: string): Promise<void>;
  /**
   * Asks for the finger or face and gives the password; a refused or cancelled check fails. So does a password that
   * this phone can't read any more, which it then forgets.
   */
  abstract verify(user: string, prompt: string): Promise<string>;
  abstract remove(user: string): Promise<void>;
}
