import { Component, DestroyRef, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { EmptyError, filter, firstValueFrom, map } from 'rxjs';
import { DevicePlatform } from '../../device';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AuthService } from '../../services/session/auth.service';
import { DataStorageService } from '../../services/phone/data-storage.service';
import { DeviceModelService } from '../../services/phone/device-model.service';
import { DialogService } from '../../services/overlays/dialog.service';
import {
  NotificationStatus,
  PushNotificationService,
} from '../../services/notifications/push-notification.service';
import { routeData } from '../../services/screens/route-data';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { TwModule } from '../../shared/tw.module';
import { bottomNavigationItems, PERFORMANCE } from './bottom-navigation';

/** The frame of the agent's daily tabs. */
@Component({
  selector: 'app-home',
  imports: [
    IonContent,
    IonFooter,
    IonMenuButton,
    IonRouterOutlet,
    ScreenHeaderComponent,
    TranslatePipe,
    TwModule,
  ],
  templateUrl: './home.page.html',
  styleUrl: './home.page.css',
})
export class HomePage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly dataStorageService = inject(DataStorageService);
  private readonly deviceModelService = inject(DeviceModelService);
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Principal');
  private readonly reportAnalytics = new ScreenAnalytics('PowerBI');
  private readonly pushNotificationService = inject(PushNotificationService);
  private readonly ssoService = inject(SsoService);
  private readonly translationService = inject(TranslationService);
  private readonly navigation = inject(NavController);
  private readonly router = inject(Router);
  private readonly platform = inject(DevicePlatform);
  private readonly destroyRef = inject(DestroyRef);

  protected readonly title = toSignal(routeData<string>('title').pipe(filter(Boolean)), { initialValue: '' });
  protected readonly showBottomNavigationBar = toSignal(routeData<boolean>('showBottomNavigationBar'));
  protected readonly showBottomReturn = toSignal(routeData<boolean>('showBottomReturn'), {
    initialValue: false,
  });
  protected readonly isIPhoneX = toSignal(this.deviceModelService.isIPhoneX());

  /** The bar itself moves the highlight to a tab that is tapped. Notices, menus and buttons lead to tabs too. */
  protected readonly bottomNavigationItems = toSignal(
    routeData('showBottomNavigationBar').pipe(
      map(() =>
        bottomNavigationItems(this.agentCodeService.getUserType(), this.router.url).map((item) => ({
          ...item,
          text: this.translationService.instant(item.text),
        })),
      ),
    ),
    { initialValue: [] },
  );

  constructor() {
    void this.manageNotifications();
  }

  protected bottomTabSelected(destination: string): void {
    if (destination === PERFORMANCE) this.openPerformanceReport();
    else void this.router.navigateByUrl(destination, { replaceUrl: true });
  }

  protected goBack(): void {
    void this.navigation.navigateBack('/main/home');
  }

  protected openClientSearch(): void {
    void this.navigation.navigateForward('/main/clientSearch');
  }

  protected trackingOpenMenu(): void {
    this.analytics.event('Abrir menú');
  }

  private openPerformanceReport(): void {
    this.reportAnalytics.enter();
    const { production, urlPowerBi } = environment;
    const agent = production ? `&mediatorCode=${this.agentCodeService.getCurrentAgentCod()}` : '';
    this.ssoService.openWithToken(urlPowerBi + agent);
  }

  /** Registers the phone for the agent's notifications, and asks first where the agent has not decided yet. */
  private async manageNotifications(): Promise<void> {
    if (this.platform.is('desktop')) return;
    const user = this.authService.userCod;
    const agentCode = this.agentCodeService.getCurrentAgentCod();
    const imei = await this.deviceModelService.getIMEI().catch(() => null);
    if (imei === null) return;
    if (!imei) {
      void this.dialogService.genericError('IMEI');
      return;
    }

    let status: string | null;
    try {
      status = await firstValueFrom(
        this.pushNotificationService.getCurrentStatus(imei).pipe(takeUntilDestroyed(this.destroyRef)),
      );
    } catch (error) {
      // Whoever has signed out or changed agent meanwhile is not asked any more.
      if (error instanceof EmptyError) return;
      void this.dialogService.genericError('NOTIFICATIONS');
      console.error('Error getNotificationsStatus Home: ', error);
      return;
    }
    const { ACTIVATED, DESACTIVATED } = NotificationStatus;
    status ??= (await this.dialogService.showNotificationsDialog()) ? ACTIVATED : DESACTIVATED;

    try {
      const isReachable = await this.pushNotificationService.initializeNotifications(user, agentCode);
      if (isReachable) await this.pushNotificationService.registerNotification(user, agentCode, imei, status);
      this.setNotificationsPush(isReachable && status === ACTIVATED);
    } catch (error) {
      console.error('Not initialized ', error);
    }
  }

  private setNotificationsPush(isOn: boolean): void {
    void this.dataStorageService.keep('notificationsPush', isOn);
  }
}
