import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'The days of a week',
    properties: {
      radioButtons: [
        { day: 'Lunes', selected: true },
        { day: 'Martes' },
        { day: 'Miércoles', selected: true },
        { day: 'Jueves' },
        { day: 'Viernes' },
        { day: 'Sábado' },
        { day: 'Domingo' },
      ],
      padding: true,
    },
    taps: [
      { on: 'button', raises: 'dayEvent', detail: { day: 'Lunes', selected: false } },
      { on: 'button', raises: 'dayEvent', detail: { day: 'Lunes', selected: true } },
    ],
  },
] satisfies Sample[];
