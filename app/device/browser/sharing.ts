import { inject } from '@angular/core';
import { Sharing } from '../sharing';
import { SteerableDevice } from './steerable-device';

export class BrowserSharing extends Sharing {
  private readonly device = inject(SteerableDevice);

  async share(text: string, subject: string): Promise<undefined> {
    let closed: Promise<void> | undefined;
    this.device.open('share sheet', text, () => (closed = navigator.share({ text, title: subject })));
    await closed;
  }
}
