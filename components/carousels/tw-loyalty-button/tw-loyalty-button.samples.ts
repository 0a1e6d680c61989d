import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a value',
    properties: { titleText: 'Puntos', secondaryText: '320' },
    taps: [{ on: 'button', raises: 'checkEvent' }],
  },
  {
    title: 'Small, with a picture',
    properties: { titleText: 'Regalos', icon: 'e14-family-w.svg', isSmallSize: true },
  },
  {
    title: 'The title above the value',
    properties: { titleText: 'Puntos', secondaryText: '320', isLoyaltyConfiguration: true },
  },
] satisfies Sample[];
