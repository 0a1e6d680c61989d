import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { readTime } from '../../core/dates';
import { ownLabel } from '../../core/icon';
import { Thumb } from '../slider';

/** Times such as "8:00" and "17:45". */
export interface HourRange {
  minHours: string;
  maxHours: string;
}

const quarterOf = (time: string): number | undefined => {
  const minutes = readTime(time);
  return minutes === undefined ? undefined : Math.floor(minutes / 15);
};

const timeOf = (quarter: number): string =>
  `${Math.floor(quarter / 4)}:${String((quarter % 4) * 15).padStart(2, '0')}`;

/** A span of the day, in quarters of an hour, between two thumbs on a line. */
@Component({ tag: 'tw-slider-range-2', styleUrls: ['../slider.css', 'tw-slider-range-2.css'], shadow: true })
export class TwSliderRange2 {
  /** The earliest and the latest time; without them, the whole day. */
  @Prop() minRange: string;
  @Prop() maxRange: string;
  @Prop() padding: boolean;

  /** What the user has chosen, in quarters since midnight; before that, the span follows from the properties. */
  @State() currentMinQuarter?: number;
  @State() currentMaxQuarter?: number;

  @Event() eventRangeHour: EventEmitter<HourRange>;

  private track: HTMLTwSlidingRangeElement;

  componentDidRender(): void {
    this.placeThumbs();
  }

  private limits(): { min: number; max: number } {
    const min = quarterOf(this.minRange) ?? 0;
    return { min, max: Math.max(min, quarterOf(this.maxRange) ?? 96) };
  }

  private span(): { start: number; end: number } {
    const { min, max } = this.limits();
    const within = (quarter: number) => Math.max(min, Math.min(max, quarter));
    return { start: within(this.currentMinQuarter ?? min), end: within(this.currentMaxQuarter ?? max) };
  }

  private placeThumbs(): void {
    const { min, max } = this.limits();
    const { start, end } = this.span();
    const placeOf = (quarter: number) => (100 * (quarter - min)) / (max - min);
    void this.track.slideToPercentage(placeOf(start), true);
    void this.track.slideToPercentage(max > min ? placeOf(end) : 100, true, true);
  }

  private choose(quarter: number, isEnd = false): void {
    const { start, end } = this.span();
    if (quarter === (isEnd ? end : start)) return;
    if (isEnd) this.currentMaxQuarter = quarter;
    else this.currentMinQuarter = quarter;
    const chosen = this.span();
    this.eventRangeHour.emit({ minHours: timeOf(chosen.start), maxHours: timeOf(chosen.end) });
  }

  private chooseAt(place: number, isEnd?: boolean): void {
    const { min, max } = this.limits();
    this.choose(min + Math.round((place * (max - min)) / 100), isEnd);
    // A thumb that was pushed stands between two quarters.
    this.placeThumbs();
  }

  render() {
    const { min, max } = this.limits();
    const { start, end } = this.span();
    return (
      <div class={{ slider: true, padding: this.padding }}>
        <div class="value">{`${timeOf(start)} - ${timeOf(end)}`}</div>
        <tw-sliding-range
          enableManualSlider
          enableSecondSlider
          ref={(track) => (this.track = track as HTMLTwSlidingRangeElement)}
          onLineTouched={({ detail }) => this.chooseAt(detail.clickedPercentage, detail.isSecondSlider)}
          onSliderMoved={({ detail }) => this.chooseAt(detail.slidedPercentage, detail.isSecondSlider)}
        >
          <div slot="backline" class="slider-line" />
          <div slot="frontline" class="slider-line filled" />
          <div slot="second-frontline" class="slider-line filled" />
          <Thumb
            min={min}
            max={end}
            value={start}
            label={ownLabel('Desde', 'From')}
            text={timeOf(start)}
            onPick={(quarter) => this.choose(quarter)}
          />
          <Thumb
            slot="second-slider"
            min={start}
            max={max}
            value={end}
            label={ownLabel('Hasta', 'To')}
            text={timeOf(end)}
            onPick={(quarter) => this.choose(quarter, true)}
          />
        </tw-sliding-range>
      </div>
    );
  }
}
