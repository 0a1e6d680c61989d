import type { Sample } from '../../showcase/samples.ts';

const labelsX = ['Ene', 'Feb', 'Mar', 'Abr', 'May', 'Jun', 'Jul', 'Ago', 'Sep', 'Oct', 'Nov', 'Dic'];
const taps = [{ on: 'canvas', raises: 'dataClick' }];

export default [
  {
    title: 'Percentages of a year',
    properties: {
      labelsX,
      chartData: [42, 48, 55, 51, 63, 70, 66, 58, 74, 81, 78, 90],
      startLineGradientColor: 'var(--corvanta)',
      endLineGradientColor: '#1f7a35',
      unit: '%',
    },
    taps,
  },
  {
    title: 'Thousands of euros',
    properties: {
      labelsX: ['2022', '2023', '2024', '2025'],
      chartData: [8200, 14_750, 12_300, 23_900],
      unit: '€',
      unitPosition: 'left',
      showCompactNumber: true,
      padding: true,
    },
  },
] satisfies Sample[];
