import { Component, h, Method, Mixin, State } from '@stencil/core';
import { pan } from '../../core/gestures';
import { track, withinLine } from '../track';

/** A thumb that a finger draws along a line to do something. The page draws both, and decides what it does. */
@Component({ tag: 'tw-sliding-button', styleUrls: ['../../core/measured.css', '../track.css'], shadow: true })
export class TwSlidingButton extends Mixin(track) {
  /** The transition with which thumb and filled part go to their next place. */
  @State() sliderAnimation = 'none';

  /** Moves the thumb, with a transition such as "0.1s ease". */
  @Method()
  async slideToPercentage(percentage: number, transition = ''): Promise<void> {
    this.sliderAnimation = transition;
    this.sliderPosition = this.previousSliderDeltaX = withinLine(percentage);
  }

  private readonly drag = pan({
    press: () => {
      this.sliderAnimation = '';
    },
    move: (distance) => {
      this.sliderPosition = this.placeAfter(distance);
      this.sliderMoved.emit({ slidedPercentage: this.sliderPosition });
    },
    end: (distance) => {
      this.previousSliderDeltaX = this.placeAfter(distance);
      this.sliderReleased.emit({ slidedPercentage: this.previousSliderDeltaX });
    },
  });

  /** For those who can't drag, a key does the same as the whole way. A tap does nothing. */
  private readonly activated = ({ detail: taps }: MouseEvent): void => {
    if (taps === 0) this.sliderReleased.emit({ slidedPercentage: 100 });
  };

  render() {
    const style = { '--place': String(this.sliderPosition), transition: this.sliderAnimation };
    return (
      <div class="track" style={{ '--thumb-width': this.sliderWidth }} ref={this.holdLine}>
        <slot name="backline" />
        <div class="filled" style={style}>
          <slot name="frontline" />
        </div>
        <div class="thumb" style={style} ref={this.measureThumb} {...this.drag} onClick={this.activated}>
          <slot name="slider" />
        </div>
      </div>
    );
  }
}
