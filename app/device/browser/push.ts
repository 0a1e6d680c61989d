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
    this.isStarted = !pushFailure;
    if (pushFailure) this.error.next(new DeviceError('UNAVAILABLE', pushFailure));
    else this.registration.next(`registration-of-${kind ?? 'browser'}`);
  }

  async stop(): Promise<void> {
    this.isStarted = false;
  }

  async hasPermission(): Promise<boolean> {
    return this.device.now.notifications === 'authorized';
  }

  async createChannel(): Promise<void> {}
}
