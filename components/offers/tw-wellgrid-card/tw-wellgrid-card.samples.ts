import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties: 'componentTitle:S=title componentText:S subtitle:S iconLeft:S icon1:S text:S icon3:S padding:B',
} satisfies Row;

const walk = {
  componentText: 'Camine más',
  subtitle: 'Con 8.000 pasos al día suma puntos para su seguro de salud.',
  iconLeft: 'b02-health-insurance-w',
  icon1: 'ios-close',
  text: 'Ver el reto',
  icon3: 'ios-arrow-forward',
};

export default [
  {
    title: 'A challenge',
    properties: { ...walk, padding: true },
    taps: [
      { on: '.picture', raises: 'leftIconClick' },
      { on: '.close', raises: 'rightIconClick' },
      { on: 'tw-link-with-icon .text', raises: 'checkEvent' },
    ],
  },
  { title: 'Without a title', properties: { ...walk, componentText: '', text: '' } },
] satisfies Sample[];
