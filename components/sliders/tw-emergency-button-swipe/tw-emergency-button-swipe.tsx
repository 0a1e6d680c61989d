import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { iconPath } from '../../core/icon';
import type { SlideDetail } from '../track';

/** What was done, with the event of the slide button that did it. */
export interface Unlocked {
  eventName: 'end';
  event: CustomEvent<SlideDetail>;
}

/** A knob that is drawn to the right to confirm something that no stray tap may do. */
@Component({ tag: 'tw-emergency-button-swipe', styleUrl: 'tw-emergency-button-swipe.css', shadow: true })
export class TwEmergencyButtonSwipe {
  @Prop() text: string;
  @Prop() iconSwipe: string;
  @Prop() padding: boolean;
  @Prop() isBackgroundWhite: boolean;

  /** The knob is on its way back after a swipe that counted, and takes no other. */
  @State() isReturning = false;

  @Event() unlocked: EventEmitter<Unlocked>;

  private slider: HTMLTwSlidingButtonElement;
  private timer: ReturnType<typeof setTimeout>;

  disconnectedCallback(): void {
    clearTimeout(this.timer);
    if (this.isReturning) void this.slider.slideToPercentage(0);
    this.isReturning = false;
  }

  private readonly released = (event: CustomEvent<SlideDetail>): void => {
    // A key that is held down.
    if (this.isReturning) return;
    if (event.detail.slidedPercentage < 50) {
      void this.slider.slideToPercentage(0, '0.100s ease');
      return;
    }
    this.isReturning = true;
    void this.slider.slideToPercentage(100, '0.100s ease');
    this.timer = setTimeout(() => {
      void this.slider.slideToPercentage(0, '0.250s ease');
      this.timer = setTimeout(() => (this.isReturning = false), 250);
    }, 250);
    this.unlocked.emit({ eventName: 'end', event });
  };

  render() {
    return (
      <div
        class={{
          'shape-padding': this.padding,
          'white-background': this.isBackgroundWhite,
          returning: this.isReturning,
        }}
      >
        <tw-sliding-button
          ref={(slider) => (this.slider = slider as HTMLTwSlidingButtonElement)}
          onSliderReleased={this.released}
        >
          <slot name="backline" slot="backline">
            <div class="line">
              <span class="back">{this.text}</span>
            </div>
          </slot>
          <slot name="frontline" slot="frontline">
            <div class="line front-line" aria-hidden="true">
              <span class="front">{this.text}</span>
            </div>
          </slot>
          <slot name="slider" slot="slider">
            <button type="button" class="knob" aria-label={this.text}>
              <img src={iconPath(this.iconSwipe)} alt="" />
            </button>
          </slot>
        </tw-sliding-button>
      </div>
    );
  }
}
