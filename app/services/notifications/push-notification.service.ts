import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, merge, type Observable, Subject, takeUntil } from 'rxjs';
import { DeviceInfo, DevicePlatform, Push, type PushPayload } from '../../device';
import { environment } from '../../framework/environment';
import { forCompany } from '../../http/back-end';
import { AgentCodeService } from '../session/agent-code.service';
import { AuthService } from '../session/auth.service';
import { DeviceModelService } from '../phone/device-model.service';
import { GoogleAnalyticsService } from '../screens/google-analytics.service';
import type {
  DeviceRegistration,
  DeviceRegistrationResponse,
  NotificationSettingsRequest,
  NotificationSettingsResponse,
  NotificationStatusRequest,
  NotificationStatusResponse,
} from './push-notifications.records';

/** Whether the agent wants notifications, as the back end answers it. */
export const NotificationStatus = {
  DESACTIVATED: '0',
  ACTIVATED: '1',
  RANGEOFTIME: '2',
  PAUSED: '3',
} as const;

/** Registers the phone for the agent's notifications and hands on each one that arrives. */
@Injectable({ providedIn: 'root' })
export class PushNotificationService {
  private readonly http = inject(HttpClient);
  private readonly push = inject(Push);
  private readonly platform = inject(DevicePlatform);
  private readonly deviceInfo = inject(DeviceInfo);
  private readonly deviceModelService = inject(DeviceModelService);
  private readonly googleAnalyticsService = inject(GoogleAnalyticsService);
  private readonly authService = inject(AuthService);
  private readonly agentCodeService = inject(AgentCodeService);

  readonly NAME_APP = environment.nameApp;
  readonly clickEvent = new Subject<{ name: 'showAlertNotification'; payload: PushPayload }>();

  /** The identifier that senders know the phone by; empty until it is registered. */
  private registration = Promise.resolve('');
  private idDevice = '';
  private imei = '';
  private user = '';
  private numAgent = '';

  constructor() {
    // Listened to here, once, however often the screens start the notifications.
    this.push.notification.subscribe((payload) => {
      console.log('Notification arrived: ', payload);
      this.clickEvent.next({ name: 'showAlertNotification', payload });
    });
    this.push.error.subscribe((error) => console.error('Notification error: ', JSON.stringify(error)));
  }

  /** Starts the notifications, unless they are, for this user and agent; false when the phone can't be registered. */
  async initializeNotifications(user: string, numAgent: string): Promise<boolean> {
    try {
      this.imei = await this.deviceModelService.getIMEI();
      console.log('IMEI', this.imei);
    } catch {
      return false;
    }
    this.registration = this.registration.then((known) => known || this.register()).catch(() => '');
    this.idDevice = await this.registration;
    if (!this.idDevice) return false;
    this.user = user;
    this.numAgent = numAgent;
    return true;
  }

  /** Tells the back end where to reach the agent. Gives its answer or the failure; never fails. */
  async registerNotification(user: string, numAgent: string, imei: string, status: string): Promise<unknown> {
    await this.initializeNotifications(user, numAgent);
    try {
      const registration: DeviceRegistration = {
        nameApp: this.NAME_APP,
        idDevice: this.idDevice,
        userId: user,
        platform: 'Firebase',
        numag: numAgent,
        tablet: this.platform.isTablet() ? 'Y' : 'N',
        status,
        latitud: '0',
        longitud: '0',
        modelo: await this.deviceInfo.getModel(),
        imei,
      };
      const answer = await firstValueFrom(
        this.http.post<DeviceRegistrationResponse>(handler('registerDeviceHandler'), registration),
      );
      console.log('registerNotification ', answer);
      if (Number(answer.result) === 2) {
        const label = JSON.stringify(registration);
        this.googleAnalyticsService.trackEventHandler('Notificación 002', label, 'Errores');
        alert('Fallo al sincronizar');
      }
      return answer;
    } catch (error) {
      console.error('Error registering: ', error);
      return error;
    }
  }

  /** What this phone, the signed-in user and the current agent chose; null when they never did. Ends with the session. */
  getCurrentStatus(imei: string): Observable<string | null> {
    return this.getNotificationsStatus({
      nameApp: this.NAME_APP,
      imei,
      userId: this.authService.userCod,
      numag: this.agentCodeService.getCurrentAgentCod(),
    }).pipe(
      takeUntil(this.authService.onLogout()),
      map(({ notificationStatus }) => notificationStatus),
    );
  }

  getNotificationsStatus(request: NotificationStatusRequest): Observable<NotificationStatusResponse> {
    const url = handler('checkNotificationsStatusHandler');
    return this.http.post<NotificationStatusResponse>(url, request, forCompany);
  }

  setNotificationsStatus(request: NotificationSettingsRequest): Observable<NotificationSettingsResponse> {
    const url = handler('manageNotificationsHandler');
    return this.http.post<NotificationSettingsResponse>(url, request, forCompany);
  }

  /** Gives the back end's answer or the failure, whose `status` is a number. */
  async manageNotifications(body: NotificationSettingsRequest): Promise<{ status: string | number }> {
    console.log('manageNotifications', body);
    const answer = await firstValueFrom(
      this.http.post<NotificationSettingsResponse>(handler('manageNotificationsHandler'), body),
    ).catch((failure) => failure);
    console.log('manageNotifications', answer);
    return answer;
  }

  enableNotifications(): Promise<{ status: string | number }> {
    return this.manageNotifications(this.settings(NotificationStatus.ACTIVATED));
  }

  async disableNotifications(): Promise<'DISABLED' | 'ERROR'> {
    const { status } = await this.manageNotifications(this.settings(NotificationStatus.DESACTIVATED));
    if (status !== 'OK') return 'ERROR';
    await this.push.stop();
    this.registration = Promise.resolve('');
    return 'DISABLED';
  }

  getRegisterIdDevice(): string {
    return this.idDevice;
  }

  hasPermissions(): Promise<boolean> {
    return this.push.hasPermission();
  }

  getIsNotificationsInitialized(): boolean {
    return this.idDevice !== '';
  }

  private async register(): Promise<string> {
    const identifier = firstValueFrom(merge(this.push.registration, this.push.error.pipe(map(() => ''))));
    await this.push.start();
    console.log('initialized notifications', await identifier);
    return identifier;
  }

  private settings(status: string): NotificationSettingsRequest {
    return {
      nameApp: this.NAME_APP,
      userId: this.user.toUpperCase(),
      idDevice: this.idDevice,
      status: Number(status),
      numag: this.numAgent,
      configValue: '',
      imei: this.imei,
    };
  }
}

function handler(name: string): string {
  return `${environment.notificationsHost}pcp_mobilePortalFormWeb/rest/${name}`;
}
