import { inject, Injectable } from '@angular/core';
import { DevicePlatform, ScreenLock } from '../device';

/** Whether a screen lock protects the device; credentials are kept on such a device only. */
@Injectable({ providedIn: 'root' })
export class SecurityService {
  private readonly platform = inject(DevicePlatform);
  private readonly screenLock = inject(ScreenLock);

  private isSecurized = false;

  /** Asks once, at start; nobody waits for the answer. */
  isDeviceSecurized(): void {
    this.platform
      .ready()
      .then(() => this.screenLock.isSet())
      .catch(() => false)
      .then((isSet) => (this.isSecurized = isSet));
  }

  /** The answer; false until it has come. */
  isSecurizedDevice(): boolean {
    return this.isSecurized;
  }
}
