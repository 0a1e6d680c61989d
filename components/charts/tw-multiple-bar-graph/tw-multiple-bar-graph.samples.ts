import type { Sample } from '../../showcase/samples.ts';

const dataSet = [
  { label: 'Enero', data: [12, 8], barTopLabel: '20' },
  { label: 'Febrero', data: [18, 4], barTopLabel: '22' },
  { label: 'Marzo', data: [9, 14], barTopLabel: '23' },
  { label: 'Abril', data: [1], barTopLabel: '1' },
  { label: 'Mayo', data: [16, 11], barTopLabel: '27' },
  { label: 'Junio', data: [21, 9], barTopLabel: '30' },
];
const colors = ['#7b98b1', 'var(--corvanta)'];

export default [
  {
    title: 'A tap chooses a bar',
    properties: { dataSet, colors, enableClick: true, enablePointers: true, preselectedBar: 1 },
    taps: [{ on: 'canvas', raises: 'dataClick' }],
  },
  {
    title: 'Up to a given value, in thousands',
    properties: {
      dataSet: [
        { label: 'Vida y ahorro', data: [12_000, 9000] },
        { label: 'Hogar', data: [26_500] },
        { label: 'Auto', data: [31_000, 4000] },
      ],
      colors,
      maxValue: 50_000,
      showCompactNumber: true,
      showVerticalGrid: false,
      padding: true,
    },
  },
] satisfies Sample[];
