import { inject } from '@angular/core';
import type { Notification } from '@capacitor-firebase/messaging';
import { concatMap, defer, filter, from, map, merge, share, Subject, switchMap } from 'rxjs';
import { KeyValueStore } from '../key-value-store';
import { Push, type PushChannel, type PushPayload } from '../push';
import { calling, pluginEvents } from './plugin';

type Notified = (event: { notification: Notification }) => void;

const LAST_TAPPED = 'lastTappedNotification';

export class NativePush extends Push {
  private readonly store = inject(KeyValueStore);
  protected readonly plugin = () => import('./firebase');

  readonly registration = new Subject<string>();
  readonly error = new Subject<unknown>();

  readonly notification = defer(() => from(this.plugin())).pipe(
    switchMap(({ FirebaseMessaging }) =>
      merge(
        pluginEvents((notify: Notified) => FirebaseMessaging.addListener('notificationReceived', notify)),
        pluginEvents((notify: Notified) =>
          FirebaseMessaging.addListener('notificationActionPerformed', notify),
        ).pipe(
          concatMap(async (tap) => ({ ...tap, isNew: await this.isNew(tap.notification) })),
          filter(({ isNew }) => isNew),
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

  /** Android repeats the last tap when the user comes back to the app through the list of recent ones. */
  private async isNew({ id }: Notification): Promise<boolean> {
    if (!id) return true;
    const last = await this.store.get(LAST_TAPPED).catch(() => null);
    if (id === last) return false;
    await this.store.set(LAST_TAPPED, id).catch(() => undefined);
    return true;
  }
}

function payloadOf({ title = '', body = '', data }: Notification): PushPayload {
  return { title, message: body, additionalData: data ?? {} };
}
