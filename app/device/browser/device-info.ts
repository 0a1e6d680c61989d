import { inject } from '@angular/core';
import { DeviceInfo } from '../device-info';
import { prefix, SteerableDevice } from './steerable-device';

export class BrowserDeviceInfo extends DeviceInfo {
  private readonly device = inject(SteerableDevice);

  async getModel(): Promise<string> {
    return this.device.now.model;
  }

  async getIdentifier(): Promise<string> {
    const { kind } = this.device.now;
    if (kind) return `played-${kind}`;
    // `randomUUID` is missing where a phone opens this machine's address without HTTPS.
    return (localStorage[`${prefix}identifier`] ??= crypto.getRandomValues(new Uint32Array(4)).join('-'));
  }
}
