export type NotificationPermission = 'authorized' | 'denied_always' | 'not_determined';

export abstract class SystemSettings {
  /** Opens this app's page in the system settings. */
  abstract open(): Promise<void>;
  abstract getNotificationPermission(): Promise<NotificationPermission>;
}
