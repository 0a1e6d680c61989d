import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Over a picture',
    properties: {
      image: 'assets/img/banner1-mediador.png',
      headerIcon: 'assets/img/icons/e14-family-w.svg',
      headerText: 'Familia',
      componentText: 'Que no les falte nada',
      titleHover: 'Seguro de vida',
      description: 'Si un día usted no está, su familia mantiene su casa y sus estudios.',
      descriptionHover: 'Desde 9 € al mes, sin reconocimiento médico.',
      linkText: 'Ver el seguro',
      linkIcon: 'ios-arrow-forward',
      colorText: '#fff',
      colorIcon: '#fff',
    },
    taps: [{ on: 'tw-link-with-icon .text', raises: 'linkEvent' }],
  },
] satisfies Sample[];
