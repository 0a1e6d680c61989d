import { inject } from '@angular/core';
import { Phone } from '../phone';
import { SteerableDevice } from './steerable-device';

export class BrowserPhone extends Phone {
  private readonly device = inject(SteerableDevice);

  async dial(number: string): Promise<void> {
    this.device.open('dialler', number, () => location.assign(`tel:${number.replace(/[^\d+]/g, '')}`));
  }
}
