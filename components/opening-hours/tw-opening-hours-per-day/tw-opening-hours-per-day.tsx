import { Component, Mixin, Prop } from '@stencil/core';
import { dayNames } from '../../core/dates';
import { openingHours } from '../opening-hours';
import type { OpeningHoursRow } from '../hours';

/** A place's hours day by day, and whether it is open today at this time. */
@Component({
  tag: 'tw-opening-hours-per-day',
  styleUrls: ['../opening-hours.css', 'tw-opening-hours-per-day.css'],
  shadow: true,
})
export class TwOpeningHoursPerDay extends Mixin(openingHours) {
  @Prop() openingTime: string;
  @Prop() weekTable: OpeningHoursRow[];
  /** The days' names, Sunday first, by which the rows are found. */
  @Prop() week: string[] = dayNames('en');
  @Prop() openBadge = 'Open';
  @Prop() closedBadge = 'Closed';

  render() {
    const texts = { open: this.openBadge, closed: this.closedBadge };
    return this.renderHours(this.openingTime, texts, { weekTable: this.weekTable, week: this.week });
  }
}
