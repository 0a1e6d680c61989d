import { inject } from '@angular/core';
import { distinctUntilChanged, fromEvent, map, merge, skip } from 'rxjs';
import { type ConnectionType, Network } from '../network';
import { SteerableDevice } from './steerable-device';

export class BrowserNetwork extends Network {
  private readonly device = inject(SteerableDevice);

  readonly changes = merge(this.device.state, fromEvent(window, 'online'), fromEvent(window, 'offline')).pipe(
    map(() => this.type),
    distinctUntilChanged(),
    skip(1),
  );

  async getType(): Promise<ConnectionType> {
    return this.type;
  }

  private get type(): ConnectionType {
    return this.device.now.network ?? (navigator.onLine ? 'wifi' : 'none');
  }
}
