import {
  ChangeDetectionStrategy,
  Component,
  computed,
  inject,
  input,
  linkedSignal,
  output,
  signal,
} from '@angular/core';
import { BoundControl } from '../bound-control';
import { CalendarComponent } from '../calendar/calendar.component';
import { calendarDate, dayText, readBound, readDay } from '../dates';
import { DropDownComponent } from '../drop-down/drop-down.component';

/** A date, typed or chosen in a month; the screen's control holds it as "DD/MM/YYYY". */
@Component({
  selector: 'app-date-picker',
  imports: [CalendarComponent, DropDownComponent],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './date-picker.component.html',
  styleUrls: ['../calendar/day.css', './date-picker.component.css'],
  host: { '[class]': 'datePickerClass()' },
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class DatePickerComponent {
  protected readonly bound = inject(BoundControl);

  /** January first. */
  readonly monthNames = input<readonly string[]>([]);
  /** Monday first. */
  readonly daysNames = input<readonly string[]>([]);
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
  protected readonly invalid = computed(() => this.bound.invalid() && this.bound.touched());

  protected readonly month = linkedSignal(() => readDay(this.text()) ?? new Date());
  protected readonly monthDate = computed(() => calendarDate(this.month()));
  protected readonly title = computed(
    () => `${this.monthNames()[this.month().getMonth()] ?? ''} ${this.month().getFullYear()} `,
  );

  protected updateCalendar(unit: 'month' | 'year', direction: 'left' | 'right'): void {
    const months = (unit === 'year' ? 12 : 1) * (direction === 'left' ? -1 : 1);
    this.month.update((month) => new Date(month.getFullYear(), month.getMonth() + months, 1));
  }

  protected changeDate(day: Date): void {
    this.panelState.set(false);
    this.currentValueChange(dayText(day));
  }

  protected currentValueChange(text: string): void {
    this.bound.write(text);
    this.changeValue.emit(text);
  }

  protected isSelectedMonth(day: Date): boolean {
    return day.getMonth() === this.month().getMonth();
  }

  protected isSelected(day: Date): boolean {
    return dayText(day) === this.text() && this.isSelectedMonth(day);
  }

  protected isToday(day: Date): boolean {
    return dayText(day) === dayText(new Date());
  }

  protected isMinDate(day: Date): boolean {
    const minDate = this.minDate();
    return !!minDate && day < readBound(minDate);
  }

  protected isMaxDate(day: Date): boolean {
    const maxDate = this.maxDate();
    return !!maxDate && day > readBound(maxDate);
  }
}
