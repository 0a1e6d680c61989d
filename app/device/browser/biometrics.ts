import { inject } from '@angular/core';
import { type BiometricType, Biometrics, NOTHING_ENROLLED } from '../biometrics';
import { DeviceError } from '../device-error';
import { localStore } from './local-store';
import { SteerableDevice } from './steerable-device';

export class BrowserBiometrics extends Biometrics {
  private readonly device = inject(SteerableDevice);
  private readonly passwords = localStore('passwords');

  async isAvailable(): Promise<boolean> {
    const { biometrics, enrolled } = this.device.now;
    return biometrics !== null && enrolled;
  }

  async getType(): Promise<BiometricType> {
    const { biometrics } = this.device.now;
    if (!biometrics) throw new DeviceError('UNAVAILABLE', 'This device checks neither fingers nor faces');
    return biometrics;
  }

  has(user: string): Promise<boolean> {
    return this.passwords.get(user).then(
      () => true,
      () => false,
    );
  }

  async save(user: string, password: string): Promise<void> {
    if (!(await this.isAvailable()))
      throw new DeviceError(NOTHING_ENROLLED, 'No finger or face is enrolled on this device');
    await this.passwords.set(user, password);
  }

  async verify(user: string): Promise<string> {
    const password = await this.passwords.get(user);
    if (!(await this.isAvailable()) || !this.device.now.passesCheck)
      throw new DeviceError('CANCELLED', 'The check was not passed');
    return password;
  }

  remove(user: string): Promise<void> {
    return this.passwords.remove(user);
  }
}
