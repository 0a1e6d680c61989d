import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import {
  addMonths,
  compareDays,
  type Day,
  dayNames,
  daysFromToday,
  isSameMonth,
  monthNames,
  readDay,
  readStandardDay,
  today,
  writeDay,
} from 'library/dates';
import { TranslationService } from '../../framework/translation.service';
import { BoundControl } from '../bound-control';
import { CalendarComponent } from '../calendar/calendar.component';
import { DropDownComponent } from '../drop-down/drop-down.component';

/** A date, typed or chosen in a month; the screen's control holds it as "DD/MM/YYYY". */
@Component({
  selector: 'app-date-picker',
  imports: [CalendarComponent, DropDownComponent],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './date-picker.component.html',
  styleUrls: ['../calendar/day.css', './date-picker.component.css'],
  host: { '[class]': 'datePickerClass()' },
})
export class DatePickerComponent {
  private readonly translationService = inject(TranslationService);
  protected readonly bound = inject(BoundControl);

  /** January first. */
  readonly monthNames = input(this.named('MONTHS', monthNames('en')));
  /** How many letters of a month's name the title shows; all unless told otherwise. */
  readonly monthLetters = input<number>();
  /** Monday first. */
  readonly daysNames = input(this.named('ABRWEEKDAY', dayNames('en', 'long', true)));
  readonly label = input<string>();
  readonly placeholder = input('');
  readonly type = input('text');
  /** "MM/DD/YYYY" or "YYYY-MM-DD", like `maxDate`. */
  readonly minDate = input<string>();
  readonly maxDate = input<string>();
  readonly datePickerClass = input('');

  readonly changeValue = output<string>();

  protected readonly panelState = signal(false);
  protected readonly text = computed(() => this.bound.value() ?? '');
  /** What is typed stands there as it is until the user goes elsewhere. */
  protected readonly boxText = linkedSignal(() => this.text());
  protected readonly invalid = computed(() => this.bound.invalid() && this.bound.touched());

  protected readonly month = linkedSignal(() => readDay(this.text()) ?? today());
  protected readonly monthDate = computed(() => writeDay(this.month(), 'MM/DD/YYYY'));
  protected readonly title = computed(() => {
    const { month, year } = this.month();
    return `${(this.monthNames()[month - 1] ?? '').slice(0, this.monthLetters())} ${year} `;
  });

  private named(group: string, names: readonly string[]): readonly string[] {
    return names.map((name) => this.translationService.instant(`DATES.${group}.${name.toLowerCase()}`));
  }

  protected updateCalendar(unit: 'month' | 'year', direction: 'left' | 'right'): void {
    const months = (unit === 'year' ? 12 : 1) * (direction === 'left' ? -1 : 1);
    this.month.update((month) => addMonths(month, months));
  }

  protected changeDate(day: Day): void {
    this.panelState.set(false);
    this.currentValueChange(writeDay(day));
  }

  /** The control has the day at once, however soon the form is sent. */
  protected edit(text: string): void {
    // A year of four digits begins so, too.
    const mayGoOn = /\/(19|20)$/.test(text);
    this.currentValueChange(mayGoOn ? text : this.inFull(text));
    this.boxText.set(text);
  }

  protected writeOut(): void {
    const text = this.inFull(this.text());
    if (text !== this.text()) this.currentValueChange(text);
    this.boxText.set(text);
  }

  /** The day that a text names as "DD/MM/YYYY"; any other text as it is. */
  private inFull(text: string): string {
    // Two digits are a year to come where days before a first one can't be chosen, else one that has begun.
    const latest = this.minDate() ? 2099 : today().year;
    const year = (digits: string) => latest - ((latest - Number(digits)) % 100);
    const day = readDay(text.replace(/\/(\d\d)$/, (_, digits: string) => `/${year(digits)}`));
    return day ? writeDay(day) : text;
  }

  protected currentValueChange(text: string): void {
    this.bound.write(text);
    this.changeValue.emit(text);
  }

  protected isSelectedMonth(day: Day): boolean {
    return isSameMonth(day, this.month());
  }

  protected isSelected(day: Day): boolean {
    return writeDay(day) === this.text() && this.isSelectedMonth(day);
  }

  protected isToday(day: Day): boolean {
    return daysFromToday(day) === 0;
  }

  protected isMinDate(day: Day): boolean {
    const first = readStandardDay(this.minDate());
    return !!first && compareDays(day, first) < 0;
  }

  protected isMaxDate(day: Day): boolean {
    const last = readStandardDay(this.maxDate());
    return !!last && compareDays(day, last) > 0;
  }
}
