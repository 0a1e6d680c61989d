import type { Sample } from '../../showcase/samples.ts';

const img = 'assets/img';
const star = { button: true, padding: true };

const news = {
  ...star,
  imageCard: `${img}/banner1-mediador.png`,
  textLeft: 'HOGAR',
  textRight: '2027-03-05',
  dateFormat: 'D MMM YYYY',
  locale: 'es',
  text: 'Qué cubre su seguro cuando el agua viene del vecino',
  bigText: 'Si el daño empieza en otra casa, paga su seguro. Usted solo tiene que avisarnos y hacer fotos.',
};

export default [
  {
    title: 'An article to read on',
    properties: {
      ...news,
      cardId: 7,
      icon1: `${img}/icons/g10-share.svg`,
      textLink: 'Seguir leyendo',
      iconLink: 'ios-arrow-forward',
      isDividerPresent: true,
      isRoundedCard: true,
    },
    taps: [
      { on: '.text', raises: 'cardEvent' },
      { on: '.round', raises: 'checkEvent' },
      { on: '.star', raises: 'buttonEvent' },
      { on: 'tw-link-with-icon .text', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Pictures to swipe through',
    properties: {
      ...star,
      isMarked: true,
      imageCardArray: [`${img}/banner2-mediador.png`, `${img}/banner3-mediador.png`],
      text: 'Tres ideas para ahorrar',
      isTextSmall: true,
      bottomImageArray: [`${img}/icons/g02-message-r.svg`, `${img}/icons/g10-share.svg`],
    },
    taps: [{ on: '.bottom button:first-child', raises: 'emitBottomIconEvent' }],
  },
] satisfies Sample[];
