import { Event, State, type EventEmitter, type MixedInCtor } from '@stencil/core';
import { onSize } from '../core/size';

/** A place is in percent of the thumb's way along the line, from the left. */
export interface SlideDetail {
  slidedPercentage: number;
  isSecondSlider?: true;
}

export const withinLine = (place: number): number => Math.max(0, Math.min(100, place || 0));

/** A line along which a finger draws a thumb. `track.css` puts line, filled part and thumb into place. */
export const track = <Base extends MixedInCtor>(base: Base) => {
  class Track extends base {
    @State() sliderPosition = 0;
    @State() sliderWidth = '0px';

    @Event() sliderMoved: EventEmitter<SlideDetail>;
    @Event() sliderReleased: EventEmitter<SlideDetail>;

    line: HTMLElement;
    /** The place from which the drag counts. */
    previousSliderDeltaX = 0;

    readonly holdLine = (line?: HTMLElement): void => {
      this.line = line as HTMLElement;
    };

    readonly measureThumb = onSize((width) => {
      this.sliderWidth = `${width}px`;
    });

    /** The place of a thumb whose left edge is so many pixels from the start of the line, or from another place. */
    placeAt(distance: number, from = 0): number {
      return withinLine(from + (100 * distance) / (this.line.offsetWidth - parseFloat(this.sliderWidth)));
    }

    placeAfter(distance: number): number {
      return this.placeAt(distance, this.previousSliderDeltaX);
    }
  }
  return Track;
};
