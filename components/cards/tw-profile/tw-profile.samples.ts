import type { Sample } from '../../showcase/samples.ts';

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
