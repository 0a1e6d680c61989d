import { inject } from '@angular/core';
import { OtherApps } from '../other-apps';
import { openTab, SteerableDevice } from './steerable-device';

export class BrowserOtherApps extends OtherApps {
  private readonly device = inject(SteerableDevice);

  async isInstalled(app: string): Promise<boolean> {
    return this.device.now.installedApps.includes(app);
  }

  async launch(link: string): Promise<void> {
    const app = /^https?:/i.test(link) ? 'system browser' : 'app';
    this.device.open(app, link, () => openTab(link));
  }

  async openStorePage(app: string): Promise<void> {
    this.device.open('store', app, () =>
      openTab(`https://play.google.com/store/apps/details?id=${encodeURIComponent(app)}`),
    );
  }
}
