import { Component, Event, h, Method, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { pan } from '../../core/gestures';
import { track, withinLine, type SlideDetail } from '../track';

export interface LineTouchDetail {
  clickedPercentage: number;
  isSecondSlider?: true;
}

const ofThumb = (isSecond: boolean): Pick<SlideDetail, 'isSecondSlider'> =>
  isSecond ? { isSecondSlider: true } : {};

/** The line of a slider with one thumb or two, which follow a finger. The page draws them, and knows their values. */
@Component({ tag: 'tw-sliding-range', styleUrls: ['../../core/measured.css', '../track.css'], shadow: true })
export class TwSlidingRange extends Mixin(track) {
  /** Fingers are only reported: the page places the thumbs. */
  @Prop() enableManualSlider: boolean;
  /** In percent, like all places. */
  @Prop() initialPosition = 0;
  @Prop() enableSecondSlider: boolean;

  /** The only place that counts from the right. */
  @State() secondSliderPosition = 0;

  @Event() lineTouched: EventEmitter<LineTouchDetail>;

  private isFirstSliderLastTouched = true;

  componentWillLoad(): void {
    this.handleCurrentValue();
  }

  @Watch('initialPosition')
  handleCurrentValue(): void {
    this.put(withinLine(this.initialPosition), false);
  }

  /** Places a thumb. A drag under way goes on from there, unless it keeps its base. */
  @Method()
  async slideToPercentage(
    percentage: number,
    keepsDragBase?: boolean,
    isSecondSlider?: boolean,
  ): Promise<void> {
    const isSecond = !!(isSecondSlider && this.enableSecondSlider);
    const place = withinLine(percentage);
    this.put(place, isSecond);
    if (!keepsDragBase && isSecond !== this.isFirstSliderLastTouched) this.previousSliderDeltaX = place;
  }

  private placeOf(isSecond: boolean): number {
    return isSecond ? 100 - this.secondSliderPosition : this.sliderPosition;
  }

  private put(place: number, isSecond: boolean): void {
    if (isSecond) this.secondSliderPosition = 100 - place;
    else this.sliderPosition = place;
  }

  private readonly drag = pan({
    press: ({ clientX }) => {
      const start = this.line.getBoundingClientRect().left + parseFloat(this.sliderWidth) / 2;
      const place = this.placeAt(clientX - start);
      const isSecond = !!this.enableSecondSlider && place - this.placeOf(false) > this.placeOf(true) - place;
      this.isFirstSliderLastTouched = !isSecond;
      this.previousSliderDeltaX = place;
      if (!this.enableManualSlider) this.put(place, isSecond);
      this.lineTouched.emit({ clickedPercentage: place, ...ofThumb(isSecond) });
    },
    move: (distance) => {
      const isSecond = !this.isFirstSliderLastTouched;
      const place = this.placeAfter(distance);
      if (!this.enableManualSlider) this.put(place, isSecond);
      const other = this.placeOf(!isSecond);
      if (isSecond ? place < other : place > other) {
        this.put(place, !isSecond);
        this.sliderMoved.emit({ slidedPercentage: place, ...ofThumb(!isSecond) });
      }
      this.sliderMoved.emit({ slidedPercentage: place, ...ofThumb(isSecond) });
    },
    end: (distance) => {
      this.previousSliderDeltaX = this.placeAfter(distance);
      this.sliderReleased.emit({
        slidedPercentage: this.previousSliderDeltaX,
        ...ofThumb(!this.isFirstSliderLastTouched),
      });
    },
  });

  render() {
    const first = { '--place': String(this.placeOf(false)) };
    const second = { '--place': String(this.placeOf(true)) };
    return (
      <div class="track" style={{ '--thumb-width': this.sliderWidth }} ref={this.holdLine} {...this.drag}>
        <slot name="backline" />
        <div class="filled" style={first}>
          <slot name="frontline" />
        </div>
        <div class="filled from-right" style={second}>
          <slot name="second-frontline" />
        </div>
        <div class="thumb first" style={first} ref={this.measureThumb}>
          <slot name="slider" />
        </div>
        {this.enableSecondSlider && (
          <div class="thumb" style={second}>
            <slot name="second-slider" />
          </div>
        )}
      </div>
    );
  }
}
