import { inject } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { map } from 'rxjs';
import { DevicePlatform, type PlatformName } from '../device-platform';

export class NativePlatform extends DevicePlatform {
  private readonly platform = inject(Platform);

  readonly resumed = this.platform.resume.pipe(map(() => undefined));

  async ready(): Promise<void> {
    await this.platform.ready();
  }

  is(name: PlatformName): boolean {
    return name !== 'desktop' && this.platform.is(name);
  }

  isNative(): boolean {
    return true;
  }
}
