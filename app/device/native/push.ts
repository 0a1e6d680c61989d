import type { Notification } from '@capacitor-firebase/messaging';
import { defer, from, map, merge, share, Subject, switchMap } from 'rxjs';
import { Push, type PushChannel, type PushPayload } from '../push';
import { calling, pluginEvents } from './plugin';

type Notified = (event: { notification: Notification }) => void;

export class NativePush extends Push {
  protected readonly plugin = () => import('./firebase');

  readonly registration = new Subject<string>();
  readonly error = new Subject<unknown>();

  readonly notification = defer(() => from(this.plugin())).pipe(
    switchMap(({ FirebaseMessaging }) =>
      merge(
        pluginEvents((notify: Notified) => FirebaseMessaging.addListener('notificationReceived', notify)),
        pluginEvents((notify: Notified) =>
          FirebaseMessaging.addListener('notificationActionPerformed', notify),
        ),
      ),
    ),
    map(({ notification }) => payloadOf(notification)),
    share(),
  );

  async start(): Promise<void> {
    const { FirebaseMessaging } = await this.plugin();
    await calling(FirebaseMessaging.requestPermissions());
    await calling(FirebaseMessaging.removeAllDeliveredNotifications());
    try {
      this.registration.next((await FirebaseMessaging.getToken()).token);
    } catch (error) {
      this.error.next(error);
    }
  }

  async stop(): Promise<void> {
    const { FirebaseMessaging } = await this.plugin();
    await calling(FirebaseMessaging.deleteToken());
  }

  async hasPermission(): Promise<boolean> {
    const { FirebaseMessaging } = await this.plugin();
    return (await calling(FirebaseMessaging.checkPermissions())).receive === 'granted';
  }

  async createChannel(channel: PushChannel): Promise<void> {
    const { FirebaseMessaging } = await this.plugin();
    // The user sees the name in the phone's settings.
    await calling(FirebaseMessaging.createChannel({ ...channel, name: channel.description }));
  }
}

function payloadOf({ title = '', body = '', data }: Notification): PushPayload {
  return { title, message: body, additionalData: (data ?? {}) as PushPayload['additionalData'] };
}
