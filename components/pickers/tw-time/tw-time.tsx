import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { CalendarButtons, HeaderArrow } from '../../core/calendar';
import {
  addDays,
  compareDays,
  halfHours,
  readDay,
  readTime,
  today,
  writeDay,
  writeMoment,
  type Day,
} from '../../core/dates';
import { onSize } from '../../core/size';

/** The chosen half hour, with its day as DD/MM/YYYY unless the day is hidden. */
export interface HourSelection {
  time: string;
  date?: string;
}

interface HourSlot {
  hour: string;
  checked: boolean;
  isSelectable: boolean;
}

/** The half hour that a time falls into, counted from midnight. */
function halfHourOf(time: string | undefined): number | undefined {
  const minutes = readTime(time);
  return minutes === undefined ? undefined : Math.floor(minutes / 30);
}

/** The half hours of a day, of which a tap chooses one and Confirm answers it. Arrows lead to the days around it. */
@Component({
  tag: 'tw-time',
  styleUrls: ['../../core/measured.css', '../../core/calendar.css', 'tw-time.css'],
  shadow: true,
})
export class TwTime {
  @Prop() setDateSelected = '';
  @Prop() setTimeSelected = '';
  /** The first and the last half hour; the list runs past midnight when the last is the earlier one. */
  @Prop() minHour: string;
  @Prop() maxHour: string;
  /** Each as HH:mm DD/MM/YYYY. */
  @Prop() hourDisabled: string[] = [];
  @Prop() isDateHidden: boolean;
  @Prop() hideCalendarButtons: boolean;
  @Prop() confirmButton = 'Confirm';
  @Prop() cancelButton = 'Cancel';
  @Prop() locale = 'en';
  /** Stands in for the time of the clock. */
  @Prop() setCustomCurrentTime: string;

  /** The day that the user has turned to; until then the property holds. */
  @State() selectedDate?: Day;
  /** What the user has chosen, empty for nothing; until then the property holds. */
  @State() confirmedHour?: string;

  @Event() hourOutput: EventEmitter<HourSelection | 'cancel'>;
  @Event() selectedHour: EventEmitter<HourSelection>;

  private body: HTMLElement;
  private lastTop?: number;

  /** Until the user chooses, the list stands at the half hour that matters. It may be drawn long before it is shown. */
  private readonly drawn = onSize(() => {
    const slot =
      this.body.querySelector<HTMLElement>('[aria-pressed=true]') ??
      this.body.querySelector<HTMLElement>('[aria-current=time]');
    if (!slot || this.confirmedHour !== undefined || this.lastTop === slot.offsetTop) return;
    this.lastTop = slot.offsetTop;
    this.body.scrollTop = slot.offsetTop - (this.body.clientHeight - slot.offsetHeight) / 2;
  });

  private shownDay(): Day {
    return this.selectedDate ?? readDay(this.setDateSelected) ?? today();
  }

  private hoursArray(): HourSlot[] {
    const day = this.shownDay();
    const disabled = (this.hourDisabled ?? []).map((entry) => {
      const [time, date] = entry.split(' ');
      const ownDay = readDay(date);
      return ownDay && compareDays(ownDay, day) === 0 ? readTime(time) : undefined;
    });
    const first = halfHourOf(this.minHour) ?? 0;
    const last = halfHourOf(this.maxHour) ?? 47;
    const end = last < first ? last + 48 : last;
    const chosen = this.confirmedHour ?? halfHours[halfHourOf(this.setTimeSelected) ?? -1];
    return [...halfHours, ...halfHours].slice(first, end + 1).map((hour) => {
      const isSelectable = !disabled.includes(readTime(hour));
      return { hour, isSelectable, checked: isSelectable && hour === chosen };
    });
  }

  private turn(days: number): void {
    // An hour that can't be chosen on the day that was shown doesn't come back on the next one.
    this.confirmedHour = this.chosenHour() ?? '';
    this.selectedDate = addDays(this.shownDay(), days);
  }

  private selection(time: string): HourSelection {
    return this.isDateHidden ? { time } : { time, date: writeDay(this.shownDay()) };
  }

  /** On the day that was drawn with it. */
  private choose(hour: string, day: Day): void {
    this.selectedDate = day;
    if (!this.hoursArray().some((slot) => slot.hour === hour && slot.isSelectable)) return;
    this.confirmedHour = hour;
    this.selectedHour.emit(this.selection(hour));
  }

  private chosenHour(): string | undefined {
    return this.hoursArray().find(({ checked }) => checked)?.hour;
  }

  private readonly confirm = (): void => {
    const chosen = this.chosenHour();
    if (chosen) this.hourOutput.emit(this.selection(chosen));
  };

  private renderArrow(icon: string, days: number) {
    const label = writeDay(addDays(this.shownDay(), days), 'D MMMM', this.locale);
    return <HeaderArrow icon={icon} label={label} onClick={() => this.turn(days)} />;
  }

  render() {
    const day = this.shownDay();
    const hours = this.hoursArray();
    const now = halfHourOf(this.setCustomCurrentTime) ?? halfHourOf(writeMoment(new Date(), 'HH:mm')) ?? -1;
    return (
      <div class="card cal-margin">
        {!this.isDateHidden && (
          <div class="calendar-month">
            {this.renderArrow('ios-arrow-back', -1)}
            <div class="header-calendar-title" aria-live="polite">
              {writeDay(day, 'DD MMM YYYY', this.locale).toUpperCase()}
            </div>
            {this.renderArrow('ios-arrow-forward', 1)}
          </div>
        )}
        <div
          class={{ hours: true, scrolled: hours.length > 24 }}
          ref={(body) => {
            this.body = body as HTMLElement;
            this.drawn(body);
          }}
        >
          {hours.map(({ hour, checked, isSelectable }) => (
            <button
              key={hour}
              type="button"
              class={{ hour: true, checked }}
              disabled={!isSelectable}
              aria-pressed={String(checked)}
              aria-current={hour === halfHours[now] ? 'time' : undefined}
              onClick={() => this.choose(hour, day)}
            >
              {hour}
            </button>
          ))}
        </div>
        {!this.hideCalendarButtons && (
          <CalendarButtons
            cancelText={this.cancelButton}
            confirmText={this.confirmButton}
            cancelled={() => this.hourOutput.emit('cancel')}
            confirmed={this.confirm}
            disabled={!this.chosenHour()}
          />
        )}
      </div>
    );
  }
}
