import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { iconPath } from '../../core/addresses';
import { given } from '../../core/given';
import { running } from '../../core/slides';

/** One title. Colours are any of CSS. */
export interface TitleSwitchItem {
  title: string;
  subtitle: string;
  titleColor: string;
  subtitleColor: string;
  arrowColor: string;
  backgroundColor: string;
  /** Lies over the background's colour. */
  backgroundImage: string;
  /** The picture is named by its own address, not by its file. */
  isBackgroundImageAbsolutePath: boolean;
}

/** Titles to swipe through, each on its own ground. */
@Component({ tag: 'tw-title-switch', styleUrl: 'tw-title-switch.css', shadow: true })
export class TwTitleSwitch {
  @Prop() switchTitleItems: TitleSwitchItem[] = [];
  @Prop() startingSlide = 0;

  /** The title that the carousel shows. */
  @State() shown?: number;

  /** Tells the place of the title now shown. */
  @Event() slideChange: EventEmitter<number>;

  private readonly follow = running((carousel) => {
    carousel.on('transitionEnd', () => (this.shown = carousel.activeIndex));
    // Comes only when the user has moved it, not the page.
    carousel.on('slideChangeTransitionEnd', () => this.slideChange.emit(carousel.activeIndex));
  });

  private current(): number {
    return this.shown ?? this.startingSlide ?? 0;
  }

  private renderSlide(item: TitleSwitchItem, index: number, arrowColor: string | undefined) {
    const last = this.switchTitleItems.length - 1;
    const picture = item.isBackgroundImageAbsolutePath
      ? item.backgroundImage
      : iconPath(item.backgroundImage, 'jpg');
    const arrow = (name: string, isAtEnd: boolean) =>
      last > 0 && <tw-ionicon class={{ faded: isAtEnd }} name={name} size="24px" color={arrowColor} />;
    return (
      <div
        slot={`slides-${index}`}
        class="slide"
        style={{ background: given(item.backgroundImage) ? '' : item.backgroundColor }}
      >
        {given(item.backgroundImage) && <img src={picture} alt="" />}
        {arrow('ios-arrow-back', index === 0)}
        <div class="texts">
          <div class="title" style={{ color: item.titleColor }}>
            {item.title}
          </div>
          <div class="subtitle" style={{ color: item.subtitleColor }}>
            {item.subtitle}
          </div>
        </div>
        {arrow('ios-arrow-forward', index === last)}
      </div>
    );
  }

  render() {
    const items = this.switchTitleItems ?? [];
    const { arrowColor } = items[this.current()] ?? items[0] ?? {};
    return (
      <tw-swiper slidesNumber={items.length} startingSlide={this.startingSlide} ref={this.follow}>
        {items.map((item, index) => this.renderSlide(item, index, arrowColor))}
      </tw-swiper>
    );
  }
}
