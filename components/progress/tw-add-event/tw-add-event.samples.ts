import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Below a line of events',
    properties: {
      topText: '¿Ha ocurrido algo más desde la visita del perito?',
      iconLink: 'add-circle',
      textLink: 'Añadir un suceso',
      padding: true,
    },
    taps: [
      { on: '.icon', raises: 'iconEvent', detail: 'the tap' },
      { on: '.text', raises: 'textEvent', detail: 'the tap' },
    ],
  },
] satisfies Sample[];
