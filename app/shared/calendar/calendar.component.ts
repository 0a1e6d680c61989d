import { NgTemplateOutlet } from '@angular/common';
import {
  ChangeDetectionStrategy,
  Component,
  computed,
  input,
  linkedSignal,
  output,
  type TemplateRef,
} from '@angular/core';
import { calendarDate, dayKey, readBound } from '../dates';
import { monthGrid, weekGrid, type CalendarDay } from './month-grid';

/** A month or a week, a cell a day. The cells are the screen's template or show days to choose on weekdays. */
@Component({
  selector: 'app-calendar',
  imports: [NgTemplateOutlet],
  templateUrl: './calendar.component.html',
  styleUrls: ['./calendar.component.css', './day.css'],
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CalendarComponent {
  /** "month" or "week"; any other value keeps what shows. */
  readonly viewType = input('month');
  /** "MM/DD/YYYY", like `weekDate`: a day of the month, or the week, to show. */
  readonly monthDate = input(calendarDate(new Date()));
  readonly weekDate = input(calendarDate(new Date()));
  readonly showAllDays = input(true);
  /** "YYYY-MM-DD" */
  readonly daysSelected = input<readonly string[]>([]);
  /** Locks the days up to the coming Sunday. */
  readonly onlyFutureDays = input(false);
  /** The heads of the columns, Monday first. */
  readonly weekdays = input<readonly string[]>();
  readonly templateRef = input<TemplateRef<CalendarDay>>();
  readonly calendarClass = input('');

  /** "YYYY-MM-DD" */
  readonly changeDate = output<string>();

  protected readonly calendarArray = linkedSignal<CalendarDay[][], CalendarDay[][]>({
    source: () => {
      if (this.viewType() === 'month') return monthGrid(readBound(this.monthDate()), this.showAllDays());
      if (this.viewType() === 'week') return weekGrid(readBound(this.weekDate()), this.showAllDays());
      return [];
    },
    computation: (grid, before) => (grid.length > 0 ? grid : (before?.value ?? [])),
  });
  private readonly month = computed(() => readBound(this.monthDate()).getMonth());

  protected isSelectedMonth(day: Date): boolean {
    return day.getMonth() === this.month();
  }

  protected isHoliday(day: Date): boolean {
    return [0, 6].includes(day.getDay()) && this.isSelectedMonth(day);
  }

  protected isSelected(day: Date): boolean {
    return this.daysSelected().includes(dayKey(day)) && this.isSelectedMonth(day);
  }

  protected isLockedDay(day: Date): boolean {
    if (!this.onlyFutureDays()) return false;
    const comingSunday = new Date();
    comingSunday.setDate(comingSunday.getDate() + 7 - comingSunday.getDay());
    return day <= comingSunday;
  }

  protected datePressed(day: Date): void {
    this.changeDate.emit(dayKey(day));
  }
}
