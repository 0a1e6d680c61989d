import { Component, Mixin, Prop } from '@stencil/core';
import { openingHours } from '../opening-hours';
import type { OpeningHoursRow } from '../hours';

/** A place that has the same hours every day, and whether it is open now. */
@Component({
  tag: 'tw-opening-hours-table',
  styleUrls: ['../opening-hours.css', 'tw-opening-hours-table.css'],
  shadow: true,
})
export class TwOpeningHoursTable extends Mixin(openingHours) {
  @Prop() openingTime = 'Opening time';
  /** One row, which holds for every day. */
  @Prop() weekTable: OpeningHoursRow;
  @Prop() open = 'Open';
  @Prop() closed = 'Closed';

  render() {
    const texts = { open: this.open, closed: this.closed };
    const weekTable = this.weekTable ? [this.weekTable] : [];
    return this.renderHours(this.openingTime, texts, { weekTable, singleView: true });
  }
}
