import { inject } from '@angular/core';
import { filter, Subject } from 'rxjs';
import { DeviceError } from '../device-error';
import { Push } from '../push';
import { SteerableDevice } from './steerable-device';

export class BrowserPush extends Push {
  private readonly device = inject(SteerableDevice);
  private isStarted = false;

  readonly registration = new Subject<string>();
  readonly error = new Subject<unknown>();
  readonly notification = this.device.pushed.pipe(filter(() => this.isStarted));

  async start(): Promise<void> {
    const { kind, pushFailure } = this.device.now;
    const failure = kind ? pushFailure : 'A browser is pushed no notifications';
    this.isStarted = !failure;
    if (failure) this.error.next(new DeviceError('UNAVAILABLE', failure));
    else this.registration.next(`registration-of-${kind}`);
  }

  async stop(): Promise<void> {
    this.isStarted = false;
  }

  async hasPermission(): Promise<boolean> {
    return this.device.now.notifications === 'authorized';
  }
}
