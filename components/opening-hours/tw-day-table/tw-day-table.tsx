import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { dayNames } from '../../core/dates';
import { isAmong, isOpenAt, spanTexts, type OpeningHoursRow, type WeekendHoursRow } from '../hours';

/** Opening hours by day, with the weekend's on the last line. It tells whether the place is open. */
@Component({ tag: 'tw-day-table', styleUrl: 'tw-day-table.css', shadow: true })
export class TwDayTable {
  @Prop() weekTable: OpeningHoursRow[] = [];
  @Prop() weekendTable: WeekendHoursRow;
  /** The days' names, Sunday first, by which the rows are found. */
  @Prop() week: string[] = dayNames('en');
  /** The first row holds for every day. */
  @Prop() singleView: boolean;
  /** Stands in for the hours of a closed weekend. */
  @Prop() closedText: string;
  @Prop() isTextSmall: boolean;

  /** Raised before the table is drawn, and again when later properties change the answer. */
  @Event() isOpened: EventEmitter<boolean>;

  private isOpen?: boolean;

  componentWillRender(): void {
    const isOpen = this.isOpenNow();
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
    this.isOpened.emit(isOpen);
  }

  private isOpenNow(): boolean {
    const date = new Date();
    const time = date.getHours() * 60 + date.getMinutes();
    const rows = this.weekTable ?? [];
    const week = this.week ?? [];
    const today = week[date.getDay()];
    const row = this.singleView ? rows[0] : rows.find(({ weekdays }) => weekdays === today);
    if (isOpenAt(time, row)) return true;
    const weekend = this.weekendTable;
    if (!weekend || !isAmong(date.getDay(), weekend.weekenddays, week)) return false;
    weekend.openWeekend = spanTexts(weekend).length > 0;
    return isOpenAt(time, weekend);
  }

  private renderLine(label: string, texts: string[]) {
    return (
      <div class="line">
        <dt>{label}</dt>
        <dd>
          {texts.map((text) => (
            <div>{text}</div>
          ))}
        </dd>
      </div>
    );
  }

  private renderWeekend(weekend: WeekendHoursRow) {
    const texts = spanTexts(weekend);
    const isOpen = weekend.openWeekend ?? texts.length > 0;
    return this.renderLine(weekend.weekenddays, isOpen ? texts : [this.closedText]);
  }

  render() {
    return (
      <dl class={{ small: this.isTextSmall }}>
        {(this.weekTable ?? []).map((row) => this.renderLine(row.weekdays, spanTexts(row)))}
        {this.weekendTable && this.renderWeekend(this.weekendTable)}
      </dl>
    );
  }
}
