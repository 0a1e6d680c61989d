import { getElement, h, Method, Prop, type MixedInCtor } from '@stencil/core';
import Swiper from 'swiper';
import type { SwiperOptions } from 'swiper/types';

/**
 * What both carousels share. Draw `renderTrack()` in the carousel's element, `start` the carousel there after the first
 * render, and `refresh` it after every one.
 */
export const carousel = <Base extends MixedInCtor>(base: Base) => {
  class Carousel extends base {
    /** How many slides there are; slide i shows what the page puts into the slot "slides-i". */
    @Prop() slidesNumber: number;
    @Prop() slidesPerView: number | 'auto' = 1;
    @Prop() enableInfiniteLoop: boolean;
    @Prop() centeredSlides: boolean;

    swiper?: Swiper;

    /** The running carousel, to follow and to drive it. */
    @Method()
    async getSwiperController(): Promise<Swiper> {
      return this.swiper as Swiper;
    }

    connectedCallback(): void {
      this.swiper?.attachEvents();
      this.settle();
    }

    disconnectedCallback(): void {
      this.swiper?.detachEvents();
    }

    start(element: HTMLElement, options: SwiperOptions): void {
      this.swiper = new Swiper(element, {
        ...options,
        slidesPerView: this.slidesPerView,
        centeredSlides: !!this.centeredSlides,
        loop: !!this.enableInfiniteLoop,
        // What stands in a slot is no child of the track, on which the carousel would otherwise wait for the finger.
        touchEventsTarget: 'container',
        on: {
          transitionStart: () => requestAnimationFrame(() => this.settle()),
          // In another size, or hidden, it breaks off a slide change and would never tell the end.
          beforeResize: () => getElement(this).isConnected && this.endChange(),
        },
      });
      element.addEventListener('focusin', this.bringIn);
      if (!getElement(this).isConnected) this.swiper.detachEvents();
    }

    /** A keyboard reaches what stands in slides that are out of sight. */
    readonly bringIn = (event: FocusEvent): void => {
      const path = event.composedPath();
      const slide = this.swiper?.slides.find((element) => path.includes(element));
      if (!this.swiper || !slide || !(path[0] as Element).matches(':focus-visible')) return;
      const [inner, outer] = [slide.getBoundingClientRect(), this.swiper.el.getBoundingClientRect()];
      const isInSight = inner.left > outer.left - 1 && inner.right < outer.right + 1;
      if (!isInSight) this.swiper.slideTo(this.swiper.slides.indexOf(slide));
    };

    /**
     * Ends a slide change that moves nothing, of which the browser doesn't tell the end: the finger let go right on a
     * slide, or the tag was moved meanwhile. Whoever waits for the end would wait for the next touch.
     */
    settle(): void {
      if (!this.swiper?.wrapperEl.getAnimations().length) this.endChange();
    }

    /** The carousel also waits for the end of a slide change that an update has broken off. */
    endChange(): void {
      this.swiper?.wrapperEl.dispatchEvent(new Event('transitionend'));
    }

    refresh(changed: SwiperOptions): void {
      if (!this.swiper) return;
      const isRecounted = this.isRecounted();
      Object.assign(this.swiper.params, changed);
      this.swiper.update();
      if (isRecounted) this.swiper.loopCreate();
    }

    /** A loop keeps its slides in an order of its own, which has to be undone while their number changes. */
    componentWillUpdate(): void {
      if (this.isRecounted()) this.swiper?.loopDestroy();
    }

    count(): number {
      return this.slidesNumber ?? 1;
    }

    isRecounted(): boolean {
      return this.swiper?.slides.length !== this.count();
    }

    renderTrack(slideClasses: Record<string, boolean> = {}) {
      return (
        <div class={{ 'swiper-wrapper': true, pinned: this.count() <= 1 }}>
          {Array.from({ length: this.count() }, (_, index) => (
            <div class={{ 'swiper-slide': true, ...slideClasses }}>
              <slot name={`slides-${index}`} />
            </div>
          ))}
        </div>
      );
    }
  }
  return Carousel;
};
