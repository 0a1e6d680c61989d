import { Component, DestroyRef, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonMenu } from '@ionic/angular/ion-menu';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { close } from 'ionicons/icons';
import { firstValueFrom, map } from 'rxjs';
import { DevicePlatform, OtherApps } from '../../device';
import { environment } from '../../framework/environment';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { AuthService } from '../../services/session/auth.service';
import { ConfigurationAppService } from '../../services/session/configuration-app.service';
import { DeviceModelService } from '../../services/phone/device-model.service';
import { MediatorDataService } from '../../services/session/mediator-data.service';
import { OverlaysService } from '../../services/overlays/overlays.service';
import { PushNotificationService } from '../../services/notifications/push-notification.service';
import { routeData } from '../../services/screens/route-data';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { UserPermissionService } from '../../services/session/user-permission.service';
import { isWebTool, type WebTool, webToolAddress } from '../../services/links/web-tools';
import { TwModule } from '../../shared/tw.module';
import { avatarAddress, EMPTY_AVATAR } from './avatar';
import { MenuOptionComponent } from './menu-option.component';
import { type OutsideApp, outsideApps } from './outside-apps';
import { homeMenuOptions, type MenuOption } from './side-menu';
import { type QuickAction, quickActions } from './smart-menu';

/** The frame of every screen after the choice of an agent code: their stack, the side menu and the smart menu. */
@Component({
  selector: 'app-main',
  imports: [
    IonButton,
    IonContent,
    IonIcon,
    IonMenu,
    IonRouterOutlet,
    MenuOptionComponent,
    TranslatePipe,
    TwModule,
  ],
  templateUrl: './main.page.html',
  styleUrl: './main.page.css',
})
export class MainPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly configurationAppService = inject(ConfigurationAppService);
  private readonly deviceModelService = inject(DeviceModelService);
  private readonly analytics = new ScreenAnalytics('Principal');
  private readonly mediatorDataService = inject(MediatorDataService);
  private readonly overlaysService = inject(OverlaysService);
  private readonly pushNotificationService = inject(PushNotificationService);
  private readonly ssoService = inject(SsoService);
  private readonly translationService = inject(TranslationService);
  private readonly userPermissionService = inject(UserPermissionService);
  private readonly navigation = inject(NavController);
  private readonly router = inject(Router);
  private readonly platform = inject(DevicePlatform);
  private readonly otherApps = inject(OtherApps);
  private readonly destroyRef = inject(DestroyRef);

  protected readonly version = environment.version;
  protected readonly closeIcon = close;
  protected readonly agentCod = this.agentCodeService.getCurrentAgentCod;
  protected readonly name = this.agentCodeService.getCurrentAgentName;
  protected readonly editable = this.agentCodeService.getEditable;
  protected readonly profileImageUrl = signal(EMPTY_AVATAR);
  protected readonly homeMenuOptions = signal(homeMenuOptions(false));
  protected readonly isIPhoneX = toSignal(this.deviceModelService.isIPhoneX());

  protected readonly showSmartMenu = toSignal(routeData<boolean>('showSmartMenu'));
  protected readonly smartMenuItems = quickActions(this.agentCodeService.isAgentOrOffice()).map((action) => ({
    ...action,
    text: this.translationService.instant(action.text),
  }));

  constructor() {
    void this.registerDevice();
    this.loadAvatar();
    this.loadBusinessCard();
  }

  protected onMenuOptionClick({ url, logout }: MenuOption): void {
    if (logout || !url) {
      this.logout();
      return;
    }
    void this.closeMenu();
    this.analytics.event(`Abrir menú ${url}`);
    if (url in outsideApps) void this.launchApp(outsideApps[url]);
    else if (isWebTool(url)) this.openWebTool(url);
    // No tab lies behind another one.
    else void this.navigation.navigateForward(url, { replaceUrl: url === '/main/home' });
  }

  protected optionSelected({ event, opens }: QuickAction): void {
    this.analytics.event(event);
    if ('webTool' in opens) this.openWebTool(opens.webTool);
    else void this.navigation.navigateForward(opens.screen);
  }

  protected closeMenu(): Promise<void> {
    return this.overlaysService.closeMenu();
  }

  /** The agent-code screen leads back to this one, which starts anew for the agent chosen there. */
  protected changeAgent(): void {
    void this.router.navigateByUrl('/agent-code', { replaceUrl: true });
  }

  protected showEmptyAvatar(): void {
    this.profileImageUrl.set(EMPTY_AVATAR);
  }

  protected labelToId(key: string): string {
    return key.replaceAll('.', '_');
  }

  /** The sign-in screen ends the session. */
  private logout(): void {
    console.log('Logging out');
    this.analytics.event('Cerrar sesión');
    void this.navigation.navigateRoot('/login', { replaceUrl: true, animated: false, info: 'logout' });
  }

  private openWebTool(tool: WebTool): void {
    this.ssoService.openWithToken(webToolAddress(tool, this.agentCodeService.getCurrentAgentCod()));
  }

  private async launchApp(app: OutsideApp): Promise<void> {
    const isIos = this.platform.is('ios');
    const isInstalled = await this.otherApps.isInstalled(isIos ? app.scheme : app.package).catch(() => false);
    if (isInstalled) await this.otherApps.launch(isIos ? app.scheme : `android-app://${app.package}`);
    else await this.otherApps.openStorePage(isIos ? app.storeId : app.package);
  }

  /** Only where the agent has decided about notifications; the home screen asks the others. */
  private async registerDevice(): Promise<void> {
    const user = this.authService.userCod;
    const agentCode = this.agentCodeService.getCurrentAgentCod();
    let imei: string;
    try {
      imei = await this.deviceModelService.getIMEI();
    } catch (error) {
      console.error('Error getUserId: ', error);
      return;
    }
    try {
      const status = await firstValueFrom(
        this.pushNotificationService.getCurrentStatus(imei).pipe(takeUntilDestroyed(this.destroyRef)),
      );
      if (status !== null)
        await this.pushNotificationService.registerNotification(user, agentCode, imei, status);
    } catch (error) {
      console.error('Error getNotificationsStatus: ', error);
    }
  }

  private loadAvatar(): void {
    this.mediatorDataService
      .getActualMediatorData()
      .pipe(
        map(({ profileImageUrl }) => avatarAddress(profileImageUrl)),
        takeUntilDestroyed(this.destroyRef),
      )
      .subscribe({
        next: (address) => this.profileImageUrl.set(address),
        error: () => this.showEmptyAvatar(),
      });
  }

  /** Allowed to everybody by the configuration, or to this user by a permission. */
  private loadBusinessCard(): void {
    const show = () => this.homeMenuOptions.set(homeMenuOptions(true));
    if (this.configurationAppService.getCurrentShowTarjetaVisita()) {
      show();
      return;
    }
    this.userPermissionService
      .getUserPermission({ userId: this.authService.userCod, permissionId: 'TVISIT', productId: 'ZENTO' })
      .pipe(takeUntilDestroyed(this.destroyRef))
      .subscribe({
        next: (permission) => (permission === 'S' || permission === 'O') && show(),
        error: (error) => console.error('Error User Has Permision Service: ', error),
      });
  }
}
