import { h, type FunctionalComponent } from '@stencil/core';
import type Swiper from 'swiper';
import { ownLabel } from './icon';

export const previousLabel = (): string => ownLabel('Anterior', 'Previous');
export const nextLabel = (): string => ownLabel('Siguiente', 'Next');

/** Stands in a `tw-swiper` and moves it: an icon for each way, named in the page's language. */
export const SlideArrows: FunctionalComponent<{
  icons: [previous: string, next: string];
  size: string;
  color?: string;
}> = ({ icons: [previous, next], ...icon }) => [
  <button slot="prev-button" type="button" aria-label={previousLabel()}>
    <tw-ionicon name={previous} {...icon} />
  </button>,
  <button slot="next-button" type="button" aria-label={nextLabel()}>
    <tw-ionicon name={next} {...icon} />
  </button>,
];

type CarouselElement = HTMLTwSwiperElement | HTMLTwSwiperPickerElement;

/**
 * A `ref` for a `tw-swiper` or `tw-swiper-picker`, which hands over its carousel as soon as that runs. Make it once, as a
 * field of the tag.
 */
export function running(follow: (carousel: Swiper) => void): (element?: CarouselElement) => void {
  let held: CarouselElement | undefined;
  return (element) => {
    if (element === held) return;
    held = element;
    void element?.componentOnReady().then(async () => follow(await element.getSwiperController()));
  };
}

/** Which slide a carousel shows once the page has given it another, perhaps shorter list. It tells nobody of that. */
export function leftOf(list: unknown[] | undefined, shown: number | undefined): number | undefined {
  return shown && Math.min(shown, Math.max(0, (list?.length ?? 0) - 1));
}
