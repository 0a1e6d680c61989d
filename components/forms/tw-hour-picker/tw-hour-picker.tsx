import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import type Swiper from 'swiper';
import { halfHours } from '../../core/dates';
import { firstGiven } from '../../core/given';
import { running } from '../../core/slides';

/** A wheel of the half hours of a day. The one in the middle is chosen and reported when the wheel comes to rest. */
@Component({
  tag: 'tw-hour-picker',
  styleUrls: ['../../core/measured.css', 'tw-hour-picker.css'],
  shadow: true,
})
export class TwHourPicker {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() padding: boolean;

  /** The place of the chosen half hour in the day. */
  @State() chosen = 0;

  @Event() output: EventEmitter<string>;

  private wheel?: Swiper;

  private readonly follow = running((wheel) => {
    this.wheel = wheel;
    // The second comes when the wheel returns to where it was.
    wheel.on('slideChangeTransitionEnd slideResetTransitionEnd', () => {
      this.chosen = wheel.realIndex;
      this.output.emit(halfHours[this.chosen]);
    });
  });

  private readonly keyPressed = (event: KeyboardEvent): void => {
    const isForward = ['ArrowRight', 'ArrowUp'].includes(event.key);
    if (!isForward && !['ArrowLeft', 'ArrowDown'].includes(event.key)) return;
    event.preventDefault();
    if (isForward) this.wheel?.slideNext();
    else this.wheel?.slidePrev();
  };

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <div class={{ padding: this.padding }}>
        <div class="title">{title}</div>
        <tw-divider hrShow fullWidth />
        <tw-swiper-picker
          ref={this.follow}
          slidesNumber={halfHours.length}
          slidesPerView={5}
          centeredSlides
          enableInfiniteLoop
          role="slider"
          tabIndex={0}
          aria-label={title}
          aria-valuemax={halfHours.length - 1}
          aria-valuenow={this.chosen}
          aria-valuetext={halfHours[this.chosen]}
          onKeyDown={this.keyPressed}
        >
          {halfHours.map((hour, index) => (
            <div slot={`slides-${index}`} class={{ hour: true, chosen: index === this.chosen }}>
              <span>{hour}</span>
            </div>
          ))}
        </tw-swiper-picker>
      </div>
    );
  }
}
