import { inject } from '@angular/core';
import { BackKey } from '../back-key';
import { SteerableDevice } from './steerable-device';

export class BrowserBackKey extends BackKey {
  private readonly device = inject(SteerableDevice);

  async leaveApp(): Promise<void> {
    this.device.open('home screen', '', () => undefined);
  }
}
