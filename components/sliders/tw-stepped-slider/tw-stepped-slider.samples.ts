import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Coloured from the start',
    properties: { steps: ['Nulo', 'Bajo', 'Medio', 'Alto', 'Total'], initialIndex: 3 },
    taps: [{ on: 'tw-sliding-range', raises: 'update', detail: 2 }],
  },
  {
    title: 'Coloured from the middle',
    properties: {
      steps: ['Peor', 'Algo peor', 'Igual', 'Algo mejor', 'Mejor'],
      isStartFromCenter: true,
      initialIndex: 1,
      leftLabel: 'Menos cobertura',
      rightLabel: 'Más cobertura',
    },
  },
] satisfies Sample[];
