import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { calendar, centreOnAndroid, HeaderArrow, MonthGrid, type DayCell } from '../../core/calendar';
import {
  addMonths,
  dayNames,
  isSameMonth,
  isWithin,
  monthGrid,
  readDay,
  today,
  weeksOfMonth,
  writeDay,
  type Day,
} from '../../core/dates';
import { pageLanguage } from '../../core/platform';

/** Marks no day: no month has so many. */
const noDay = 999;

/** One month, in which a tap picks a day. It marks today and the selected day and greys what can't be picked. */
@Component({
  tag: 'tw-calendar-type',
  styleUrls: ['../../core/calendar.css', 'tw-calendar-type.css'],
  shadow: true,
})
export class TwCalendarType extends Mixin(calendar) {
  /** Days that can't be picked, like all dates here as dd/mm/yyyy. */
  @Prop() dateDisable: string[] = [];
  @Prop() minDate = '';
  @Prop() maxDate = '';
  @Prop() isMondayFirst: boolean;
  @Prop() daysNames: string[];
  /** These three together stand in for today. */
  @Prop() setCustomCurrentDay: number | null = null;
  @Prop() setCustomCurrentMonth: number | null = null;
  @Prop() setCustomCurrentYear: number | null = null;

  @Event() dateOutPut: EventEmitter<string>;
  @Event() selectedDisabledDate: EventEmitter<string>;

  /** A day of the month that is shown. */
  private shown: Day;
  private grid?: HTMLElement;

  componentWillLoad(): void {
    this.show(this.selectedDay());
  }

  componentDidRender(): void {
    if (this.grid) centreOnAndroid(this.grid);
  }

  private today(): Day {
    const { setCustomCurrentDay: day, setCustomCurrentMonth: month, setCustomCurrentYear: year } = this;
    return day && month && year ? { day, month, year } : today();
  }

  private selectedDay(): Day {
    return readDay(this.setDateSelected) ?? this.today();
  }

  private show(shown: Day): void {
    // A month of few weeks gets one more, so that the calendar keeps about the same height.
    const weeks = Math.min(weeksOfMonth(shown, this.isMondayFirst) + 1, 6);
    const days = monthGrid(shown, this.isMondayFirst, weeks);
    const isShown = (day: Day) => isSameMonth(day, shown);
    const ifShown = (day: Day) => (isShown(day) ? day.day : noDay);
    const own = days.filter(isShown).map((day) => ({ day: day.day, disabled: this.isDisabled(day) }));
    const first = days.findIndex(isShown);
    const numbers = days.map(({ day }) => day);
    this.shown = shown;
    this.daysInLastMonth = numbers.slice(0, first);
    this.daysInThisMonth = own;
    this.daysInNextMonth = numbers.slice(first + own.length);
    this.currentDay = ifShown(this.today());
    this.currentDate = ifShown(this.selectedDay());
    this.nameMonth(shown);
  }

  private isDisabled(day: Day): boolean {
    const isInside = isWithin(day, readDay(this.minDate), readDay(this.maxDate));
    return !isInside || (this.dateDisable ?? []).includes(writeDay(day));
  }

  private pick({ day, disabled }: DayCell): void {
    const text = writeDay({ ...this.shown, day });
    if (disabled) {
      this.selectedDisabledDate.emit(text);
    } else {
      this.currentDate = day;
      this.dateOutPut.emit(text);
    }
  }

  /** Where a step of so many months leads, and its name for those who don't see the calendar. */
  private step(months: number): { label: string; onClick: () => void } {
    const target = addMonths(this.shown, months);
    return {
      label: `${this.monthName(target.month)} ${target.year}`,
      onClick: () => this.show(target),
    };
  }

  private renderNeighbours(days: number[], months: number, classes: string) {
    const { label, onClick } = this.step(months);
    return days.map((day) => (
      <button type="button" class={classes} aria-label={`${day} ${label}`} onClick={onClick}>
        {day}
      </button>
    ));
  }

  private renderDay(cell: DayCell) {
    const { day, disabled } = cell;
    const isSelected = day === this.currentDate;
    const isOnlyToday = day === this.currentDay && !isSelected;
    const isMarked = isSelected || isOnlyToday;
    return (
      <button
        type="button"
        class="adjust-col"
        aria-pressed={String(isSelected)}
        aria-current={day === this.currentDay ? 'date' : undefined}
        aria-disabled={String(disabled)}
        onClick={() => this.pick(cell)}
      >
        <span
          class={{
            circle: true,
            'border-day-select': isMarked && !disabled,
            'border-current-day': isOnlyToday || (isSelected && disabled),
            'day-inactive': disabled && !isMarked,
          }}
        >
          <span class={{ currentDate: isMarked, currentDay: isOnlyToday && !disabled, otherDate: !isMarked }}>
            {day}
          </span>
        </span>
      </button>
    );
  }

  render() {
    return (
      <div class="card cal-margin">
        <div class="calendar-header">
          <div class="calendar-month">
            <HeaderArrow icon="tw-i-double-arrow-backward" {...this.step(-12)} />
            <HeaderArrow icon="ios-arrow-back" {...this.step(-1)} />
            <div class="header-calendar-title" aria-live="polite">
              {this.monthView} {this.currentYear}
            </div>
            <HeaderArrow icon="ios-arrow-forward" {...this.step(1)} />
            <HeaderArrow icon="tw-i-double-arrow-forward" {...this.step(12)} />
          </div>
        </div>
        <MonthGrid
          daysNames={this.daysNames ?? dayNames(pageLanguage(), 'narrow', this.isMondayFirst)}
          hold={(grid) => (this.grid = grid)}
        >
          {this.renderNeighbours(this.daysInLastMonth, -1, 'last-month')}
          {this.daysInThisMonth.map((cell) => this.renderDay(cell))}
          {this.renderNeighbours(this.daysInNextMonth, 1, 'next-month')}
        </MonthGrid>
      </div>
    );
  }
}
