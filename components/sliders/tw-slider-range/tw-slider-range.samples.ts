import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'One unit for one, another for more',
    properties: {
      leftLabel: 1,
      rightLabel: 30,
      step: 1,
      unit: 'año',
      isDoubleUnit: true,
      secondUnit: 'años',
      initialValue: 20,
    },
  },
  {
    title: 'In the middle, with the unit before the number',
    properties: {
      rightLabel: 5000,
      step: 250,
      unit: '€',
      unitPosition: 'left',
      textCenter: true,
      initialValue: 1000,
      padding: true,
    },
    taps: [{ on: 'tw-sliding-range', raises: 'update', detail: 2500 }],
  },
] satisfies Sample[];
