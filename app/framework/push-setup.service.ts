import { inject, Injectable } from '@angular/core';
import { Subject, Subscription } from 'rxjs';
import { DevicePlatform, Push } from '../device';
import type { PushPayload } from '../device';
import { SERVICE_CONFIG } from './service-config';

export interface PushFailure {
  error: true;
  data: unknown;
}

/** Starts push notifications as the configuration says, and passes on what arrives. */
@Injectable({ providedIn: 'root' })
export class PushSetupService {
  private readonly platform = inject(DevicePlatform);
  private readonly config = inject(SERVICE_CONFIG);

  readonly pushInstance = inject(Push);
  readonly onRegistration = this.pushInstance.registration;
  readonly onNotification = this.pushInstance.notification;
  readonly onNotificationError = this.pushInstance.error;

  /** Both end with the first failure, which the notifications tell. */
  notificationSubject = new Subject<PushPayload | PushFailure>();
  registrationSubject = new Subject<string>();
  /** What senders know this phone by. */
  registration = '';
  private forwarding = new Subscription();

  /** Tells whether notifications are enabled; fails with false when the configuration leaves them out. */
  async init(): Promise<boolean> {
    if (!this.config.enablePushNotification) throw false;
    await this.platform.ready();
    this.forwarding.unsubscribe();
    this.notificationSubject = new Subject();
    this.registrationSubject = new Subject();
    if (!this.platform.isNative()) return false;

    try {
      const { CHANNEL_ID, CHANNEL_DESC, CHANNEL_IMPORTANCE } = this.config.pushNotificationConfig ?? {};
      if (this.platform.is('android') && CHANNEL_ID)
        await this.pushInstance.createChannel({
          id: CHANNEL_ID,
          description: CHANNEL_DESC ?? CHANNEL_ID,
          importance: CHANNEL_IMPORTANCE ?? 3,
        });
      this.forward();
      await this.pushInstance.start();
      return await this.pushInstance.hasPermission();
    } catch {
      return false;
    }
  }

  unregister(): Promise<void> {
    this.forwarding.unsubscribe();
    return this.pushInstance.stop();
  }

  private forward(): void {
    const { notificationSubject, registrationSubject } = this;
    this.forwarding = this.onRegistration.subscribe((registration) => {
      this.registration = registration;
      registrationSubject.next(registration);
    });
    this.forwarding.add(this.onNotification.subscribe((payload) => notificationSubject.next(payload)));
    this.forwarding.add(
      this.onNotificationError.subscribe((data) => {
        notificationSubject.next({ error: true, data });
        notificationSubject.complete();
        registrationSubject.complete();
      }),
    );
  }
}
