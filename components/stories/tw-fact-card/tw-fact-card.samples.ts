import type { Sample } from '../../showcase/samples.ts';

const texts = ['Daños por agua', 'Robo, también en el trastero', 'Responsabilidad frente a los vecinos'];

export default [
  {
    title: 'Framed, with a link',
    properties: {
      isCard: true,
      padding: true,
      titleUp: 'Lo que cubre',
      componentSubtitle: 'Su seguro de hogar incluye:',
      texts,
      textLink: 'Ver todo',
      iconLink: 'ios-arrow-forward',
    },
    taps: [{ on: 'tw-link-with-icon .text', raises: 'checkEvent' }],
  },
  { title: 'The list alone', properties: { texts, hideLinkWithIcon: true } },
] satisfies Sample[];
