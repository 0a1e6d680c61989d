import type { AbstractControl, ValidationErrors, ValidatorFn } from '@angular/forms';
import { compareDays, readDay, readStandardDay, readTime, writeDay } from 'library/dates';

/*
 * An empty value passes all checks, as `required` asks for one. What is no date or hour fails the check of its format
 * only, so that one mistake shows one message.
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

function check(error: string, passes: (text: string) => boolean): ValidatorFn {
  return ({ value }: AbstractControl): ValidationErrors | null =>
    !value || passes(value) ? null : { [error]: true };
}
