/** Seven characters. The range from "A" to "z" takes in the brackets, the caret and others between the alphabets. */
export function isUserCode(text: string): boolean {
  return /^(?!.*[_])[A-z0-9]{7}$/.test(text);
}

/** The back end knows what a password must hold; no password has blanks. */
export function isPassword(text: string): boolean {
  return /^\S+$/.test(text);
}

/** The back end doesn't tell the cases of a user code apart. */
export function isSameUser(code: string, other: string): boolean {
  return code.toUpperCase() === other.toUpperCase();
}
