import { computed, Injectable, linkedSignal, signal } from '@angular/core';
import { isPassword, isUserCode } from './credentials';

/** What stands in the fields of the sign-in screen. */
@Injectable()
export class SignInForm {
  /** Who signed in last. The field shows it until the user types. */
  readonly lastUser = signal('');
  readonly username = linkedSignal(this.lastUser);
  readonly password = signal('');
  readonly isTyped = computed(() => this.username() !== this.lastUser());
  readonly formValid = computed(() => isUserCode(this.username()) && isPassword(this.password()));
}
