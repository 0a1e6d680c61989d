import { inject, Pipe, type PipeTransform } from '@angular/core';
import { readStandardDay, writeDay } from 'library/dates';
import { TranslationService } from '../../framework/translation.service';

/** The two digits of a date's day. */
@Pipe({ name: 'dayOfMonth' })
export class DayOfMonthPipe implements PipeTransform {
  transform(date: string | null): string {
    const day = readStandardDay(date);
    return day ? writeDay(day, 'DD') : '';
  }
}

/** "Ene" to "Dic". */
@Pipe({ name: 'monthAbbreviation' })
export class MonthAbbreviationPipe implements PipeTransform {
  private readonly translationService = inject(TranslationService);

  transform(date: string | null): string {
    const day = readStandardDay(date);
    if (!day) return '';
    return this.translationService.instant(`DATES.MONTHS.${writeDay(day, 'MMMM').toLowerCase()}`).slice(0, 3);
  }
}
