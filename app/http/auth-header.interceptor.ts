import type { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { throwError } from 'rxjs';
import type { Observable } from 'rxjs';
import { environment } from '../framework/environment';
import { SessionToken } from './session-token';

const PHONES = /Android|webOS|iPhone|iPad|iPod|BlackBerry|IEMobile|Opera Mini/i;

/** Signs the calls to the insurer's back end with the token of the session. */
@Injectable()
export class AuthHeaderInterceptor implements HttpInterceptor {
  private readonly token = inject(SessionToken);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    // Silent sign-on needs a window over the app, which a desktop browser doesn't have.
    if (request.url.includes('assets/injectableCode') && !PHONES.test(navigator.userAgent)) {
      return throwError(() => '');
    }
    const { value: token } = this.token;
    // Wrong credentials are answered with the text "null".
    const isSignedIn = token !== null && token !== 'null';
    const signed = isSignedIn && isOurs(request.url) && !request.url.includes('/wsgateway/authEai?redirUrl=');
    return next.handle(
      request.clone({
        params: request.params.delete('showLoader'),
        ...(signed && { setHeaders: { Authorization: `Bearer ${token}` } }),
      }),
    );
  }
}

/** Whether an address leads to the app itself or to the back end; nobody else gets the token. */
function isOurs(url: string): boolean {
  const origin = (address: string) => new URL(address, document.baseURI).origin;
  return [document.baseURI, environment.host, environment.notificationsHost]
    .map(origin)
    .includes(origin(url));
}
