import { inject } from '@angular/core';
import { DeviceError } from '../device-error';
import { DevicePlatform } from '../device-platform';
import { OtherApps } from '../other-apps';
import { calling } from './plugin';

export class NativeOtherApps extends OtherApps {
  private readonly platform = inject(DevicePlatform);
  protected readonly plugin = () => import('@capacitor/app-launcher');

  async isInstalled(app: string): Promise<boolean> {
    const { AppLauncher } = await this.plugin();
    return (await calling(AppLauncher.canOpenUrl({ url: app }))).value;
  }

  async launch(link: string): Promise<void> {
    const { AppLauncher } = await this.plugin();
    // The plugin starts an Android app by its bare package. Older iPhones take no blank or accent in a link.
    const url = /^android-app:\/\/([^/]+)/.exec(link)?.[1] ?? new URL(link).href;
    const { completed } = await calling(AppLauncher.openUrl({ url }));
    if (!completed) throw new DeviceError('UNAVAILABLE', 'No app opens this link');
  }

  openStorePage(app: string): Promise<void> {
    return this.launch(
      this.platform.is('ios') ? `itms-apps://itunes.apple.com/app/id${app}` : `market://details?id=${app}`,
    );
  }
}
