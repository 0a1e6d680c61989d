import { inject } from '@angular/core';
import { Mail } from '../mail';
import { SteerableDevice } from './steerable-device';

export class BrowserMail extends Mail {
  private readonly device = inject(SteerableDevice);

  async compose(address: string): Promise<void> {
    this.device.open('mail', address, () => location.assign(`mailto:${encodeURIComponent(address)}`));
  }
}
