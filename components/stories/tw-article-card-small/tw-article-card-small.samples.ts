import type { Sample } from '../../showcase/samples.ts';

const news = {
  padding: true,
  imageCard: 'assets/img/banner2-mediador.png',
  textLeft: 'Hogar',
  textRight: '2027-03-05',
  dateFormat: 'D MMM YYYY',
  locale: 'es',
  text: 'Qué cubre su seguro cuando el agua viene del vecino',
};

export default [
  {
    title: 'To mark',
    properties: { ...news, showRightIcon: true },
    taps: [
      { on: '.favourite', raises: 'eventIcon1' },
      { on: '.text', raises: 'clickEvent' },
    ],
  },
  {
    title: 'With a link in large windows',
    properties: { ...news, textLink: 'Leer', iconLink: 'ios-arrow-forward' },
  },
] satisfies Sample[];
