import { type BiometricType, Biometrics, NOTHING_ENROLLED } from '../biometrics';
import { DeviceError } from '../device-error';
import { calling } from './plugin';

/** On Android the plugin gives up after one badly read finger. When Android itself has enough, it says so in its own words. */
const MISREAD = 'Too many failed attempts';

/** What the plugin says on Android of a password whose key is gone, as after a move from another phone. */
const UNREADABLE = /crypto object unavailable|Failed to decrypt/;

export class NativeBiometrics extends Biometrics {
  protected readonly plugin = () => import('@capgo/capacitor-native-biometric');

  /** Only strong checks count: no other can guard a password in the phone's key store. */
  async isAvailable(): Promise<boolean> {
    const { NativeBiometric } = await this.plugin();
    return (await calling(NativeBiometric.isAvailable())).strongBiometryIsAvailable;
  }

  /** Only iOS tells a face from a finger: whatever Android can check counts as a finger. */
  async getType(): Promise<BiometricType> {
    const { NativeBiometric, BiometryType } = await this.plugin();
    const { biometryType } = await calling(NativeBiometric.isAvailable());
    switch (biometryType) {
      case BiometryType.FACE_ID:
        return 'FACE';
      case BiometryType.TOUCH_ID:
      case BiometryType.FINGERPRINT:
      case BiometryType.FACE_AUTHENTICATION:
      case BiometryType.IRIS_AUTHENTICATION:
      case BiometryType.MULTIPLE:
        return 'TOUCH';
      default:
        throw new DeviceError('UNAVAILABLE', 'This phone checks neither fingers nor faces');
    }
  }

  async has(user: string): Promise<boolean> {
    const { NativeBiometric } = await this.plugin();
    return (await calling(NativeBiometric.isDataSaved({ key: user }))).isSaved;
  }

  async save(user: string, password: string): Promise<void> {
    if (!(await this.isAvailable()))
      throw new DeviceError(NOTHING_ENROLLED, 'No finger or face is enrolled on this phone');
    const { NativeBiometric, AccessControl } = await this.plugin();
    await calling(
      NativeBiometric.setData({ key: user, value: password, accessControl: AccessControl.BIOMETRY_ANY }),
    );
  }

  async verify(user: string, prompt: string): Promise<string> {
    const { NativeBiometric } = await this.plugin();
    const options = { key: user, reason: prompt, title: prompt, negativeButtonText: 'Cancelar' };
    try {
      return (await calling(NativeBiometric.getSecureData(options))).value;
    } catch (error) {
      const { message } = error as DeviceError;
      if (message === MISREAD) return this.verify(user, prompt);
      if (UNREADABLE.test(message)) await this.remove(user);
      throw error;
    }
  }

  async remove(user: string): Promise<void> {
    const { NativeBiometric } = await this.plugin();
    await calling(NativeBiometric.deleteData({ key: user }));
  }
}
