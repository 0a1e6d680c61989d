import { Pipe, type PipeTransform } from '@angular/core';
import { readTime } from 'library/dates';

/** The hour in which a task begins: "09:00 - 10:00" for "05/03/2025 09:30". */
@Pipe({ name: 'hours' })
export class HoursPipe implements PipeTransform {
  transform(moment = ''): string {
    const minutes = readTime(moment.split(' ')[1]);
    if (minutes === undefined) return '';
    const hour = Math.floor(minutes / 60);
    return [hour, (hour + 1) % 24].map((start) => `${String(start).padStart(2, '0')}:00`).join(' - ');
  }
}
