import { Component, ElementRef, inject, signal, viewChild } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { isRefused } from '../../http/back-end';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AuthService } from '../../services/session/auth.service';
import { DeviceModelService } from '../../services/phone/device-model.service';
import { LoadingService } from '../../services/overlays/loading.service';
import {
  NotificationStatus,
  PushNotificationService,
} from '../../services/notifications/push-notification.service';
import type {
  NotificationSettingsRequest,
  NotificationStatusRequest,
} from '../../services/notifications/push-notifications.records';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { ItemSwitchComponent, type SwitchChange } from '../../shared/item-switch/item-switch.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { TwModule } from '../../shared/tw.module';

/** Turns the notifications of the current agent on this phone on and off. */
@Component({
  selector: 'app-manage-notifications-page',
  imports: [IonContent, ItemSwitchComponent, ScreenHeaderComponent, TranslatePipe, TwModule],
  templateUrl: './manage-notifications.page.html',
})
export class ManageNotificationsPagePage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly deviceModelService = inject(DeviceModelService);
  private readonly analytics = new ScreenAnalytics('Configuración de notificaciones');
  private readonly loadingService = inject(LoadingService);
  private readonly pushNotificationService = inject(PushNotificationService);

  /** Null until the back end has told it: before that nothing can be changed. */
  protected readonly activateNotificationsToggle = signal<boolean | null>(null);
  private readonly notice = viewChild.required<unknown, ElementRef<HTMLTwStickyBoxElement>>('notice', {
    read: ElementRef,
  });

  constructor() {
    void this.getNotificationsPush();
  }

  protected async toggleNotifications({ detail: { checked } }: SwitchChange): Promise<void> {
    // The switch reports the moves that this screen makes, too.
    if (checked === this.activateNotificationsToggle()) return;
    this.activateNotificationsToggle.set(checked);

    this.loadingService.show();
    const isDone = await this.setNotificationsStatus(
      checked ? NotificationStatus.ACTIVATED : NotificationStatus.DESACTIVATED,
    );
    this.loadingService.hide();
    if (isDone) return;
    if (this.activateNotificationsToggle() === checked) this.activateNotificationsToggle.set(!checked);
    void this.tellFailure();
  }

  private async getNotificationsPush(): Promise<void> {
    let agent: NotificationStatusRequest;
    try {
      agent = await this.readAgent();
    } catch (error) {
      console.error('Error getIMEI: ', error);
      return;
    }
    try {
      const { notificationStatus } = await firstValueFrom(
        this.pushNotificationService.getNotificationsStatus(agent),
      );
      this.analytics.enter();
      const { ACTIVATED, RANGEOFTIME, PAUSED } = NotificationStatus;
      this.activateNotificationsToggle.set(
        [ACTIVATED, RANGEOFTIME, PAUSED].some((status) => status === notificationStatus),
      );
    } catch (error) {
      console.error('Error getNotificationsStatus: ', error);
      void this.tellFailure();
    }
  }

  /** Whether the back end has taken the new status. */
  private async setNotificationsStatus(status: string): Promise<boolean> {
    const action = 'Cambiar estado de notificaciones';
    try {
      const { nameApp, imei, userId, numag } = await this.readAgent();
      const request: NotificationSettingsRequest = {
        nameApp,
        idDevice: this.pushNotificationService.getRegisterIdDevice(),
        configKey: '',
        imei,
        userId,
        numag,
        status,
        configValue: '',
      };
      const answer = await firstValueFrom(this.pushNotificationService.setNotificationsStatus(request));
      if (isRefused(answer)) throw answer;
      this.analytics.event(action, `Identificador de usuario: ${userId}`);
      return true;
    } catch (error) {
      console.error('Error setNotificationsStatus: ', error);
      this.analytics.event(action, `Error de servicio, ${JSON.stringify(error)}`);
      return false;
    }
  }

  private async tellFailure(): Promise<void> {
    const { nativeElement: notice } = this.notice();
    await customElements.whenDefined(notice.localName);
    await notice.present();
  }

  private async readAgent(): Promise<NotificationStatusRequest> {
    return {
      nameApp: this.pushNotificationService.NAME_APP,
      imei: await this.deviceModelService.getIMEI(),
      userId: this.authService.userCod,
      numag: this.agentCodeService.getCurrentAgentCod(),
    };
  }
}
