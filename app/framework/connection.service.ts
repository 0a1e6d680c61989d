import { DestroyRef, inject, Injectable } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { DevicePlatform, Network } from '../device';
import type { ConnectionType } from '../device';
import { LoggingService } from './logging.service';

/** Follows whether the phone is connected. */
@Injectable({ providedIn: 'root' })
export class ConnectionService {
  private readonly platform = inject(DevicePlatform);
  private readonly network = inject(Network);
  private readonly logging = inject(LoggingService);
  private readonly destroyRef = inject(DestroyRef);

  hasConnection = false;
  /** Settles once `hasConnection` tells the truth. */
  readonly started = this.start();

  private async start(): Promise<void> {
    await this.platform.ready();
    this.network.changes.pipe(takeUntilDestroyed(this.destroyRef)).subscribe((type) => {
      this.follow(type);
      this.logging.warn(
        'ConnectionService',
        this.hasConnection ? 'Connection restored!' : 'Connection lost!',
      );
    });
    this.follow(await this.network.getType().catch(() => (navigator.onLine ? 'unknown' : 'none')));
  }

  private follow(type: ConnectionType): void {
    this.hasConnection = type !== 'none';
  }
}
