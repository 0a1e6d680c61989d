import type { Sample } from '../../showcase/samples.ts';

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
