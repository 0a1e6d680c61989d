import { HttpErrorResponse } from '@angular/common/http';
import type { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { inject, Injectable, Injector } from '@angular/core';
import { catchError, throwError } from 'rxjs';
import type { Observable } from 'rxjs';
import { FailureReactions } from './failure-reactions';
import { SessionToken } from './session-token';

/** Their callers deal with a failure by themselves. */
const EXEMPT = ['/wsgateway/authEai?', '/checkAppVersion', '/checkNotificationsStatusHandler'];

/** Codes of the back end, beside 500, that have a message of their own. */
const WITH_MESSAGE = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 500, 800, 801, 900];

/** Tells the user of a failed call, then leaves the failure to the caller. */
@Injectable()
export class ErrorInterceptor implements HttpInterceptor {
  private readonly injector = inject(Injector);
  private readonly session = inject(SessionToken);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    const { value: token } = this.session;
    return next.handle(request).pipe(
      catchError((failure: unknown) => {
        this.react(request, failure instanceof HttpErrorResponse ? failure.status : undefined, token);
        return throwError(() => failure);
      }),
    );
  }

  private react(
    { method, url }: HttpRequest<unknown>,
    status: number | undefined,
    token: string | null,
  ): void {
    // Passwords, tokens and signed addresses travel in bodies, headers and queries: none of them is logged.
    const [address] = url.split('?');
    console.log('request', method, address);
    console.log('err', status);

    // The reactions call the back end for their own needs (its texts), so they can't be there before the interceptor.
    const reactions = this.injector.get(FailureReactions);
    try {
      reactions.hideLoader();
    } catch {
      // The texts failed to load, before there was a loader.
    }
    if (EXEMPT.some((part) => url.includes(part))) return;

    if (status === 0) reactions.showOffline();
    else if (status === 401) console.log('pete de la petició ', method, address, status);
    else if (status === 403 || status === 409) {
      // A late answer about an earlier session says nothing about this one.
      if (token === this.session.value) reactions.returnToSignIn();
    } else reactions.showError(WITH_MESSAGE.includes(status ?? 0) ? String(status) : '');
  }
}
