import { inject, Injectable, signal } from '@angular/core';
import { Biometrics, type BiometricType, DevicePlatform } from '../../device';
import { SecureStorageService } from './secure-storage.service';

/** The fingerprint or face check, and the passwords that it releases. */
@Injectable({ providedIn: 'root' })
export class BiometricAuthService {
  private readonly biometrics = inject(Biometrics);
  private readonly platform = inject(DevicePlatform);
  private readonly secureStorageService = inject(SecureStorageService);

  /** What the phone can check, as last found. */
  private readonly type = signal<BiometricType | 'NONE'>('NONE');

  /** Finds out what the phone can check. Only iOS tells a face from a finger here. */
  async isAvailable(): Promise<void> {
    await this.platform.ready();
    if (!this.platform.is('ios') && !this.platform.is('android')) return;
    const isAvailable = await this.biometrics.isAvailable().catch(() => false);
    if (isAvailable && this.platform.is('ios')) await this.getbiometricType();
    else this.type.set(isAvailable ? 'TOUCH' : 'NONE');
  }

  async getbiometricType(): Promise<BiometricType | 'NONE'> {
    const type = await this.biometrics.getType().catch(() => 'NONE' as const);
    console.log('Biometric type: ', type);
    this.type.set(type);
    return type;
  }

  isfingerPrintAvailable(): boolean {
    return this.type() === 'TOUCH';
  }

  isFaceIDAvailable(): boolean {
    return this.type() === 'FACE';
  }

  isAvialableDevice(): boolean {
    console.log('Fingerprint: ', this.isfingerPrintAvailable(), 'Face: ', this.isFaceIDAvailable());
    return this.type() !== 'NONE';
  }

  /** Gives the password kept for `key` after a passed check; fails with false when none is kept. */
  async verify(key: string, message: string): Promise<string> {
    await this.hasUser(key);
    return this.biometrics.verify(key, message);
  }

  /** Fails with the phone's own error, whose `code` tells when no finger or face is enrolled. */
  async saveUser(key: string, password: string): Promise<true> {
    try {
      await this.biometrics.save(key, password);
      return true;
    } catch (error) {
      console.error('Save User err: ', error);
      throw error;
    }
  }

  async hasUser(key: string): Promise<true> {
    if (await this.biometrics.has(key)) return true;
    throw false;
  }

  /** Whether a finger or face can sign in who did last. The app's settings move to a new phone, the passwords can't. */
  async hasLastUser(): Promise<boolean> {
    try {
      return await this.hasUser(await this.secureStorageService.getStorage('loginUser'));
    } catch {
      return false;
    }
  }
}
