import { Pipe, type PipeTransform } from '@angular/core';
import { type Day, writeDay } from 'library/dates';

/** Writes a day, as the calendar reads it unless told otherwise. */
@Pipe({ name: 'day' })
export class DayPipe implements PipeTransform {
  transform(day: Day, pattern = 'MM/DD/YYYY'): string {
    return writeDay(day, pattern);
  }
}
