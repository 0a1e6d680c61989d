import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { halfHours } from '../../core/dates';
import { firstGiven } from '../../core/given';

/** A wheel of the half hours of a day. The one in the middle is chosen and reported when the wheel comes to rest. */
@Component({ tag: 'tw-hour-picker', styleUrl: 'tw-hour-picker.css', shadow: true })
export class TwHourPicker {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() padding: boolean;

  /** The place of the chosen half hour in the day. */
  @State() chosen = 0;

  @Event() output: EventEmitter<string>;

  private picker: HTMLTwSwiperPickerElement;

  componentDidLoad(): void {
    void this.follow();
  }

  private async follow(): Promise<void> {
    const wheel = await this.picker.getSwiperController();
    // The second comes when the wheel returns to where it was.
    wheel.on('slideChangeTransitionEnd slideResetTransitionEnd', () => {
      this.chosen = wheel.realIndex;
      wheel.loopFix();
      this.output.emit(halfHours[this.chosen]);
    });
  }

  render() {
    return (
      <div class={{ padding: this.padding }}>
        <div class="title">{firstGiven(this.componentText, this.componentTitle)}</div>
        <tw-divider hrShow fullWidth />
        <tw-swiper-picker
          ref={(picker) => (this.picker = picker as HTMLTwSwiperPickerElement)}
          slidesNumber={halfHours.length}
          slidesPerView={5}
          centeredSlides
          enableInfiniteLoop
        >
          {halfHours.map((hour, index) => (
            <div
              slot={`slides-${index}`}
              class={{ hour: true, chosen: index === this.chosen }}
              aria-current={index === this.chosen ? 'time' : undefined}
            >
              <span>{hour}</span>
            </div>
          ))}
        </tw-swiper-picker>
      </div>
    );
  }
}
