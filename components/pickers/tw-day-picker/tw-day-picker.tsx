import { Component, Event, forceUpdate, h, Prop, type EventEmitter } from '@stencil/core';
import { current } from '../../core/current';

/** A day that can be switched on. */
export interface DayChoice {
  /** Its name, of which the first character is shown. */
  day: string;
  selected?: boolean;
}

/** Days in a row, each of which a tap switches on or off. */
@Component({ tag: 'tw-day-picker', styleUrl: 'tw-day-picker.css', shadow: true })
export class TwDayPicker {
  /** A tap marks the page's own records. */
  @Prop() radioButtons: DayChoice[];
  @Prop() padding: boolean;

  @Event() dayEvent: EventEmitter<DayChoice>;

  private toggle(choice: DayChoice): void {
    choice.selected = !choice.selected;
    forceUpdate(this);
    this.dayEvent.emit(choice);
  }

  render() {
    const now = current(() => this.radioButtons, 'day');
    return (
      <div class={{ days: true, padding: this.padding }}>
        {(this.radioButtons ?? []).map((choice) => (
          <button
            type="button"
            aria-label={choice.day}
            aria-pressed={String(!!choice.selected)}
            onClick={() => this.toggle(now(choice))}
          >
            <span class={{ circle: true, selected: !!choice.selected }}>{choice.day?.charAt(0)}</span>
          </button>
        ))}
      </div>
    );
  }
}
