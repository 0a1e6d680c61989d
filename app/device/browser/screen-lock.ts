import { inject } from '@angular/core';
import { ScreenLock } from '../screen-lock';
import { SteerableDevice } from './steerable-device';

export class BrowserScreenLock extends ScreenLock {
  private readonly device = inject(SteerableDevice);

  async isSet(): Promise<boolean> {
    return this.device.now.screenLock;
  }
}
