import { inject, Injectable, signal } from '@angular/core';
import { filter } from 'rxjs';
import { type ConnectionType, DevicePlatform, Network } from '../../device';

@Injectable({ providedIn: 'root' })
export class NetworkService {
  private readonly network = inject(Network);
  private readonly isDesktop = inject(DevicePlatform).is('desktop');

  private readonly type = signal<ConnectionType>('unknown');
  private readonly isDisconnected = signal(false);
  /** Whether the connection was lost. */
  readonly getIsDisconnected = this.isDisconnected.asReadonly();

  constructor() {
    if (this.isDesktop) return;
    void this.network.getType().then(this.type.set);
    this.network.changes.subscribe((type) => {
      this.type.set(type);
      if (type === 'none') {
        console.log('network was disconnected :-(');
        this.isDisconnected.set(true);
      } else {
        console.log('network connected!');
        setTimeout(() => this.type() === 'wifi' && console.log('we got a wifi connection, woohoo!'), 3000);
      }
    });
  }

  /** "none" while the phone is offline. */
  getConnectionType(): ConnectionType | 'WIFI' {
    return this.isDesktop ? 'WIFI' : this.type();
  }

  /** From now on a new connection makes up for a lost one. */
  connectionOn(): void {
    this.network.changes
      .pipe(filter((type) => type !== 'none'))
      .subscribe(() => this.isDisconnected.set(false));
  }
}
