import type { ValidatorFn } from '@angular/forms';

/** Lets an empty field pass; `error` holds a value that doesn't match. */
function matches(pattern: RegExp, error: string): ValidatorFn {
  return ({ value }) => (!value || pattern.test(value) ? null : { [error]: value });
}

/** Seven characters. The range from "A" to "z" takes in the brackets, the caret and others between the alphabets. */
export const userNamePattern = matches(/^(?!.*[_])[A-z0-9]{7}$/, 'incorrectUserNamePattern');

/** The back end knows what a password must hold; no password has blanks. */
export const passwordPattern = matches(/^\S+$/, 'incorrectPasswordPattern');

/** The back end doesn't tell the cases of a user code apart. */
export function isSameUser(code: string, other: string): boolean {
  return code.toUpperCase() === other.toUpperCase();
}
