import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'imageCard:S textLeft:S textRight:S dateFormat:S locale:S dateText:O text:S showRightIcon:B isMarked:B* markedIcon:S noMarkedIcon:S padding:B textLink:S iconLink:S paddingIconLink:B background:B iconsize:B',
} satisfies Row;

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
