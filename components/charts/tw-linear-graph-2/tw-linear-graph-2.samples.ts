import type { Sample } from '../../showcase/samples.ts';

const taps = [{ on: 'canvas', raises: 'dataClick' }];

export default [
  {
    title: 'Months, one of them marked',
    properties: {
      chartData: [1230, 1430, 1560, 1220, 1710, 1650],
      labelsX: ['2025/01/15', '2025/02/15', '2025/03/15', '2025/04/15', '2025/05/15', '2025/06/15'],
      showSelectedInfo: true,
      selectedData: 2,
      unit: '€',
    },
    taps,
  },
  {
    title: 'Around zero',
    properties: {
      chartData: [-4, 3, 6, -1],
      labelsX: ['1.er trimestre', '2.º trimestre', '3.er trimestre', '4.º trimestre'],
      activeColor: 'var(--corvanta)',
      padding: true,
    },
  },
] satisfies Sample[];
