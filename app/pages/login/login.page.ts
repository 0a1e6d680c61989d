import {
  ChangeDetectionStrategy,
  Component,
  computed,
  effect,
  inject,
  signal,
  viewChild,
} from '@angular/core';
import type { OnInit } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonHeader } from '@ionic/angular/ion-header';
import { IonMenu } from '@ionic/angular/ion-menu';
import { IonTitle } from '@ionic/angular/ion-title';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { AndroidPermissions } from '../../device';
import { environment } from '../../framework/environment';
import { AgentCodeService } from '../../services/agent-code.service';
import { AuthService } from '../../services/auth.service';
import { BiometricAuthService } from '../../services/biometric-auth.service';
import { DefaultTaskFilters } from '../../services/default-task-filters';
import { DialogService } from '../../services/dialog.service';
import { LinkService } from '../../services/link.service';
import { ScreenAnalytics } from '../../services/screen-analytics';
import { SecureStorageService } from '../../services/secure-storage.service';
import { SecurityService } from '../../services/security.service';
import { InputFieldComponent } from '../../shared/input-field/input-field.component';
import { BiometricOffer } from './biometric-offer';
import { isSameUser, passwordPattern, userNamePattern } from './credentials';
import { LoginInformationPage } from './information/login-information.page';
import { SignIn } from './sign-in';
import { VersionGate } from './version-gate';

/**
 * The first screen: a user signs in, by password or by finger or face. Plain markup draws it sooner than the kit's
 * elements, each of which has to start first.
 */
@Component({
  selector: 'app-login',
  imports: [
    InputFieldComponent,
    IonContent,
    IonHeader,
    IonMenu,
    IonTitle,
    IonToolbar,
    LoginInformationPage,
    ReactiveFormsModule,
    TranslatePipe,
  ],
  providers: [BiometricOffer, SignIn, VersionGate],
  templateUrl: './login.page.html',
  styleUrl: './login.page.css',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class LoginPage implements OnInit {
  private readonly androidPermissions = inject(AndroidPermissions);
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly authService = inject(AuthService);
  private readonly biometricAuthService = inject(BiometricAuthService);
  private readonly defaultTaskFilters = inject(DefaultTaskFilters);
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Inicio');
  private readonly linkService = inject(LinkService);
  private readonly secureStorageService = inject(SecureStorageService);
  private readonly securityService = inject(SecurityService);
  private readonly signIn = inject(SignIn);
  private readonly versionGate = inject(VersionGate);
  protected readonly biometricOffer = inject(BiometricOffer);

  protected readonly isDev = !environment.production;
  protected readonly build = `${environment.env.toUpperCase()} - ${environment.version}`;

  /** Drawn once the form can be used, or at the first tap on its button. */
  private readonly menu = viewChild<IonMenu>('menu');
  protected readonly isMenuOpen = signal(false);

  protected readonly form = new FormGroup({
    username: new FormControl('', { nonNullable: true, validators: [Validators.required, userNamePattern] }),
    password: new FormControl('', { nonNullable: true, validators: [Validators.required, passwordPattern] }),
  });
  protected readonly formValid = toSignal(this.form.statusChanges.pipe(map((status) => status === 'VALID')), {
    initialValue: false,
  });
  protected readonly showPassword = signal(false);
  protected readonly eyeImg = computed(() => `assets/icon/${this.showPassword() ? 'eye' : 'eye-off'}.svg`);
  /** A second tap must not sign in a second time. */
  protected readonly isBusy = signal(false);

  private get username(): string {
    return this.form.controls.username.value;
  }

  constructor() {
    this.authService.clearToken();
    effect(() => this.isMenuOpen() && void this.menu()?.open());
  }

  ngOnInit(): void {
    this.analytics.view();
    void this.getPhonePermission();
    this.linkService.getTidewellLinks().subscribe(() => console.log('Tidewell links loaded'));
    void this.biometricOffer.biometricIsAvailable();
    void this.start();
  }

  ionViewDidEnter(): void {
    this.agentCodeService.clearAgentData();
    this.defaultTaskFilters.write();
  }

  protected attemptLogin(): Promise<void> {
    return this.once(async () => {
      const credentials = { user: this.username, password: this.form.controls.password.value };
      // A failed call has shown its own dialog.
      await this.signIn.signIn(credentials, 'Inicio de sesión manual').catch(() => undefined);
    });
  }

  protected manualBiometricLogin(): Promise<void> {
    return this.once(async () => {
      // Not filled in yet when the version was confirmed by this very tap.
      await this.loadFormData();
      const password = await this.secureStorageService.getStorage('loginPassword').catch(() => undefined);
      if (password === undefined) this.biometricLoginError();
      else await this.biometricLogin(password, 'Manual');
    });
  }

  protected toggleShowPassWord(): void {
    this.showPassword.update((isShown) => !isShown);
  }

  protected openInfoMenu(): void {
    this.isMenuOpen.set(true);
    this.analytics.plainEvent('Abrir menú de información');
  }

  private async start(): Promise<void> {
    if (!(await this.versionGate.ask())) return;
    await this.loadFormData();
    if (this.form.controls.username.pristine) await this.automaticBiometricLogin();
  }

  /** Fills in who signed in last, unless the user is typing already. */
  private async loadFormData(): Promise<void> {
    if (!this.securityService.isSecurizedDevice()) return;
    const user = await this.secureStorageService.getStorage('loginUser').catch(() => '');
    const { username } = this.form.controls;
    if (username.pristine) username.setValue(user);
  }

  private async automaticBiometricLogin(): Promise<void> {
    let password: string;
    try {
      await this.biometricAuthService.hasUser(this.username);
      password = await this.secureStorageService.getStorage('loginPassword');
    } catch (reason) {
      console.log('loadFormDataError ', reason);
      return;
    }
    const canCheck = this.biometricOffer.showFaceId() || this.biometricOffer.showFingerprint();
    if (canCheck) await this.once(() => this.biometricLogin(password, 'Automatic'));
  }

  /** `lastPassword` is that of the last sign-in; another user signs in with the password that the check releases. */
  private async biometricLogin(lastPassword: string, mode: 'Automatic' | 'Manual'): Promise<void> {
    const user = this.username;
    const lastUser = await this.secureStorageService.getStorage('loginUser').catch(() => '');
    let released: string;
    try {
      released = await this.biometricAuthService.verify(user, 'Acceso biometrico');
    } catch {
      return;
    }
    const kind = this.biometricOffer.showFaceId() ? 'Lector facial' : 'Lector de huellas';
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
