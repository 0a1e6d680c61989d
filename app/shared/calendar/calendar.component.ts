import { NgTemplateOutlet } from '@angular/common';
import { Component, computed, input, linkedSignal, output, type TemplateRef } from '@angular/core';
import {
  addDays,
  compareDays,
  type Day,
  isSameMonth,
  readStandardDay,
  today,
  weekday,
  writeDay,
} from 'library/dates';
import { type CalendarDay, dayWeek, monthWeeks } from './month-grid';

/** A month or a week, a cell a day. The cells are the screen's template or show days to choose on weekdays. */
@Component({
  selector: 'app-calendar',
  imports: [NgTemplateOutlet],
  templateUrl: './calendar.component.html',
  styleUrls: ['./calendar.component.css', './day.css'],
})
export class CalendarComponent {
  /** "month" or "week"; any other value keeps what shows. */
  readonly viewType = input('month');
  /** "MM/DD/YYYY", like `weekDate`: a day of the month, or the week, to show. */
  readonly monthDate = input(writeDay(today(), 'MM/DD/YYYY'));
  readonly weekDate = input(writeDay(today(), 'MM/DD/YYYY'));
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
      if (this.viewType() === 'month') return monthWeeks(this.month(), this.showAllDays());
      if (this.viewType() === 'week') return dayWeek(readOrToday(this.weekDate()), this.showAllDays());
      return [];
    },
    computation: (grid, before) => (grid.length > 0 ? grid : (before?.value ?? [])),
  });
  private readonly month = computed(() => readOrToday(this.monthDate()));

  protected isSelectedMonth(day: Day): boolean {
    return isSameMonth(day, this.month());
  }

  protected isHoliday(day: Day): boolean {
    return weekday(day, true) > 4 && this.isSelectedMonth(day);
  }

  protected isSelected(day: Day): boolean {
    return this.daysSelected().includes(writeDay(day, 'YYYY-MM-DD')) && this.isSelectedMonth(day);
  }

  protected isLockedDay(day: Day): boolean {
    if (!this.onlyFutureDays()) return false;
    const comingSunday = addDays(today(), 7 - weekday(today()));
    return compareDays(day, comingSunday) <= 0;
  }

  protected datePressed(day: Day): void {
    this.changeDate.emit(writeDay(day, 'YYYY-MM-DD'));
  }
}

function readOrToday(text: string): Day {
  return readStandardDay(text) ?? today();
}
