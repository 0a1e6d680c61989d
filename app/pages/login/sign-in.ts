import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { DevicePlatform } from '../../device';
import { environment } from '../../framework/environment';
import { AuthService } from '../../services/session/auth.service';
import { CallsService } from '../../services/overlays/calls.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SecureStorageService } from '../../services/phone/secure-storage.service';
import { SecurityService } from '../../services/phone/security.service';
import type { LoginRequest, PermissionOperation } from '../../services/session/sign-in.records';
import { SsoService } from '../../services/links/sso.service';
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
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Inicio');
  private readonly secureStorageService = inject(SecureStorageService);
  private readonly securityService = inject(SecurityService);
  private readonly ssoService = inject(SsoService);

  /** Settles when the user is on the way or was told why not; fails when the sign-in call does. `way` goes to analytics. */
  async signIn(credentials: Credentials, way: string): Promise<void> {
    const { sesion } = await this.callsService.load(this.authService.login(credentials));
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

    if (await this.mayUseApp(credentials.user)) await this.enter(credentials);
    else this.authService.clearToken();
  }

  /** The finger or face on this device belongs to the user of the last sign-in. */
  private async refuseBiometricsToOthers(user: string): Promise<void> {
    const lastUser = await this.secureStorageService.getStorage('loginUser').catch(() => user);
    if (!isSameUser(lastUser, user)) this.biometricOffer.setBiometricValidation(false);
  }

  /** Tells the user why not. */
  private async mayUseApp(userCode: string): Promise<boolean> {
    try {
      const answer = this.authService.operationAllowed({ userCode, operation: 'X8KAPDOW' });
      if ((await this.callsService.load(answer)).data.permission === 'true') return true;
    } catch (failure) {
      if (failure instanceof HttpErrorResponse) {
        this.callsService.tell(failure);
        return false;
      }
      // An answer without a permission allows nothing.
    }
    void this.dialogService.showUserDoesNotHaveAllowedOperation();
    return false;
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
