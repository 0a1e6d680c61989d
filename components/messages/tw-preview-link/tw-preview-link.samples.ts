import type { Sample } from '../../showcase/samples.ts';

const properties = {
  componentText: 'Seguro de hogar: coberturas y precios de este año',
  url: 'https://www.example.org/seguros/hogar',
  previewAnimationStatus: 'show',
};

export default [
  { title: 'A link', properties, taps: [{ on: '.close', raises: 'eventClosePreview', detail: true }] },
  { title: 'With a picture', properties: { ...properties, img: './assets/img/icons/default.jpg' } },
  {
    title: 'A long title, and an address that has no short form',
    properties: {
      ...properties,
      componentText:
        'Cómo declarar un siniestro de agua en una comunidad de propietarios, paso a paso y con ejemplos de cada caso',
      url: 'https://example.org/siniestros',
      img: './assets/img/icons/default.jpg',
    },
  },
] satisfies Sample[];
