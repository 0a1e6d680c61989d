import { type NotificationPermission, SystemSettings } from '../system-settings';
import { calling } from './plugin';

export class NativeSystemSettings extends SystemSettings {
  protected readonly plugin = () => import('capacitor-native-settings');
  protected readonly messaging = () => import('./firebase');

  async open(): Promise<void> {
    const { AndroidSettings, IOSSettings, NativeSettings } = await this.plugin();
    await calling(
      NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App }),
    );
  }

  async getNotificationPermission(): Promise<NotificationPermission> {
    const { FirebaseMessaging } = await this.messaging();
    const { receive } = await calling(FirebaseMessaging.checkPermissions());
    if (receive === 'granted') return 'authorized';
    return receive === 'denied' ? 'denied_always' : 'not_determined';
  }
}
