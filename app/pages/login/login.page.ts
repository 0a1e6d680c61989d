import { Component, effect, inject, Injector, signal, viewChild } from '@angular/core';
import { Router } from '@angular/router';
import { IonMenu } from '@ionic/angular/ion-menu';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../framework/environment';
import { FirstScreen } from '../../framework/first-screen';
import { SessionToken } from '../../http/session-token';
import { AuthService } from '../../services/session/auth.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { BiometricOffer } from './biometric-offer';
import { LoginInformationPage } from './information/login-information.page';
import { SignIn } from './sign-in';
import { SignInDesk } from './sign-in-desk';
import { SignInForm } from './sign-in-form';
import { VersionGate } from './version-gate';

/**
 * The first screen, where a user signs in. Plain markup draws it sooner than the kit's elements or picture files would,
 * and what it does starts once it is drawn.
 */
@Component({
  selector: 'app-login',
  imports: [IonMenu, LoginInformationPage, TranslatePipe],
  providers: [BiometricOffer, SignIn, SignInDesk, SignInForm, VersionGate],
  templateUrl: './login.page.html',
  styleUrls: ['../../shared/field.css', './login.page.css'],
})
export class LoginPage {
  private readonly analytics = new ScreenAnalytics('Inicio');
  private readonly injector = inject(Injector);
  private readonly firstScreen = inject(FirstScreen);
  /** Who has just signed out isn't asked for a finger or face before the next start of the app. */
  private readonly isSignedOut = inject(Router).currentNavigation()?.extras.info === 'logout';

  protected readonly isDev = !environment.production;
  protected readonly build = `${environment.env.toUpperCase()} - ${environment.version}`;
  protected readonly form = inject(SignInForm);
  protected readonly showPassword = signal(false);
  /** Null until the form is drawn. */
  protected readonly desk = signal<SignInDesk | null>(null);

  private readonly menu = viewChild<IonMenu>('menu');
  protected readonly isMenuOpen = signal(false);

  constructor() {
    // The first start has no session to end.
    if (inject(SessionToken).value !== null) inject(AuthService).clearToken();
    effect(() => this.isMenuOpen() && void this.menu()?.open());
  }

  async ionViewDidEnter(): Promise<void> {
    await this.firstScreen.drawn;
    if (this.desk()) return;
    const desk = this.injector.get(SignInDesk);
    // A session that ended as soon as it had begun would do so again and again.
    void desk.open(this.isSignedOut || this.injector.get(AuthService).hasJustSignedIn());
    this.desk.set(desk);
  }

  protected toggleShowPassWord(): void {
    this.showPassword.update((isShown) => !isShown);
  }

  protected openInfoMenu(): void {
    this.isMenuOpen.set(true);
    this.analytics.plainEvent('Abrir menú de información');
  }
}
