import { inject } from '@angular/core';
import { type AndroidPermission, AndroidPermissions } from '../android-permissions';
import { DeviceError } from '../device-error';
import { DevicePlatform } from '../device-platform';
import { SteerableDevice } from './steerable-device';

/** A plain browser has them all: it asks the user itself where needed. */
export class BrowserAndroidPermissions extends AndroidPermissions {
  private readonly device = inject(SteerableDevice);
  private readonly platform = inject(DevicePlatform);

  async check(permission: AndroidPermission): Promise<boolean> {
    if (this.platform.is('ios')) throw new DeviceError('UNAVAILABLE', 'Only Android has these permissions');
    return this.device.now.permissions[permission] === 'granted';
  }

  async request(permission: AndroidPermission): Promise<boolean> {
    const { permissions } = this.device.now;
    if (!(await this.check(permission)) && permissions[permission] === 'ask')
      this.device.set({ permissions: { ...permissions, [permission]: 'granted' } });
    return this.check(permission);
  }
}
