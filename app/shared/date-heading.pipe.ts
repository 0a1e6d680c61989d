import { inject, Pipe, type PipeTransform } from '@angular/core';
import { TranslationService } from '../framework/translation.service';
import { dayKey, monthName, readBound, weekdayName } from './dates';

/** Heads the tasks of a day "YYYY-MM-DD": "Hoy, 07 de Enero 2021". */
@Pipe({ name: 'dateHeading' })
export class DateHeadingPipe implements PipeTransform {
  private readonly translationService = inject(TranslationService);

  transform(day: string): string {
    const date = readBound(day);
    const [year, , dayOfMonth] = day.split('-');
    const month = this.translationService.instant(`DATES.MONTHS.${monthName(date)}`);
    return `${this.firstWord(day, date)}, ${dayOfMonth} ${this.translationService.instant('DATES.OF')} ${month} ${year}`;
  }

  private firstWord(day: string, date: Date): string {
    const now = new Date();
    if (day === dayKey(now)) return 'Hoy';
    now.setDate(now.getDate() - 1);
    if (day === dayKey(now)) return 'Ayer';
    return this.translationService.instant(`DATES.WEEKDAY.${weekdayName(date)}`);
  }
}
