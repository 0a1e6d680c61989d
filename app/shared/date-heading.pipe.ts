import { inject, Pipe, type PipeTransform } from '@angular/core';
import { daysFromToday, readDay, writeDay } from 'library/dates';
import { TranslationService } from '../framework/translation.service';

/** Heads the tasks of a day "YYYY-MM-DD": "Hoy, 07 de Enero 2021". Not pure, as the same day is "Ayer" past midnight. */
@Pipe({ name: 'dateHeading', pure: false })
export class DateHeadingPipe implements PipeTransform {
  private readonly translationService = inject(TranslationService);

  transform(text: string): string {
    const day = readDay(text, 'YYYY-MM-DD');
    if (!day) return '';
    const named = (pattern: string) => writeDay(day, pattern).toLowerCase();
    const month = this.translationService.instant(`DATES.MONTHS.${named('MMMM')}`);
    const weekday = this.translationService.instant(`DATES.WEEKDAY.${named('dddd')}`);
    const firstWord = { 0: 'Hoy', [-1]: 'Ayer' }[daysFromToday(day)] ?? weekday;
    return `${firstWord}, ${writeDay(day, 'DD')} ${this.translationService.instant('DATES.OF')} ${month} ${day.year}`;
  }
}
