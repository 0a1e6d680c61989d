import type { AbstractControl, ValidationErrors, ValidatorFn } from '@angular/forms';
import { dayText, readBound, readDay, readMinutes } from './dates';

/*
 * An empty value passes all checks, as `required` asks for one. What is no date or hour fails the check of its format
 * only, so that one mistake shows one message.
 */

export const dateFormatValidator = () =>
  check('dateInvalid', (text) => {
    const day = readDay(text);
    return day !== null && dayText(day) === text;
  });

/** The bound is "MM/DD/YYYY" or "YYYY-MM-DD" and passes itself. */
export const minDateValidator = (minDate: string) =>
  check('minDateInvalid', (text) => {
    const day = readDay(text);
    return !day || day >= readBound(minDate);
  });

export const maxDateValidator = (maxDate: string) =>
  check('maxDateInvalid', (text) => {
    const day = readDay(text);
    return !day || day <= readBound(maxDate);
  });

export const hourValidator = () => check('hourInvalid', (text) => readMinutes(text) !== null);

export const minHourValidator = (minHour: string) =>
  check('minHourInvalid', (text) => {
    const minutes = readMinutes(text);
    return minutes === null || minutes >= (readMinutes(minHour) ?? Infinity);
  });

/** Checks a group of the controls `date-start` and `date-end`. */
export const dateRangeValidator = (): ValidatorFn => (group: AbstractControl) => {
  const { 'date-start': start, 'date-end': end } = group.value;
  if (!start && !end) return null;
  if (!start || !end) return { dateVoid: true };
  const [first, last] = [readDay(start), readDay(end)];
  return start === end || (first && last && last > first) ? null : { dateMinor: true };
};

function check(error: string, passes: (text: string) => boolean): ValidatorFn {
  return ({ value }: AbstractControl): ValidationErrors | null =>
    !value || passes(value) ? null : { [error]: true };
}
