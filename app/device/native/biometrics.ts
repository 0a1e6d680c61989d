import { type BiometricType, Biometrics, NOTHING_ENROLLED } from '../biometrics';
import { DeviceError } from '../device-error';
import { calling } from './plugin';

export class NativeBiometrics extends Biometrics {
  protected readonly plugin = () => import('@capgo/capacitor-native-biometric');

  /** Only strong checks count: no other can guard a password in the phone's key store. */
  async isAvailable(): Promise<boolean> {
    const { NativeBiometric } = await this.plugin();
    return (await calling(NativeBiometric.isAvailable())).strongBiometryIsAvailable;
  }

  async getType(): Promise<BiometricType> {
    const { NativeBiometric, BiometryType } = await this.plugin();
    const { biometryType } = await calling(NativeBiometric.isAvailable());
    switch (biometryType) {
      case BiometryType.FACE_ID:
      case BiometryType.FACE_AUTHENTICATION:
      case BiometryType.IRIS_AUTHENTICATION:
        return 'FACE';
      case BiometryType.TOUCH_ID:
      case BiometryType.FINGERPRINT:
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
    const { value } = await calling(
      NativeBiometric.getSecureData({
        key: user,
        reason: prompt,
        title: prompt,
        negativeButtonText: 'Cancelar',
      }),
    );
    return value;
  }

  async remove(user: string): Promise<void> {
    const { NativeBiometric } = await this.plugin();
    await calling(NativeBiometric.deleteData({ key: user }));
  }
}
