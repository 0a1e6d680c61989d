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
  styleUrls: ['../../core/measured.css', '../../core/calendar.css', 'tw-calendar-type.css'],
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
  /** What the user has picked in it. */
  private picked?: Day | undefined;
  private grid?: HTMLElement;

  componentWillLoad(): void {
    this.show(this.selectedDay());
  }

  componentWillRender(): void {
    const { shown, isMondayFirst } = this;
    // A month of few weeks gets one more, so that the calendar keeps about the same height.
    const weeks = Math.min(weeksOfMonth(shown, isMondayFirst) + 1, 6);
    const days = monthGrid(shown, isMondayFirst, weeks);
    const isShown = (day: Day) => isSameMonth(day, shown);
    const ifShown = (day: Day) => (isShown(day) ? day.day : noDay);
    const own = days.filter(isShown).map((day) => ({ day: day.day, disabled: this.isDisabled(day) }));
    const first = days.findIndex(isShown);
    const numbers = days.map(({ day }) => day);
    this.daysInLastMonth = numbers.slice(0, first);
    this.daysInThisMonth = own;
    this.daysInNextMonth = numbers.slice(first + own.length);
    this.currentDay = ifShown(this.today());
    this.currentDate = ifShown(this.picked ?? this.selectedDay());
  }

  /** Only once: later the page would move away under the finger that turns the months. */
  componentDidLoad(): void {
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
    this.shown = shown;
    this.picked = undefined;
    this.nameMonth(shown);
  }

  private isDisabled(day: Day): boolean {
    const isInside = isWithin(day, readDay(this.minDate), readDay(this.maxDate));
    return !isInside || (this.dateDisable ?? []).includes(writeDay(day));
  }

  /** A tap counts for the day that was drawn under it, also when another month is about to be. */
  private pick(day: Day): void {
    if (!isSameMonth(day, this.shown)) this.show(day);
    if (this.isDisabled(day)) {
      this.selectedDisabledDate.emit(writeDay(day));
    } else {
      this.picked = day;
      this.currentDate = day.day;
      this.dateOutPut.emit(writeDay(day));
    }
  }

  /** Names what a tap leads to for those who don't see the calendar. */
  private nameOf({ month, year }: Day): string {
    return `${this.monthName(month)} ${year}`;
  }

  private renderArrow(icon: string, months: number) {
    return (
      <HeaderArrow
        icon={icon}
        label={this.nameOf(addMonths(this.shown, months))}
        onClick={() => this.show(addMonths(this.shown, months))}
      />
    );
  }

  private renderNeighbours(days: number[], months: number, classes: string) {
    const month = addMonths(this.shown, months);
    return days.map((day) => (
      <button
        type="button"
        class={classes}
        aria-label={`${day} ${this.nameOf(month)}`}
        onClick={() => this.show(month)}
      >
        {day}
      </button>
    ));
  }

  private renderDay({ day, disabled }: DayCell) {
    const item = { ...this.shown, day };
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
        onClick={() => this.pick(item)}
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
            {this.renderArrow('tw-i-double-arrow-backward', -12)}
            {this.renderArrow('ios-arrow-back', -1)}
            <div class="header-calendar-title" aria-live="polite">
              {this.monthView} {this.currentYear}
            </div>
            {this.renderArrow('ios-arrow-forward', 1)}
            {this.renderArrow('tw-i-double-arrow-forward', 12)}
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
