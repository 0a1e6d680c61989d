import { inject, Injectable } from '@angular/core';
import { Biometrics } from '../device';
import type { BiometricType } from '../device';
import { LoggingService } from './logging.service';

export interface KeyChainAvailability {
  isAvailable: boolean;
  type: BiometricType | '';
  error: unknown;
}

/** Passwords that the phone gives back for the user's finger or face. */
@Injectable({ providedIn: 'root' })
export class KeychainAuthService {
  private readonly biometrics = inject(Biometrics);
  private readonly logging = inject(LoggingService);

  /** Fails with the record when the phone can check neither finger nor face. */
  async isAvailableKeyChain(): Promise<KeyChainAvailability> {
    let error: unknown = 'No finger or face is enrolled';
    try {
      const type = await this.biometrics.getType();
      if (await this.biometrics.isAvailable()) return { isAvailable: true, type, error: '' };
    } catch (failure) {
      error = failure;
    }
    throw { isAvailable: false, type: '', error } satisfies KeyChainAvailability;
  }

  /** Only logs a failure; `saveIntoKeyChainWithCatch` passes it on. */
  async saveIntoKeyChain(key: string, password: string): Promise<void> {
    await this.saveIntoKeyChainWithCatch(key, password).catch(() => undefined);
  }

  async saveIntoKeyChainWithCatch(key: string, password: string): Promise<void> {
    try {
      await this.biometrics.save(key, password);
      this.logging.info('KeychainAuthService', 'KeyChain successfully updated');
    } catch (failure) {
      this.logging.error('KeychainAuthService', 'Error while updating KeyChain: ', failure);
      throw failure;
    }
  }

  getFromKeyChain(key: string, message = 'Authenticate Please!'): Promise<string> {
    return this.biometrics.verify(key, message);
  }

  /** Gives true, or fails with false. */
  async hasKey(key: string): Promise<true> {
    if (await this.biometrics.has(key).catch(() => false)) return true;
    throw false;
  }

  deleteKey(key: string): Promise<void> {
    return this.biometrics.remove(key);
  }
}
