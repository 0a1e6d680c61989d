import { inject } from '@angular/core';
import { filter, firstValueFrom } from 'rxjs';
import { DeviceError } from '../device-error';
import { type SecureStore, SecureStores } from '../secure-stores';
import { localStore } from './local-store';
import { SteerableDevice } from './steerable-device';

export class BrowserSecureStores extends SecureStores {
  private readonly device = inject(SteerableDevice);

  async create(name: string): Promise<SecureStore> {
    const { screenLock, secureStore } = await firstValueFrom(
      this.device.state.pipe(filter((state) => state.secureStore !== 'held')),
    );
    if (!screenLock)
      throw new DeviceError('NO_SCREEN_LOCK', 'Secrets are only kept on a device with a screen lock');
    if (secureStore === 'fails') throw new DeviceError('FAILED', `The store ${name} could not be created`);
    return localStore(`secure:${name}`);
  }
}
