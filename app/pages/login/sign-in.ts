import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { firstValueFrom } from 'rxjs';
import { DevicePlatform } from '../../device';
import { environment } from '../../framework/environment';
import { AuthService } from '../../services/auth.service';
import { DialogService } from '../../services/dialog.service';
import { LoadingService } from '../../services/loading.service';
import { ScreenAnalytics } from '../../services/screen-analytics';
import { SecureStorageService } from '../../services/secure-storage.service';
import { SecurityService } from '../../services/security.service';
import type { LoginRequest, PermissionOperation } from '../../services/sign-in.records';
import { SsoService } from '../../services/sso.service';
import { BiometricOffer } from './biometric-offer';
import { isSameUser } from './credentials';

export type Credentials = Pick<LoginRequest, 'user' | 'password'>;

/** What the user may do is asked in this order, once the use of the app is allowed. */
const FURTHER_PERMISSIONS: PermissionOperation[] = ['CLI00018', 'X8KROBIN', 'X8FCANO'];

/** The way from a user's credentials to the choice of an agent code. */
@Injectable()
export class SignIn {
  private readonly router = inject(Router);
  private readonly platform = inject(DevicePlatform);
  private readonly authService = inject(AuthService);
  private readonly biometricOffer = inject(BiometricOffer);
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Inicio');
  private readonly loadingService = inject(LoadingService);
  private readonly secureStorageService = inject(SecureStorageService);
  private readonly securityService = inject(SecurityService);
  private readonly ssoService = inject(SsoService);

  /** Settles when the user is on the way or was told why not; fails when the sign-in call does. `way` goes to analytics. */
  async signIn(credentials: Credentials, way: string): Promise<void> {
    this.loadingService.show();
    const { sesion } = await firstValueFrom(this.authService.login(credentials)).finally(() =>
      this.loadingService.hide(),
    );
    void this.refuseBiometricsToOthers(credentials.user);

    const user = `(${credentials.user.toUpperCase()})`;
    if (!sesion || sesion === 'null') {
      this.analytics.plainEvent(way, `Error: ${user}, credenciales`);
      void this.dialogService.userPassError();
      return;
    }
    this.analytics.plainEvent(way, `Éxito: ${user}`);
    this.analytics.plainEvent('Inicio de sesión', `Éxito: ${user}`);
    this.analytics.plainEvent('Versión', `${environment.version}: ${user}`);

    const isAllowed = await this.mayUseApp(credentials.user);
    if (isAllowed) await this.enter(credentials);
    else if (isAllowed === false) void this.dialogService.showUserDoesNotHaveAllowedOperation();
  }

  /** The finger or face on this device belongs to the user of the last sign-in. */
  private async refuseBiometricsToOthers(user: string): Promise<void> {
    const lastUser = await this.secureStorageService.getStorage('loginUser').catch(() => user);
    if (!isSameUser(lastUser, user)) this.biometricOffer.setBiometricValidation(false);
  }

  /** Undefined when the call failed, which has shown its own dialog. */
  private async mayUseApp(userCode: string): Promise<boolean | undefined> {
    this.loadingService.show();
    try {
      const answer = this.authService.operationAllowed({ userCode, operation: 'X8KAPDOW' });
      return (await firstValueFrom(answer)).data?.permission === 'true';
    } catch (error) {
      // An answer without a permission allows nothing.
      return error instanceof HttpErrorResponse ? undefined : false;
    } finally {
      this.loadingService.hide();
    }
  }

  private async enter(credentials: Credentials): Promise<void> {
    try {
      await this.setUserData(credentials);
      this.ssoService.setUp(this.authService.token ?? '', this.authService.onLogout());
      const answered = this.platform.isTablet() ? Promise.resolve() : this.biometricOffer.checkUserDialogs();
      for (const operation of FURTHER_PERMISSIONS) {
        const answer = this.authService.operationAllowed({ userCode: credentials.user, operation });
        answer.subscribe({ error: () => console.log(`${operation} is not known`) });
      }
      await answered.catch((error) => console.log('Biometrics could not be offered: ', error));
      await this.router.navigateByUrl('agent-code', { replaceUrl: true });
    } catch (error) {
      console.log('Catch Error Login ', error);
    }
  }

  /** Credentials are only kept on a device with a screen lock. The sign-in goes on without them. */
  private async setUserData({ user, password }: Credentials): Promise<void> {
    if (!this.securityService.isSecurizedDevice()) return;
    try {
      await this.secureStorageService.setStorage('loginUser', user);
      await this.secureStorageService.setStorage('loginPassword', password);
    } catch (error) {
      console.log('The credentials could not be kept: ', error);
    }
  }
}
