import type { Sample } from '../../showcase/samples.ts';

const both = { isLeftLabelPresent: true, isRightLabelPresent: true, padding: true };

export default [
  {
    title: 'Two percentages',
    properties: {
      ...both,
      topText: 'Objetivo de Auto',
      leftDataSet: [{ color: '#c5281c', value: 40 }],
      rightDataSet: [{ color: '#3a6b8c', value: 72.5 }],
    },
  },
  {
    title: 'In several parts, the same on both sides',
    properties: {
      ...both,
      topText: 'Hogar: nueva producción y renovaciones de este año y del anterior',
      leftDataSet: [
        { color: '#c5281c', value: 25 },
        { color: '#3a6b8c', value: 15 },
      ],
      rightDataSet: [
        { color: '#c5281c', value: 25 },
        { color: '#3a6b8c', value: 15 },
      ],
    },
  },
  {
    title: 'Nothing to compare with',
    properties: {
      topText: 'Vida',
      leftDataSet: [{ color: '#c5281c', value: 100 }],
      isLeftLabelPresent: true,
      defaultTextNoBar: 'Sin datos del año anterior',
    },
  },
] satisfies Sample[];
