import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { bringIntoView, calendar, HeaderArrow } from '../../core/calendar';
import { addDays, compareDays, halfHours, readDay, readTime, today, type Day } from '../../core/dates';

/** A half hour that was picked, with its day as the only entry of `date`. */
export interface HourSelection {
  hour: string;
  date: [Day];
}

export interface HourSlot {
  hour: string;
  minute: string;
  /** It can't be picked. */
  status: boolean;
}

export interface HourCalendarDayChange extends Day {
  minCheck: HourSlot[];
}

/** The minutes after midnight of the first five characters: one that is still being typed is no time yet. */
const timeAhead = (text: string | undefined): number | undefined =>
  /^\d\d:\d\d/.test(text ?? '') ? readTime(text?.slice(0, 5)) : undefined;

/** The half hour that a time, in minutes after midnight, falls into. */
const slotOf = (time: number | undefined): number | undefined =>
  time === undefined ? undefined : Math.floor(time / 30);

/** The half hours of one day, of which a tap picks one. Arrows lead to the day before and after. */
@Component({
  tag: 'tw-calendar-type-hour',
  styleUrls: ['../../core/measured.css', '../../core/calendar.css', 'tw-calendar-type-hour.css'],
  shadow: true,
})
export class TwCalendarTypeHour extends Mixin(calendar) {
  /** Times that can't be picked. Like both limits they hold on every day as hh:mm, on one as hh:mm dd/mm/yyyy. */
  @Prop() hourDisabled: string[];
  @Prop() minHour: string;
  @Prop() maxHour: string;
  @Prop() setTimeSelected = '';
  @Prop() isDateHidden: boolean;
  /** These two together stand in for the time of the clock. */
  @Prop() setCustomCurrentHour: number | null = null;
  @Prop() setCustomCurrentMinute: number | null = null;

  @State() indexHourSelected?: number;

  @Event() hourOutPut: EventEmitter<HourSelection>;
  @Event() dateOutPut: EventEmitter<HourCalendarDayChange>;

  private shown: Day;
  private nowSlot: number;
  private slotBox: HTMLElement;

  componentWillLoad(): void {
    const now = new Date();
    const [hour, minute] =
      this.setCustomCurrentHour && this.setCustomCurrentMinute
        ? [this.setCustomCurrentHour, this.setCustomCurrentMinute]
        : [now.getHours(), now.getMinutes()];
    this.nowSlot = Math.floor(hour * 2 + minute / 30);
    this.selectTime();
    this.show(readDay(this.setDateSelected) ?? today());
  }

  @Watch('setTimeSelected')
  selectTime(): void {
    this.indexHourSelected = slotOf(timeAhead(this.setTimeSelected));
  }

  componentDidRender(): void {
    const slot = this.slotBox.children[this.indexHourSelected ?? -1] as HTMLElement | undefined;
    if (slot) bringIntoView(this.slotBox, slot);
  }

  private show(day: Day): void {
    this.shown = day;
    this.currentDate = day.day;
    this.nameMonth(day);
    this.indexHourSelected ??= this.nowSlot;
  }

  private turn(days: number): void {
    this.show(addDays(this.shown, days));
    this.dateOutPut.emit({ minCheck: this.slots(), ...this.shown });
  }

  /** The time of an entry in minutes, unless it names another day than the one shown. */
  private readonly timeOf = (entry: string | undefined): number | undefined => {
    const isDated = entry?.length === 'hh:mm dd/mm/yyyy'.length;
    const day = isDated ? readDay(entry.slice(6)) : this.shown;
    return day && compareDays(day, this.shown) === 0 ? timeAhead(entry) : undefined;
  };

  private slots(): HourSlot[] {
    const disabled = (this.hourDisabled ?? []).map(this.timeOf);
    const earliest = this.timeOf(this.minHour) ?? 0;
    const latest = this.timeOf(this.maxHour) ?? Infinity;
    return halfHours.map((text, index) => {
      const time = index * 30;
      const status = time < earliest || time > latest || disabled.includes(time);
      return { hour: text.slice(0, 2), minute: text.slice(3), status };
    });
  }

  /** On the day that was drawn with it. */
  private pick(slot: number, day: Day): void {
    this.show(day);
    if (this.slots()[slot]?.status) return;
    this.indexHourSelected = slot;
    this.hourOutPut.emit({ hour: halfHours[slot] ?? '', date: [day] });
  }

  private renderSlot({ hour, minute, status: isDisabled }: HourSlot, index: number) {
    const day = this.shown;
    const isNow = index === this.nowSlot;
    const isSelected = index === this.indexHourSelected;
    const isMarked = isNow || isSelected;
    const text = `${hour}:${minute}`;
    return (
      <div class="col-timer" id={text}>
        <button
          type="button"
          class={{
            'adjust-div': true,
            'div-checked': isNow && isSelected && !isDisabled,
            'div-checked-now': !isNow && isSelected && !isDisabled,
            'div-checked-disabled': isMarked && isDisabled,
            'div-checked-disabled-buzz': isNow && !isSelected && !isDisabled,
          }}
          disabled={isDisabled}
          aria-pressed={String(isSelected)}
          aria-current={isNow ? 'time' : undefined}
          onClick={() => this.pick(index, day)}
        >
          <span
            class={{
              otherDate: true,
              checked: isDisabled ? isNow : isSelected,
              unchecked: isNow && !isSelected && !isDisabled,
              'disabled-hour': isDisabled && !isNow,
              'selected-disabled': isDisabled && isMarked,
            }}
          >
            {text}
          </span>
        </button>
      </div>
    );
  }

  private renderArrow(icon: string, days: number, classes: string) {
    const { day, month } = addDays(this.shown, days);
    return (
      <HeaderArrow
        icon={icon}
        class={classes}
        label={`${day} ${this.monthName(month)}`}
        onClick={() => this.turn(days)}
      />
    );
  }

  render() {
    return (
      <div class="card cal-margin">
        {!this.isDateHidden && (
          <div class="calendar-header">
            <div class="calendar-month">
              {this.renderArrow('ios-arrow-back', -1, 'arrow-left-column')}
              <div class="header-calendar-title" aria-live="polite">
                {this.currentDate} {this.monthView} {this.currentYear}
              </div>
              {this.renderArrow('ios-arrow-forward', 1, 'arrow-right-column')}
            </div>
          </div>
        )}
        <div class="calendar-body">
          <div class={{ grid: true, 'grid-date-hidden': this.isDateHidden }}>
            <div
              class="calendar-hour"
              id="container-scroll"
              ref={(box) => (this.slotBox = box as HTMLElement)}
            >
              {this.slots().map((slot, index) => this.renderSlot(slot, index))}
            </div>
          </div>
        </div>
      </div>
    );
  }
}
