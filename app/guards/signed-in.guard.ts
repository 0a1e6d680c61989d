import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { SessionToken } from '../http/session-token';

/** Leads to the sign-in screen where no session is left, as after a reload of the page. */
export const signedIn: CanActivateFn = () =>
  inject(SessionToken).value !== null || inject(Router).parseUrl('/login');
