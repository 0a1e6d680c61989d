import type { Sample } from '../../showcase/samples.ts';

const prices = [
  { componentText: 'Hogar', price: '9€', subtitle: 'al mes', image: 'a74-house-r.svg' },
  { componentText: 'Salud', price: '39€', subtitle: 'al mes', image: 'b02-health-insurance-r.svg' },
  { componentText: 'Auto', price: '280€', subtitle: 'al año', image: 'a09-car-insurance-r.svg' },
  { componentText: 'Vida', price: '8,50€', subtitle: 'al mes', image: 'b04-life-insurance-r.svg' },
  { componentText: 'Ahorro', price: '1.200€', subtitle: 'al año', image: 'd05-savings-r.svg' },
];
const cardList = prices.map((price) => ({ topText: 'Seguro de', ...price }));

const content = '<p slot="bubble-container" style="padding-inline: 16px">Lo que incluye este precio</p>';
const style = 'padding-block: 16px';

export default [
  {
    title: 'Five prices',
    wide: true,
    properties: { cardList },
    content,
    style,
    taps: [
      { on: '.mini >> nth=1', raises: 'changedSelectionEvent' },
      { on: '.bullet >> nth=0', raises: 'changedSelectionEvent' },
    ],
  },
  {
    title: 'Two prices, the second chosen',
    wide: true,
    properties: { cardList: cardList.slice(0, 2), cardIndex: 1, isBubbleFullWidth: true },
    content,
    style,
  },
] satisfies Sample[];
