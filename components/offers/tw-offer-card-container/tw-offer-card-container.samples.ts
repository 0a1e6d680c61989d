import type { Sample } from '../../showcase/samples.ts';

const head = {
  padding: true,
  componentText: 'Hogar completo',
  rightText: '18,50 €',
  description: 'al mes',
  icon: 'ios-arrow-forward',
};

export default [
  {
    title: 'A head alone',
    properties: { ...head, type: 'basic', shadowPresence: true },
    taps: [
      { on: '.title', raises: 'cardClick' },
      { on: '.icon', raises: 'iconClick' },
    ],
  },
  {
    title: 'With more to read',
    properties: {
      ...head,
      type: 'complex',
      closedText: 'Ver lo que cubre',
      openedText: 'Ver menos',
      iconClosed: 'ios-arrow-down',
      iconOpened: 'ios-arrow-up',
    },
    content: '<p style="margin: 0; padding: 16px">Agua, robo, incendio y responsabilidad civil.</p>',
    style: 'display: block; --color-text-opened: #1c1c1e; --color-icon-opened: #1c1c1e',
    taps: [{ on: '.bar', raises: 'readMoreClick' }],
  },
] satisfies Sample[];
