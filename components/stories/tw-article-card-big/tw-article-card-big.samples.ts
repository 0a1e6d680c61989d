import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'imageCard:S videoPath:S isYoutubeVideo:B imageCardArray:O icon1:S icon2:S enableShadowLayer:B isImageCut:B isRoundedCard:B isFixedHeightConfiguration:B badgeTitle:S colorBadge:S textLeft:S isTextLeftRed:B textRight:S showDate:B dateFormat:S locale:S dateText:O text:S isTextSmall:B bigText:S isBigTextSmall:B isDividerPresent:B padding:B textLink:S iconLink:S paddingIconLink:B background:B iconsize:B button:B isMarked:B* bottomImageArray:O cardId:N',
} satisfies Row;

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
