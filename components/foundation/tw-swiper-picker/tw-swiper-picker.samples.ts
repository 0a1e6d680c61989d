import { halfHours } from '../../core/dates.ts';
import type { Sample } from '../../showcase/samples.ts';

const slides = (texts: readonly string[]): string =>
  texts
    .map(
      (text, index) =>
        `<div slot="slides-${index}" style="padding: 12px 0; text-align: center">${text}</div>`,
    )
    .join('');

export default [
  {
    title: 'Wheel of half hours',
    properties: { slidesNumber: 48, slidesPerView: 5, centeredSlides: true, enableInfiniteLoop: true },
    content: slides(halfHours),
  },
  {
    title: 'Row of tabs',
    properties: { slidesNumber: 4, slidesPerView: 3 },
    content: slides(['Hogar', 'Auto', 'Salud', 'Vida']),
  },
] satisfies Sample[];
