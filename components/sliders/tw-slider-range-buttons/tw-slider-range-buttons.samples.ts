import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'The number follows the thumb',
    properties: {
      componentText: 'Capital asegurado',
      rightLabel: 60000,
      step: 5000,
      unit: '€',
      initialValue: 20000,
    },
    taps: [{ on: 'button', raises: 'twSlideChange', detail: 15000 }],
  },
  {
    title: 'A long unit, at the end of the line',
    properties: { rightLabel: 500, step: 50, unit: 'kilómetros', initialValue: 500 },
  },
  {
    title: 'The number in the middle, with the unit before it',
    properties: {
      rightLabel: 100,
      step: 10,
      unit: '€',
      unitPosition: 'left',
      textCenter: true,
      padding: true,
    },
  },
] satisfies Sample[];
