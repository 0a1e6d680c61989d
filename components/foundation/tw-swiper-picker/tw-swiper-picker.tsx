import { Component, h, Mixin } from '@stencil/core';
import { carousel } from '../../core/carousel';

/** A carousel without controls, as a wheel or a row of tabs. Its slides belong to the page, which styles them. */
@Component({ tag: 'tw-swiper-picker', styleUrls: ['../../core/carousel.css', 'tw-swiper-picker.css'] })
export class TwSwiperPicker extends Mixin(carousel) {
  private element: HTMLElement;

  componentDidLoad(): void {
    this.start(this.element, { loopAdditionalSlides: 0 });
  }

  componentDidRender(): void {
    this.refresh({ slidesPerView: this.slidesPerView, centeredSlides: !!this.centeredSlides });
  }

  render() {
    return (
      <div class="tw-carousel" ref={(element) => (this.element = element as HTMLElement)}>
        {this.renderTrack()}
      </div>
    );
  }
}
