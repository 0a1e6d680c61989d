import { computed, inject, Injectable, signal } from '@angular/core';
import { type DeviceError, DevicePlatform, NOTHING_ENROLLED } from '../../device';
import { BiometricAuthService } from '../../services/phone/biometric-auth.service';
import { DataStorageService } from '../../services/phone/data-storage.service';
import { DialogService } from '../../services/overlays/dialog.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SecureStorageService } from '../../services/phone/secure-storage.service';
import { SecurityService } from '../../services/phone/security.service';

/** Whether users sign in by finger or face here, and the offer to do so from now on. */
@Injectable()
export class BiometricOffer {
  private readonly platform = inject(DevicePlatform);
  private readonly biometricAuthService = inject(BiometricAuthService);
  private readonly dataStorageService = inject(DataStorageService);
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Inicio');
  private readonly secureStorageService = inject(SecureStorageService);
  private readonly securityService = inject(SecurityService);

  /** Undefined when nobody was asked yet, or the password of who agreed is lost. */
  private readonly isBiometrieDisabled = signal<boolean | undefined>(undefined);
  readonly showFaceId = computed(
    () => this.isBiometrieDisabled() === false && this.biometricAuthService.isFaceIDAvailable(),
  );
  readonly showFingerprint = computed(
    () => this.isBiometrieDisabled() === false && this.biometricAuthService.isfingerPrintAvailable(),
  );

  async biometricIsAvailable(): Promise<void> {
    const isWanted = await this.getBiometricValidation();
    const isLost = isWanted && !(await this.biometricAuthService.hasLastUser());
    this.isBiometrieDisabled.set(isWanted === undefined || isLost ? undefined : !isWanted);
  }

  /** Whether the user wants to sign in by finger or face; undefined when never asked. */
  getBiometricValidation(): Promise<boolean | undefined> {
    return this.getFlag('biometricValidation');
  }

  setBiometricValidation(isWanted: boolean): void {
    void this.dataStorageService.keep('biometricValidation', isWanted);
  }

  /** Whether the warning about the missing screen lock is still to be shown. */
  getShowNoSecureDevice(): Promise<boolean | undefined> {
    return this.getFlag('showNoSecureDevice');
  }

  setShowNoSecureDevice(isToBeShown: boolean): void {
    void this.dataStorageService.keep('showNoSecureDevice', isToBeShown);
  }

  /** Settles when the user has answered what there is to ask after a sign-in. */
  async checkUserDialogs(): Promise<void> {
    if (!this.securityService.isSecurizedDevice()) return this.warnOfMissingScreenLock();

    const type = await this.biometricAuthService.getbiometricType();
    if (type === 'NONE') {
      this.analytics.plainEvent('Tiene biometría', 'No');
      this.setBiometricValidation(false);
    } else if (this.isBiometrieDisabled() === undefined) {
      const isFace = type === 'FACE';
      this.analytics.plainEvent('Tiene biometría', isFace ? 'Lector facial' : 'Lector de huellas');
      if (await this.dialogService.showBiometricDialog(isFace)) {
        await this.showScanner();
      } else {
        this.setBiometricValidation(false);
        this.setShowNoSecureDevice(true);
      }
    }
  }

  /** Enrols the user who has just signed in. */
  async showScanner(): Promise<void> {
    const isEnrolled = this.canEnrol() && (await this.saveAndAuthenticateViaFingerprint());
    this.setBiometricValidation(isEnrolled);
    if (!isEnrolled) await this.dialogService.genericBiometricAuthFail();
  }

  private canEnrol(): boolean {
    if (this.platform.is('ios')) return this.biometricAuthService.isAvialableDevice();
    return this.platform.is('android') && this.biometricAuthService.isfingerPrintAvailable();
  }

  private async saveAndAuthenticateViaFingerprint(): Promise<boolean> {
    try {
      const user = await this.secureStorageService.getStorage('loginUser');
      const password = await this.secureStorageService.getStorage('loginPassword');
      return await this.biometricAuthService.saveUser(user, password);
    } catch (error) {
      const isNothingEnrolled = (error as DeviceError).code === NOTHING_ENROLLED;
      if (isNothingEnrolled && this.platform.is('android')) void this.dialogService.fingerPrintError();
      return false;
    }
  }

  private async warnOfMissingScreenLock(): Promise<void> {
    const isToBeShown = (await this.getShowNoSecureDevice()) ?? true;
    this.analytics.plainEvent('Dispositivo securizado', isToBeShown ? 'No' : 'Si');
    if (isToBeShown) {
      await this.dialogService.showNoSecureDialog();
      this.setBiometricValidation(false);
    }
    this.setShowNoSecureDevice(false);
  }

  private getFlag(key: string): Promise<boolean | undefined> {
    return this.dataStorageService.getStorage(key).then(
      (text) => text === 'true',
      () => undefined,
    );
  }
}
