import type { Sample } from '../../showcase/samples.ts';

const card = 'padding: 32px 40px; border-radius: 12px; background: #f2f2f7; text-align: center';

const slides = (texts: string[], style = card): string =>
  texts.map((text, index) => `<div slot="slides-${index}" style="${style}">${text}</div>`).join('');

const control = (slot: string, label: string, icon: string): string =>
  `<button slot="${slot}" aria-label="${label}" style="padding: 8px; border: 0; background: none">
    <tw-ionicon name="${icon}" size="24px"></tw-ionicon>
  </button>`;

const products = ['Hogar', 'Auto', 'Salud', 'Vida', 'Decesos', 'Comunidades'];

export default [
  {
    title: 'One at a time, with dots and controls',
    properties: { slidesNumber: 3, startingSlide: 1, enablePagination: true },
    content:
      slides(products.slice(0, 3)) +
      control('prev-button', 'Anterior', 'ios-arrow-back') +
      control('next-button', 'Siguiente', 'ios-arrow-forward'),
  },
  {
    title: 'Centred, with the next ones in sight',
    properties: {
      slidesNumber: 6,
      startingSlide: 1,
      slidesPerView: 1.5,
      centeredSlides: true,
      enablePagination: true,
    },
    content: slides(products, `${card}; margin: 0 6px 28px`),
  },
  {
    title: 'As wide as their content',
    properties: {
      slidesNumber: 6,
      slidesPerView: 'auto',
      slideAdditionalStyle: 'flexible',
      slidesOffsetBefore: 16,
      resistanceRatio: 0.5,
    },
    content: slides(products, 'padding: 12px 16px; text-align: center'),
  },
  {
    title: 'A single slide stays where it is',
    properties: { slidesNumber: 1 },
    content: slides(['Hogar']),
  },
] satisfies Sample[];
