import { Event, h, Prop, State, type EventEmitter, type MixedInCtor } from '@stencil/core';
import type { OpeningHoursRow, WeekendHoursRow } from './hours';

/** Opening hours under a heading, with a badge that tells whether the place is open. */
export const openingHours = <Base extends MixedInCtor>(base: Base) => {
  class OpeningHours extends base {
    @Prop() weekendTable: WeekendHoursRow;
    @Prop() closedText: string;
    @Prop() isTextSmall: boolean;
    @Prop() padding = false;
    @Prop() badgeActive: boolean;
    /** Follows from whether the place is open. */
    @Prop({ mutable: true }) badgeBgColor = '';

    /** Nothing until the table has told. */
    @State() opened?: boolean;

    /** A tap on the badge. */
    @Event() checkEvent: EventEmitter<MouseEvent>;

    componentWillRender(): void {
      this.badgeBgColor = this.opened ? 'green' : 'red';
    }

    renderHours(
      heading: string,
      badgeTexts: { open: string; closed: string },
      table: { weekTable: OpeningHoursRow[]; week?: string[]; singleView?: boolean },
    ) {
      return (
        <div class={this.padding ? 'container-hour-padding' : 'container-hour'}>
          <div class="line-divider">
            <span class={`opening-hours-label ${this.isTextSmall ? 'small-text' : 'big-text'}`}>
              {heading}
            </span>
            {this.badgeActive && (
              <button
                type="button"
                class={{ 'touch-target': true, awaited: this.opened === undefined }}
                onClick={(event) => this.checkEvent.emit(event)}
              >
                <tw-badge
                  badgeText={this.opened ? badgeTexts.open : badgeTexts.closed}
                  backgroundColor={this.badgeBgColor}
                />
              </button>
            )}
          </div>
          <tw-day-table
            {...table}
            weekendTable={this.weekendTable}
            closedText={this.closedText}
            isTextSmall={this.isTextSmall}
            onIsOpened={({ detail }) => (this.opened = detail)}
          />
        </div>
      );
    }
  }
  return OpeningHours;
};
