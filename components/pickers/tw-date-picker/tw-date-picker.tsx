import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { MonthGrid } from '../../core/calendar';
import {
  addDays,
  addMonths,
  dayNames,
  daysOfMonth,
  isSameMonth,
  readDay,
  readStandardDay,
  today,
  weekOf,
  writeDay,
  type Day,
} from '../../core/dates';
import { swipe } from '../../core/gestures';
import { IconButton } from '../../core/icon';
import { opened, outside } from '../../core/outside';
import type { RadioButtonItem } from '../../forms/tw-radio-buttons-list/tw-radio-buttons-list';
import { DayButton, dayCell, monthCells, type Choice } from '../day-cells';

/** Both as DD/MM/YYYY; one day alone has no end. */
export interface ChosenDates {
  startDate: string;
  endDate: string;
}

/** What a tap chooses: the day, its week or its month. */
const [daily, weekly, monthly] = [1, 2, 3];
const icons: Record<number, string> = { [daily]: 'daily', [weekly]: 'weekly', [monthly]: 'monthly' };

/**
 * A week in which a tap chooses a day, its week or its month. Its handle draws out the whole month, and a swipe leads to
 * the next week or month.
 */
@Component({
  tag: 'tw-date-picker',
  styleUrls: ['../../core/calendar.css', '../day-cells.css', 'tw-date-picker.css'],
  shadow: true,
})
export class TwDatePicker extends Mixin(outside) {
  /** The icon opens a list of the three views; otherwise it changes between day and week. */
  @Prop() moreOptionCalendar: boolean;
  @Prop() locale = 'en';
  @Prop() isMondayFirst: boolean;
  @Prop() dailyText = 'Daily';
  @Prop() weeklyText = 'Weekly';
  @Prop() monthlyText = 'Monthly';
  /** A day to choose without reporting it, as DD/MM/YYYY. */
  @Prop() preSelectedDate: string;
  /** 1 chooses days, 2 weeks and 3 months, until the user changes it. */
  @Prop() preSelectedViewType = daily;
  /** The whole month is drawn over what lies below, which keeps its place. */
  @Prop() isFixedHeight = true;
  /** Stands in for today, as a standard date. */
  @Prop() setCustomTodayDate: string;

  @State() pickedView?: number;
  @State() selectedDay?: Day;
  /** A day of the month that is shown, and one of the week; today's until something leads elsewhere. */
  @State() month?: Day;
  @State() week?: Day;
  /** The whole month is shown. */
  @State() multipleLines = false;
  /** The list of views is open. */
  @State() changeSelection = false;

  @Event() selectedDateEvent: EventEmitter<ChosenDates>;

  private header: HTMLElement;
  private readonly holdViews = opened(() => (this.changeSelection = false));

  private readonly turning = { left: () => this.turn(1), right: () => this.turn(-1) };
  private readonly swipes = swipe(this.turning);
  private readonly handleSwipes = swipe({
    ...this.turning,
    up: () => this.expand(false),
    down: () => this.expand(true),
  });

  componentWillLoad(): void {
    this.preSelectedDateHandler();
  }

  @Watch('preSelectedDate')
  preSelectedDateHandler(): void {
    const day = readDay(this.preSelectedDate);
    if (day) this.selectedDay = this.month = this.week = day;
  }

  override inside(): Element {
    return this.header;
  }

  override tappedOutside(): void {
    this.changeSelection = false;
  }

  private today(): Day {
    return readStandardDay(this.setCustomTodayDate) ?? today();
  }

  private viewType(): number {
    const view = this.pickedView ?? this.preSelectedViewType;
    return view in icons ? view : daily;
  }

  private shownMonth(): Day {
    return this.month ?? this.today();
  }

  private shownWeek(): Day[] {
    return weekOf(this.week ?? this.today(), this.isMondayFirst);
  }

  private choice(): Choice {
    const day = this.selectedDay;
    if (!day || this.viewType() === daily) return { start: day };
    if (this.viewType() === monthly) {
      return { start: { ...day, day: 1 }, end: { ...day, day: daysOfMonth(day.year, day.month) } };
    }
    const week = weekOf(day, this.isMondayFirst);
    return { start: week[0], end: week[6] };
  }

  private choose(day: Day): void {
    this.selectedDay = day;
    if (this.viewType() === daily) this.month = day;
    if (this.viewType() !== monthly) this.week = day;
    this.nameWeek();
    const { start, end } = this.choice();
    this.selectedDateEvent.emit({
      startDate: start ? writeDay(start) : '',
      endDate: end ? writeDay(end) : '',
    });
  }

  /** The heading never names a month that the week below it has no day of. */
  private nameWeek(): void {
    const isNamed = this.shownWeek().some((day) => isSameMonth(day, this.shownMonth()));
    if (!isNamed && !this.multipleLines) this.month = this.week;
  }

  private expand(isExpanded: boolean): void {
    this.multipleLines = isExpanded;
    this.nameWeek();
  }

  /** To the next week or month, or back. */
  private turn(step: 1 | -1): void {
    const [first, last] = [this.shownWeek()[0], this.shownWeek()[6]] as [Day, Day];
    const target = this.multipleLines
      ? addMonths({ ...this.shownMonth(), day: 1 }, step)
      : addDays(step > 0 ? last : first, step);
    this.month = this.week = target;
  }

  private changeView(view: number): void {
    if (view === this.viewType()) return;
    this.pickedView = view;
    this.changeSelection = false;
    if (this.selectedDay) this.choose(this.selectedDay);
  }

  private readonly iconTapped = (): void => {
    if (this.moreOptionCalendar) this.changeSelection = !this.changeSelection;
    else this.changeView(this.viewType() === daily ? weekly : daily);
  };

  private views(): RadioButtonItem[] {
    const texts = [this.dailyText, this.weeklyText, this.monthlyText];
    return texts.map((text, index) => {
      const id = index + 1;
      return { id, text, value: 'one', leftIcon: icons[id], checked: id === this.viewType() };
    });
  }

  render() {
    const view = this.viewType();
    const month = this.shownMonth();
    const title = writeDay(month, 'MMMM, YYYY', this.locale).toUpperCase();
    const names = dayNames(this.locale, 'long', this.isMondayFirst).map(
      (name) => name.charAt(0).toUpperCase() + name.slice(1, 3),
    );
    const choice = this.choice();
    const cells = this.multipleLines
      ? monthCells(month, this.isMondayFirst, this.today(), choice)
      : this.shownWeek().map((day) => dayCell(day, this.week ?? month, this.today(), choice));
    return (
      <div>
        <div class="header" ref={(header) => (this.header = header as HTMLElement)}>
          <div class="title" aria-live="polite">
            {title}
          </div>
          <IconButton
            class="view touch-target"
            name={icons[view]}
            size="2rem"
            label={[this.dailyText, this.weeklyText, this.monthlyText][view - 1] ?? ''}
            expanded={this.moreOptionCalendar ? this.changeSelection : undefined}
            onClick={this.iconTapped}
          />
          {this.changeSelection && this.moreOptionCalendar && (
            <div class="views" ref={this.holdViews}>
              <tw-radio-buttons-list
                radioButtonList={this.views()}
                radioPosition="right"
                padding
                disabled={false}
                dividerFullWidth
                onRadioCheck={({ detail }) => this.changeView(Number(detail.id))}
              />
            </div>
          )}
        </div>
        <div class={{ area: true, fixed: this.isFixedHeight }}>
          <div class={{ days: true, expanded: this.multipleLines }}>
            <div {...this.swipes}>
              <MonthGrid daysNames={names}>
                {cells.map((cell) => (
                  <DayButton
                    cell={cell}
                    choice={choice}
                    locale={this.locale}
                    onClick={() => this.choose(cell.item)}
                  />
                ))}
              </MonthGrid>
            </div>
            <button
              type="button"
              class="handle"
              aria-label={title}
              aria-expanded={String(this.multipleLines)}
              onClick={() => this.expand(!this.multipleLines)}
              {...this.handleSwipes}
            />
          </div>
        </div>
      </div>
    );
  }
}
