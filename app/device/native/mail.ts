import { inject } from '@angular/core';
import { Mail } from '../mail';
import { OtherApps } from '../other-apps';

export class NativeMail extends Mail {
  private readonly apps = inject(OtherApps);

  compose(address: string): Promise<void> {
    return this.apps.launch(`mailto:${encodeURIComponent(address)}`);
  }
}
