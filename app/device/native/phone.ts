import { inject } from '@angular/core';
import { OtherApps } from '../other-apps';
import { Phone } from '../phone';

export class NativePhone extends Phone {
  private readonly apps = inject(OtherApps);

  dial(number: string): Promise<void> {
    return this.apps.launch(`tel:${number.replace(/[^\d+]/g, '')}`);
  }
}
