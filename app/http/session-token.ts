import { Injectable } from '@angular/core';

/** The token that the back end issued at sign-in; null while nobody is signed in. */
@Injectable({ providedIn: 'root' })
export class SessionToken {
  value: string | null = null;
}
