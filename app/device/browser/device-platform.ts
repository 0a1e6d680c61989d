import { inject } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { filter, fromEvent, map } from 'rxjs';
import { DevicePlatform, type PlatformName } from '../device-platform';
import { SteerableDevice } from './steerable-device';

const namesOf: Record<string, readonly PlatformName[]> = {
  iphone: ['ios'],
  ipad: ['ios', 'ipad', 'tablet'],
  'android-phone': ['android'],
  'android-tablet': ['android', 'tablet'],
};

export class BrowserPlatform extends DevicePlatform {
  private readonly platform = inject(Platform);
  private readonly device = inject(SteerableDevice);

  readonly resumed = fromEvent(document, 'visibilitychange').pipe(
    filter(() => document.visibilityState === 'visible'),
    map(() => undefined),
  );

  async ready(): Promise<void> {}

  is(name: PlatformName): boolean {
    const { kind } = this.device.now;
    return kind ? namesOf[kind].includes(name) : this.platform.is(name);
  }

  isNative(): boolean {
    return this.device.now.kind !== null;
  }
}
