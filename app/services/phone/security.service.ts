import { inject, Injectable } from '@angular/core';
import { DevicePlatform, ScreenLock } from '../../device';

/** Whether a screen lock protects the device; credentials are kept on such a device only. */
@Injectable({ providedIn: 'root' })
export class SecurityService {
  private readonly platform = inject(DevicePlatform);
  private readonly screenLock = inject(ScreenLock);

  private isSecurized = false;

  /** Asks the phone; the first screen is drawn before it has answered. */
  async isDeviceSecurized(): Promise<void> {
    this.isSecurized = await this.platform
      .ready()
      .then(() => this.screenLock.isSet())
      .catch(() => false);
  }

  /** The answer; false until it has come. */
  isSecurizedDevice(): boolean {
    return this.isSecurized;
  }
}
