import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'padding:B showIcon:B showText:B showText2:B icon1:S text:S text1:S text2:S isMarked:B* markedIcon:S noMarkedIcon:S',
} satisfies Row;

const properties = {
  icon1: 'avatar-empty-r',
  text1: 'Ana Pérez Gil',
  text2: 'Ver la ficha',
  text: 'Destacar',
  showIcon: true,
  showText: true,
  showText2: true,
  padding: true,
};

export default [
  {
    title: 'A person to mark',
    properties,
    taps: [
      { on: '.mark', raises: 'eventIcon1' },
      { on: '.text2', raises: 'eventText2' },
    ],
  },
  {
    title: 'Marked, with icons of the page',
    properties: {
      ...properties,
      icon1: './assets/img/icons/default.jpg',
      text1: 'María de los Ángeles Fernández de Córdoba y Álvarez de las Asturias',
      text: 'Favorita',
      isMarked: true,
      markedIcon: 'g58-favourite-full',
      noMarkedIcon: 'g58-favourite',
    },
  },
] satisfies Sample[];
