import type { Sample } from '../../showcase/samples.ts';

const spanish = { actionTitle1: 'Cancelar', actionTitle2: 'Guardar', icon: 'f09-edit-r.svg' };

export default [
  {
    title: 'A note',
    properties: {
      ...spanish,
      componentTitle: 'Nota del cliente',
      text: 'Prefiere que le llamen por la tarde.\nTiene un perro grande.',
      maxLength: 250,
    },
    taps: [
      { on: '.edit', raises: 'click' },
      {
        on: '.actions button:last-child',
        raises: 'updatedText',
        detail: 'Prefiere que le llamen por la tarde.\nTiene un perro grande.',
      },
    ],
  },
  {
    title: 'Nothing written yet',
    properties: {
      ...spanish,
      componentTitle: 'Acuerdos de la visita',
      placeholder: 'Lo que han hablado',
      actionColor1: '#636366',
      padding: true,
    },
    taps: [{ on: '.edit', raises: 'click' }],
  },
] satisfies Sample[];
