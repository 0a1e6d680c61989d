import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'An icon of the library, and a glyph',
    properties: {
      text1: 'Hogar',
      text2: 'Ana Pérez Gil',
      text3: 'Calle Mayor, 12',
      icon1: 'a74-house-r',
      qdxIcon: true,
      icon2: 'ios-arrow-forward',
      padding: true,
    },
    taps: [
      { on: '.picture', raises: 'icon1Clicked' },
      { on: 'tw-ionicon', raises: 'icon2Clicked' },
    ],
  },
  {
    title: 'Long texts, and a picture with an address of its own',
    properties: {
      text1: 'Multirriesgo de comunidades de propietarios',
      text2: 'Comunidad de Propietarios de la Calle Mayor, 12',
      text3: 'Pendiente de la firma del presidente y de la del administrador',
      icon1: './assets/img/icons/default.jpg',
      icon2: 'chevron-right-new',
      isIonicIcon: false,
      padding: true,
    },
  },
] satisfies Sample[];
