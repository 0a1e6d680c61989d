import { inject } from '@angular/core';
import { DeviceError } from '../device-error';
import { DeviceInfo } from '../device-info';
import { SteerableDevice } from './steerable-device';

export class BrowserDeviceInfo extends DeviceInfo {
  private readonly device = inject(SteerableDevice);

  async getModel(): Promise<string> {
    return this.device.now.model;
  }

  async getIdentifier(): Promise<string> {
    const { kind } = this.device.now;
    if (!kind) throw new DeviceError('UNAVAILABLE', 'A browser has no identifier');
    return `played-${kind}`;
  }
}
