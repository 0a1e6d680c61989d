import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { CalendarButtons, HeaderArrow, MonthGrid } from '../../core/calendar';
import {
  addDays,
  addMonths,
  compareDays,
  dayNames,
  daysOfMonth,
  isSameMonth,
  isWithin,
  readDay,
  today,
  writeDay,
  type Day,
} from '../../core/dates';
import { firstGiven } from '../../core/given';
import { Icon } from '../../core/icon';
import { DayButton, monthCells, type CalendarDayCell, type Choice } from '../day-cells';

/** Both as DD/MM/YYYY; an end that is not chosen yet is empty. */
export interface DateRangeValue {
  start: string;
  end: string;
}

const write = (day: Day | undefined): string => (day ? writeDay(day) : '');

/** A month in which a tap chooses a day, or two taps a range of days, and Confirm answers it. */
@Component({
  tag: 'tw-date',
  styleUrls: ['../../core/measured.css', '../../core/calendar.css', '../day-cells.css', 'tw-date.css'],
  shadow: true,
})
export class TwDate {
  /** The chosen day until the user chooses another, like all dates here as DD/MM/YYYY. */
  @Prop() setDateSelected = '';
  /** Chooses a range, from `startDate` to `endDate`. */
  @Prop() twoDate = false;
  @Prop({ mutable: true }) startDate = '';
  @Prop({ mutable: true }) endDate = '';
  @Prop() minDate = '';
  @Prop() maxDate = '';
  /** Days that can't be chosen. */
  @Prop() dateDisable: string[] = [];
  @Prop() isMondayFirst: boolean;
  @Prop({ mutable: true }) startYear = 1951;
  @Prop({ mutable: true }) endYear = 2050;
  @Prop() locale = 'en';
  @Prop() placeholderFormat = 'dd/mm/yyyy';
  /** Accepted and not used. */
  @Prop() format = '';
  @Prop() startLabel = 'Start date';
  @Prop() endLabel = 'End date';
  @Prop() confirmButton = 'Confirm';
  @Prop() cancelButton = 'Cancel';
  @Prop() hideCalendarButtons: boolean;
  @Prop() areDaysOfOtherMonthsSelectable: boolean;
  @Prop() automaticScrollToCurrentYear: boolean;

  /** A day of the month that the user has turned to; until then the properties tell the month. */
  @State() turnedTo?: Day;
  /** The day that the user has chosen. */
  @State() chosen?: Day;
  /** The next tap chooses the start of a range, otherwise its end. */
  @State() selectFrom = true;
  @State() isYearOpen = false;

  @Event() dateOutPut: EventEmitter<string | DateRangeValue>;
  @Event() selectedDate: EventEmitter<string | DateRangeValue>;
  @Event() selectedDisabledDate: EventEmitter<CalendarDayCell>;

  private title: HTMLElement;

  componentWillRender(): void {
    if ((this.startYear ?? 1951) < (this.endYear ?? 2050)) return;
    this.startYear = 1951;
    this.endYear = 2050;
  }

  private choice(): Choice {
    return this.twoDate
      ? { start: readDay(this.startDate), end: readDay(this.endDate) }
      : { start: this.chosen ?? readDay(this.setDateSelected) };
  }

  private shown(): Day {
    return this.turnedTo ?? this.choice().start ?? readDay(this.setDateSelected) ?? today();
  }

  private answer(): string | DateRangeValue {
    const { start, end } = this.choice();
    return this.twoDate ? { start: write(start), end: write(end) } : write(start);
  }

  private isDisabled(day: Day): boolean {
    return (this.dateDisable ?? []).includes(writeDay(day));
  }

  private limits(): { earliest?: Day | undefined; latest?: Day | undefined } {
    return { earliest: readDay(this.minDate), latest: readDay(this.maxDate) };
  }

  private isFree(day: Day): boolean {
    const { earliest, latest } = this.limits();
    return isWithin(day, earliest, latest) && !this.isDisabled(day);
  }

  /** The free day next to the wanted one, in the same month if two are as near. */
  private nearestFree(wanted: Day): Day | undefined {
    const { earliest = wanted, latest = wanted } = this.limits();
    const start =
      compareDays(wanted, earliest) < 0 ? earliest : compareDays(wanted, latest) > 0 ? latest : wanted;
    for (let distance = 0; distance <= (this.dateDisable ?? []).length; distance++) {
      const free = [addDays(start, distance), addDays(start, -distance)].filter((day) => this.isFree(day));
      if (free.length > 0) return free.find((day) => isSameMonth(day, start)) ?? free[0];
    }
    return undefined;
  }

  private days(): CalendarDayCell[] {
    const { earliest, latest } = this.limits();
    return monthCells(this.shown(), this.isMondayFirst, today(), this.choice()).map((cell) => {
      const isOfOtherMonth = cell.unselectable;
      const isDisabled = this.isDisabled(cell.item);
      const isOutOfRange = !isWithin(cell.item, earliest, latest);
      return {
        ...cell,
        unselectable: isOfOtherMonth || isDisabled || isOutOfRange,
        selectableFromOtherMonths: isOfOtherMonth && !!this.areDaysOfOtherMonthsSelectable && !isDisabled,
        isOutOfRange,
      };
    });
  }

  private static canBeChosen(cell: CalendarDayCell): boolean {
    return !cell.unselectable || (!!cell.selectableFromOtherMonths && !cell.isOutOfRange);
  }

  private dayClicked(cell: CalendarDayCell): void {
    if (!TwDate.canBeChosen(cell) || !this.isFree(cell.item)) {
      this.selectedDisabledDate.emit(cell);
      return;
    }
    this.turnedTo = cell.item;
    if (this.twoDate) {
      this.chooseEnd(cell.item);
    } else {
      this.chosen = cell.item;
      this.selectedDate.emit(this.answer());
    }
  }

  /** A day before the start becomes the start, whichever of the two is being chosen. */
  private chooseEnd(day: Day): void {
    const { start, end } = this.choice();
    if (this.selectFrom || (start && compareDays(day, start) < 0)) {
      if (!this.selectFrom || (end && compareDays(day, end) > 0)) this.endDate = '';
      this.startDate = writeDay(day);
      this.selectFrom = false;
    } else {
      this.endDate = writeDay(day);
      if (start) this.selectedDate.emit(this.answer());
    }
  }

  /** Whether a limit lies before or after the month that is shown, or in it. */
  private isAtLimit(months: number): boolean {
    const shown = this.shown();
    const { earliest, latest } = this.limits();
    return months < 0
      ? !!earliest && compareDays(earliest, { ...shown, day: 1 }) >= 0
      : !!latest && compareDays(latest, { ...shown, day: daysOfMonth(shown.year, shown.month) }) <= 0;
  }

  private turn(months: number): void {
    if (!this.isAtLimit(months)) this.turnedTo = addMonths(this.shown(), months);
  }

  private chooseYear(year: number): void {
    const shown = this.shown();
    const { earliest, latest } = this.limits();
    const first = earliest?.year === year ? earliest.month : 1;
    const last = latest?.year === year ? latest.month : 12;
    const chosen = this.choice().start;
    if (chosen && !this.twoDate) {
      this.chosen = this.nearestFree(addMonths(chosen, 12 * (year - chosen.year))) ?? chosen;
    }
    this.turnedTo = { day: 1, month: Math.max(first, Math.min(shown.month, last)), year };
    this.isYearOpen = false;
    this.title.focus();
  }

  private readonly scrollToYear = (list?: HTMLElement | null): void => {
    if (!list || !this.automaticScrollToCurrentYear) return;
    const year = readDay(this.setDateSelected)?.year ?? this.shown().year;
    const button = [...list.children].find(({ textContent }) => textContent === String(year));
    if (button instanceof HTMLElement) list.scrollTop = button.offsetTop;
  };

  private renderEnd(label: string, day: Day | undefined, isStart: boolean) {
    const isPicked = isStart === this.selectFrom;
    return (
      <button
        type="button"
        class={{ end: true, 'date-to-select': isPicked }}
        aria-pressed={String(isPicked)}
        onClick={() => (this.selectFrom = isStart)}
      >
        <span class="end-label">{label}</span>
        <span class={{ 'end-date': true, missing: !day }}>
          {firstGiven(write(day), this.placeholderFormat)}
        </span>
      </button>
    );
  }

  private renderArrow(icon: string, months: number) {
    return (
      <HeaderArrow
        icon={icon}
        label={writeDay(addMonths(this.shown(), months), 'MMMM YYYY', this.locale)}
        disabled={this.isAtLimit(months)}
        onClick={() => this.turn(months)}
      />
    );
  }

  private renderYears() {
    const shown = this.shown().year;
    const isPreset = !!readDay(this.setDateSelected);
    const first = this.startYear ?? 1951;
    const years = Array.from({ length: (this.endYear ?? 2050) - first + 1 }, (_, index) => first + index);
    return (
      <div class="years" ref={this.scrollToYear}>
        {years.map((year) => (
          <button
            type="button"
            class={{ year: true, selected: year === shown && isPreset, current: year === shown && !isPreset }}
            aria-pressed={String(year === shown)}
            onClick={() => this.chooseYear(year)}
          >
            {year}
          </button>
        ))}
      </div>
    );
  }

  render() {
    const shown = this.shown();
    const choice = this.choice();
    const letters = dayNames(this.locale, 'long', this.isMondayFirst).map((name) =>
      name.charAt(0).toUpperCase(),
    );
    return (
      <div class="card cal-margin">
        {this.twoDate && (
          <div class="ends">
            {this.renderEnd(this.startLabel, choice.start, true)}
            {this.renderEnd(this.endLabel, choice.end, false)}
          </div>
        )}
        <div class="calendar-month">
          {this.renderArrow('ios-arrow-back', -1)}
          <button
            type="button"
            class="header-calendar-title"
            ref={(title) => (this.title = title as HTMLElement)}
            aria-expanded={String(this.isYearOpen)}
            onClick={() => (this.isYearOpen = !this.isYearOpen)}
          >
            <span aria-live="polite">{writeDay(shown, 'MMM YYYY', this.locale)}</span>
            <Icon name={this.isYearOpen ? 'ios-arrow-up' : 'ios-arrow-down'} glyph size="1.6rem" />
          </button>
          {this.renderArrow('ios-arrow-forward', 1)}
        </div>
        <div class={{ body: true, 'years-open': this.isYearOpen, 'first-month': this.isAtLimit(-1) }}>
          <MonthGrid daysNames={letters}>
            {this.days().map((cell) => (
              <DayButton
                cell={cell}
                choice={choice}
                locale={this.locale}
                disabled={!TwDate.canBeChosen(cell)}
                onClick={() => this.dayClicked(cell)}
              />
            ))}
          </MonthGrid>
          {this.isYearOpen && this.renderYears()}
        </div>
        {!this.hideCalendarButtons && (
          <CalendarButtons
            cancelText={this.cancelButton}
            confirmText={this.confirmButton}
            cancelled={() => this.dateOutPut.emit('cancel')}
            confirmed={() => this.dateOutPut.emit(this.answer())}
          />
        )}
      </div>
    );
  }
}
