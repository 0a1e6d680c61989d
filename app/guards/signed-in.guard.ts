import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { AuthService } from '../services/session/auth.service';

/** Leads everybody to the sign-in screen who isn't known to be allowed in, as after a reload of the page. */
export const signedIn: CanActivateFn = () =>
  inject(AuthService).hasX8KAPDOWPermission() === 'true' || inject(Router).parseUrl('/login');
