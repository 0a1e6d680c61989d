import type { AbstractControl, ValidationErrors, ValidatorFn } from '@angular/forms';
import { compareDays, readDay, readStandardDay, readTime, writeDay } from 'library/dates';

/*
 * An empty value passes all checks, as `required` asks for one. What is no date or hour fails the check of its format
 * only, so that one mistake shows one message. The fields have a text for each error.
 */

export const dateFormatValidator = () =>
  check('dateInvalid', (text) => {
    const day = readDay(text);
    return !!day && writeDay(day) === text;
  });

/** The bound is "MM/DD/YYYY" or "YYYY-MM-DD" and passes itself. */
export const minDateValidator = (minDate: string) =>
  check('minDateInvalid', (text) => {
    const [day, first] = [readDay(text), readStandardDay(minDate)];
    return !day || (!!first && compareDays(day, first) >= 0);
  });

export const maxDateValidator = (maxDate: string) =>
  check('maxDateInvalid', (text) => {
    const [day, last] = [readDay(text), readStandardDay(maxDate)];
    return !day || (!!last && compareDays(day, last) <= 0);
  });

export const hourValidator = () => check('hourInvalid', (text) => readTime(text) !== undefined);

export const minHourValidator = (minHour: string) =>
  check('minHourInvalid', (text) => {
    const minutes = readTime(text);
    return minutes === undefined || minutes >= (readTime(minHour) ?? Infinity);
  });

/** Checks a group of the controls `date-start` and `date-end`. */
export const dateRangeValidator = (): ValidatorFn => (group: AbstractControl) => {
  const { 'date-start': start, 'date-end': end } = group.value;
  if (!start && !end) return null;
  if (!start || !end) return { dateVoid: true };
  const [first, last] = [readDay(start), readDay(end)];
  return start === end || (first && last && compareDays(last, first) > 0) ? null : { dateMinor: true };
};

/** A Spanish mobile, also behind "0034", or any number of another country; nine equal digits are a made-up one. */
export const mobileNumberPattern = /^((0034)?(?!(.)\3+$)[67]\d{8}|00(?!34)[1-9](?!(.)\4+$)\d{7}.*)$/;
const fixedNumberPattern = /^(0034)?(?!(.)\2+$)[89]\d{8}$/;
const bankAccountPattern = /^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/i;

export const emailValidator = () =>
  check('correctEmailPattern', (text) => /^[^\s@,;]+@([^\s@.,;]+\.)+[^\s@.,;]{2,}$/.test(text));

export const mobilePhoneValidator = (): ValidatorFn => (control) =>
  control.value && !mobileNumberPattern.test(control.value)
    ? { correctMobilePhonePattern: control.value }
    : null;

export const fixedPhoneValidator = () =>
  check('correctPhonePattern', (text) => fixedNumberPattern.test(text));

export const anyPhoneValidator = () =>
  check('correctBothPhonePattern', (text) => mobileNumberPattern.test(text) || fixedNumberPattern.test(text));

/** The first zero of a postal code is often left out. */
export const postalCodeValidator = () => check('numberInvalid', (text) => /^\d{4,5}$/.test(text));

/** A person's or company's tax number by its form; its control character is not checked. */
export const nifPattern = /^(\d{8}[A-Z]|[XYZ]\d{7}[A-Z]|[A-HJ-NP-SUVW]\d{7}[\dA-J])$/i;

/** An international account number, with or without blanks, whose check digits are right. */
export const bankAccountValidator = () =>
  check('accountNumberInvalid', (text) => {
    const account = text.replace(/\s/g, '');
    return bankAccountPattern.test(account) && remainder(account.slice(4) + account.slice(0, 4)) === 1;
  });

/** Divided by 97, as the check digits want it; a letter counts as two digits, A as 10. */
function remainder(account: string): number {
  return [...account].reduce((rest, sign) => Number(rest + String(parseInt(sign, 36))) % 97, 0);
}

function check(error: string, passes: (text: string) => boolean): ValidatorFn {
  return ({ value }: AbstractControl): ValidationErrors | null =>
    !value || passes(value) ? null : { [error]: true };
}
