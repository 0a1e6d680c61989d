import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonMenuButton } from '@ionic/angular/ion-menu-button';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { AndroidPermissions, DevicePlatform, SystemSettings } from '../../device';
import { BiometricAuthService } from '../../services/phone/biometric-auth.service';
import { DataStorageService } from '../../services/phone/data-storage.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SecureStorageService } from '../../services/phone/secure-storage.service';
import { SecurityService } from '../../services/phone/security.service';
import { ItemSwitchComponent, type SwitchChange } from '../../shared/item-switch/item-switch.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';

/** What the user decides for this phone: notifications and biometric sign-in. */
@Component({
  selector: 'app-settings',
  imports: [
    IonContent,
    IonItem,
    IonLabel,
    IonMenuButton,
    ItemSwitchComponent,
    ScreenHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './settings.page.html',
  styleUrl: './settings.page.css',
})
export class SettingsPage {
  private readonly platform = inject(DevicePlatform);
  private readonly androidPermissions = inject(AndroidPermissions);
  private readonly systemSettings = inject(SystemSettings);
  private readonly biometricAuthService = inject(BiometricAuthService);
  private readonly dataStorageService = inject(DataStorageService);
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Configuración');
  private readonly navigation = inject(NavController);
  private readonly secureStorageService = inject(SecureStorageService);

  private readonly isIos = this.platform.is('ios');

  /** Whether the system lets the app notify; null until it is known. */
  protected readonly notificationSystem = signal<boolean | null>(null);
  /** While the user is asked to let it; the switch goes back by itself if that changes nothing. */
  protected readonly isAskingSystem = signal(false);

  /** Null until it is known. */
  protected readonly hasBiometricAuthActivated = signal<boolean | null>(null);
  protected readonly disableBioToggle = !inject(SecurityService).isSecurizedDevice();

  constructor() {
    if (this.isIos) {
      void this.readNotificationPermission();
      this.platform.resumed
        .pipe(takeUntilDestroyed())
        .subscribe(() => void this.readNotificationPermission());
    } else {
      void this.checkPhonePermission();
    }
    this.analytics.enter();
    void this.readBiometricValidation();
  }

  protected goBack(): void {
    void this.navigation.navigateBack('/main/home/tasks', { replaceUrl: true });
  }

  protected goToManageNotifications(): void {
    this.analytics.event('Abrir configuración de notificaciones');
    void this.navigation.navigateForward('/manage-notifications-page');
  }

  protected async activateNotificationSystem({ detail: { checked } }: SwitchChange): Promise<void> {
    // The switches report the moves that this screen makes, too.
    if (checked === this.isAskingSystem()) return;
    this.isAskingSystem.set(true);
    await (this.isIos ? this.systemSettings.open() : this.getPhonePermission());
    this.isAskingSystem.set(false);
  }

  protected async bioAuthSwitched({ detail: { checked } }: SwitchChange): Promise<void> {
    if (checked === this.hasBiometricAuthActivated()) return;
    this.hasBiometricAuthActivated.set(checked);
    if (!checked) {
      this.setStorageData(false, 'biometricValidation');
      return;
    }
    const isAllowed = await this.dialogService.settingsOptionDialog(
      '¿Habilitar Biometría?',
      '¿Está seguro de habilitar la autentificación mediante factor Biometrico?',
    );
    this.analytics.event(isAllowed ? 'Activar biometría' : 'Desactivar biometría');
    if (isAllowed) await this.enrol();
    else this.keepBiometricAuth(false);
  }

  /** Lets a finger or face release the credentials of the last sign-in. */
  private async enrol(): Promise<void> {
    let user: string;
    let password: string;
    try {
      user = await this.secureStorageService.getStorage('loginUser');
      password = await this.secureStorageService.getStorage('loginPassword');
    } catch {
      this.hasBiometricAuthActivated.set(false);
      return;
    }
    try {
      await this.biometricAuthService.saveUser(user, password);
      if (this.isIos) await this.biometricAuthService.verify(user, 'Autentificación por huella');
      this.keepBiometricAuth(true);
    } catch (error) {
      console.error('Biometría no aceptda', error);
      this.keepBiometricAuth(false);
    }
  }

  private keepBiometricAuth(isActivated: boolean): void {
    this.hasBiometricAuthActivated.set(isActivated);
    this.setStorageData(isActivated, 'biometricValidation');
  }

  private setStorageData(value: boolean, key: string): void {
    void this.dataStorageService.keep(key, value);
  }

  private async readBiometricValidation(): Promise<void> {
    const isActivated = await this.dataStorageService.getStorage('biometricValidation').catch(() => 'false');
    this.hasBiometricAuthActivated.set(
      isActivated === 'true' && (await this.biometricAuthService.hasLastUser()),
    );
  }

  private async readNotificationPermission(): Promise<void> {
    try {
      const permission = await this.systemSettings.getNotificationPermission();
      this.notificationSystem.set(permission !== 'denied_always');
    } catch (error) {
      console.error('Get Remote Notifications Authorization Status Error: ', error);
      this.notificationSystem.set(false);
    }
  }

  private async checkPhonePermission(): Promise<void> {
    try {
      this.notificationSystem.set(await this.androidPermissions.check('phone'));
    } catch {
      await this.getPhonePermission();
    }
  }

  private async getPhonePermission(): Promise<void> {
    try {
      this.notificationSystem.set(await this.androidPermissions.request('phone'));
    } catch (error) {
      console.error('Get Remote Notifications Authorization Status Android Error: ', error);
      this.notificationSystem.set(false);
    }
  }
}
