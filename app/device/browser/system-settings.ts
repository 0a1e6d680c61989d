import { inject } from '@angular/core';
import { type NotificationPermission, SystemSettings } from '../system-settings';
import { SteerableDevice } from './steerable-device';

export class BrowserSystemSettings extends SystemSettings {
  private readonly device = inject(SteerableDevice);

  /** A page can't open the settings of its browser. */
  async open(): Promise<void> {
    this.device.open('settings', 'app', () => undefined);
  }

  async getNotificationPermission(): Promise<NotificationPermission> {
    return this.device.now.notifications;
  }
}
