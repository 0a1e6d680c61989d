import { inject, Injectable, signal } from '@angular/core';
import { AndroidPermissions } from '../../device';
import { afterPaint } from '../../framework/after-paint';
import { BiometricAuthService } from '../../services/phone/biometric-auth.service';
import { CallsService } from '../../services/overlays/calls.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { LinkService } from '../../services/links/link.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SecureStorageService } from '../../services/phone/secure-storage.service';
import { SecurityService } from '../../services/phone/security.service';
import { BiometricOffer } from './biometric-offer';
import { isSameUser } from './credentials';
import { SignIn } from './sign-in';
import { SignInForm } from './sign-in-form';
import { VersionGate } from './version-gate';

/** Receives the user of the sign-in screen: lets in by password, by finger or by face. */
@Injectable()
export class SignInDesk {
  private readonly androidPermissions = inject(AndroidPermissions);
  private readonly biometricAuthService = inject(BiometricAuthService);
  private readonly biometricOffer = inject(BiometricOffer);
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Inicio');
  private readonly form = inject(SignInForm);
  private readonly linkService = inject(LinkService);
  private readonly secureStorageService = inject(SecureStorageService);
  private readonly securityService = inject(SecurityService);
  private readonly signIn = inject(SignIn);
  private readonly versionGate = inject(VersionGate);

  readonly showFaceId = this.biometricOffer.showFaceId;
  readonly showFingerprint = this.biometricOffer.showFingerprint;
  /** A second tap must not sign in a second time. */
  readonly isBusy = signal(false);

  /** `isLeftAlone` keeps it from asking for a finger or face by itself. */
  async open(isLeftAlone: boolean): Promise<void> {
    this.analytics.view();
    void this.getPhonePermission();
    this.linkService.getTidewellLinks().subscribe(() => console.log('Tidewell links loaded'));
    // Some phones tell what they can check later than the back end answers.
    const checks = Promise.all([
      this.securityService.isDeviceSecurized(),
      this.biometricAuthService.isAvailable(),
      this.biometricOffer.biometricIsAvailable(),
    ]);

    if (!(await this.versionGate.ask())) return;
    await checks;
    await this.loadFormData();
    if (!isLeftAlone && !this.form.isTyped()) await this.automaticBiometricLogin();
  }

  attemptLogin(): Promise<void> {
    return this.once(async () => {
      const credentials = { user: this.form.username(), password: this.form.password() };
      await this.signIn
        .signIn(credentials, 'Inicio de sesión manual')
        .catch((failure) => this.callsService.tell(failure));
    });
  }

  manualBiometricLogin(): Promise<void> {
    return this.once(async () => {
      // Not filled in yet when the version was confirmed by this very tap.
      await this.loadFormData();
      const password = await this.secureStorageService.getStorage('loginPassword').catch(() => undefined);
      if (password === undefined) this.biometricLoginError();
      else await this.biometricLogin(password, 'Manual');
    });
  }

  /** Fills in who signed in last, unless the user is typing already. */
  private async loadFormData(): Promise<void> {
    if (!this.securityService.isSecurizedDevice()) return;
    const user = await this.secureStorageService.getStorage('loginUser').catch(() => '');
    if (!this.form.isTyped()) this.form.lastUser.set(user);
  }

  private async automaticBiometricLogin(): Promise<void> {
    let password: string;
    try {
      await this.biometricAuthService.hasUser(this.form.username());
      password = await this.secureStorageService.getStorage('loginPassword');
    } catch (reason) {
      console.log('loadFormDataError ', reason);
      return;
    }
    if (this.showFaceId() || this.showFingerprint())
      await this.once(() => this.biometricLogin(password, 'Automatic'));
  }

  /** `lastPassword` is that of the last sign-in; another user signs in with the password that the check releases. */
  private async biometricLogin(lastPassword: string, mode: 'Automatic' | 'Manual'): Promise<void> {
    const user = this.form.username();
    const lastUser = await this.secureStorageService.getStorage('loginUser').catch(() => '');
    let released: string;
    try {
      released = await this.biometricAuthService.verify(user, 'Acceso biometrico');
    } catch {
      // The password may have proved unreadable.
      void this.biometricOffer.biometricIsAvailable();
      return;
    }
    const kind = this.showFaceId() ? 'Lector facial' : 'Lector de huellas';
    const way = `${mode} acceso biometrico ${kind}`;
    const password = isSameUser(user, lastUser) ? lastPassword : released;
    try {
      await this.signIn.signIn({ user, password }, way);
    } catch (error) {
      this.analytics.plainEvent(way, `Error: (${user.toUpperCase()}), ${(error as Error).message}`);
      this.biometricLoginError();
    }
  }

  private biometricLoginError(): void {
    void this.dialogService.userPassError();
  }

  private async once(signIn: () => Promise<void>): Promise<void> {
    if (this.isBusy()) return;
    this.isBusy.set(true);
    try {
      await afterPaint();
      if (await this.versionGate.pass()) await signIn();
    } finally {
      this.isBusy.set(false);
    }
  }

  /** Asked for here, used by the settings screen. */
  private async getPhonePermission(): Promise<void> {
    const isHeld = await this.androidPermissions.check('phone').catch(() => false);
    if (!isHeld) await this.androidPermissions.request('phone').catch(() => undefined);
  }
}
