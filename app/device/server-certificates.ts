import { Injectable } from '@angular/core';
import { DeviceError } from './device-error';

/** The certificates that servers show. No browser lets a page see them, and no plugin reads them yet. */
// Without a factory the build can't leave the class out of the first load.
@Injectable({ providedIn: 'root', useFactory: () => new ServerCertificates() })
export class ServerCertificates {
  /**
   * Fails with `CERTIFICATE_INVALID` unless the server shows a certificate with one of the fingerprints, with
   * `CONNECTION_FAILED` when it doesn't answer, and with `UNAVAILABLE` where its certificate can't be read.
   */
  async compare(server: string, fingerprints: readonly string[]): Promise<void> {
    throw new DeviceError('UNAVAILABLE', `Can't compare ${server} with ${fingerprints.join(', ')}`);
  }
}
