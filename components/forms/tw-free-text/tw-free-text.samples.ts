import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'componentTitle:S=title componentText:S text:S* maxLength:N placeholder:S actionTitle1:S actionColor1:S actionTitle2:S actionColor2:S icon:S padding:B enableBlurFlag:B',
  methods: 'isTouched isDirty isPristine',
} satisfies Row;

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
