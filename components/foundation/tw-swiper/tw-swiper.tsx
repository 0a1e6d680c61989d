import { Component, h, Mixin, Prop } from '@stencil/core';
import { Pagination } from 'swiper/modules';
import type { SwiperOptions } from 'swiper/types';
import { carousel } from '../../core/carousel';
import { given } from '../../core/given';

/**
 * A carousel with page dots and controls. What stands in the slots "prev-button" and "next-button" moves it when tapped;
 * it brings its own button and name.
 */
@Component({ tag: 'tw-swiper', styleUrls: ['../../core/carousel.css', 'tw-swiper.css'], shadow: true })
export class TwSwiper extends Mixin(carousel) {
  @Prop() startingSlide: number;
  @Prop() enablePagination: boolean;
  /** In pixels. */
  @Prop() slidesOffsetBefore: number;
  /** The carousel's settings by the window width from which they hold. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- pages rely on an attribute for it
  @Prop() breakpoints: any;
  /** How far the slides follow the finger past an end. */
  @Prop() resistanceRatio = 0.85;
  /** "flexible": the slides share the row and are never narrower than their content. */
  @Prop() slideAdditionalStyle: string;

  private element: HTMLElement;
  private pagination: HTMLElement;
  private shownPerView: number | 'auto';
  /** The starting slide that the carousel has followed last. */
  private shownStart = 0;
  /** Where the user has moved it since, each of which the page may still send back as the start. */
  private readonly moves: number[] = [];

  componentDidLoad(): void {
    this.shownPerView = this.slidesPerView;
    this.start(this.element, this.composeConfiguration());
    this.swiper?.on('slideChangeTransitionStart', ({ realIndex }) => this.moves.push(realIndex));
    this.showStart();
  }

  componentDidRender(): void {
    const changed: SwiperOptions = {};
    if (given(this.slidesOffsetBefore)) changed.slidesOffsetBefore = this.slidesOffsetBefore;
    // Handed over only when it has changed, so that what a breakpoint has set stays.
    if (this.slidesPerView !== this.shownPerView) {
      changed.slidesPerView = this.shownPerView = this.slidesPerView;
    }
    this.refresh(changed);
    this.showStart();
  }

  /**
   * The starting slide may come or change later than the carousel. Whoever has moved on by then stays there, until the page
   * has sent that place back.
   */
  private showStart(): void {
    const start = this.startingSlide ?? 0;
    if (!this.swiper || start === this.shownStart || !(start >= 0 && start < this.count())) return;
    this.shownStart = start;
    if (this.moves.length) this.moves.splice(0, this.moves.indexOf(start) + 1);
    else this.swiper.slideToLoop(start, 0, false);
  }

  private composeConfiguration(): SwiperOptions {
    return {
      modules: [Pagination],
      pagination: { el: this.pagination },
      slidesOffsetBefore: this.slidesOffsetBefore ?? 0,
      breakpoints: this.breakpoints,
      resistanceRatio: this.resistanceRatio,
    };
  }

  render() {
    return (
      <div class="carousel">
        <div class="tw-carousel" ref={(element) => (this.element = element as HTMLElement)}>
          {this.renderTrack({
            auto: this.slidesPerView === 'auto',
            flexible: this.slideAdditionalStyle === 'flexible',
          })}
          <div
            class="swiper-pagination"
            hidden={!this.enablePagination || this.count() === 0}
            ref={(element) => (this.pagination = element as HTMLElement)}
          />
        </div>
        {this.slidesNumber > 1 && [
          <div class="control previous" onClick={() => this.swiper?.slidePrev()}>
            <slot name="prev-button" />
          </div>,
          <div class="control next" onClick={() => this.swiper?.slideNext()}>
            <slot name="next-button" />
          </div>,
        ]}
      </div>
    );
  }
}
