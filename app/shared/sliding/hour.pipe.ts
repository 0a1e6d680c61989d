import { Pipe, type PipeTransform } from '@angular/core';

/** The time of "DD/MM/YYYY HH:mm". */
@Pipe({ name: 'hour' })
export class HourPipe implements PipeTransform {
  transform(dateLabel: string): string {
    return dateLabel.split(' ')[1] ?? '';
  }
}
