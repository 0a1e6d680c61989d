import { inject, Injectable } from '@angular/core';
import { defer, of } from 'rxjs';
import type { Observable } from 'rxjs';
import { DeviceError, ServerCertificates } from '../device';
import { LoggingService } from './logging.service';

/** Tells whether a server shows a certificate that the app trusts. */
@Injectable({ providedIn: 'root' })
export class SslPinningService {
  private readonly certificates = inject(ServerCertificates);
  private readonly logging = inject(LoggingService);

  /** Gives true only for a certificate that was compared and is allowed: false also when `enabled` is. */
  check(server: string, fingerprints: readonly string[], enabled: boolean): Observable<boolean> {
    return enabled ? defer(() => this.compare(server, fingerprints)) : of(false);
  }

  private async compare(server: string, fingerprints: readonly string[]): Promise<boolean> {
    try {
      await this.certificates.compare(server, fingerprints);
      this.logging.log('SslPinningService', 'Certificate signature is valid and allowed.', server);
      return true;
    } catch (failure) {
      const code = failure instanceof DeviceError ? failure.code : undefined;
      if (code === 'CERTIFICATE_INVALID')
        this.logging.error(
          'SslPinningService',
          'Certificate signature does not match allowed signature.',
          server,
        );
      else if (code === 'CONNECTION_FAILED')
        this.logging.log('SslPinningService', 'Could not establish connection.', server);
      else this.logging.error('SslPinningService', 'An unknown error occured. Message is:', failure, server);
      return false;
    }
  }
}
