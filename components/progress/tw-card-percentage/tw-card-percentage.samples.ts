import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Three parts and their total',
    properties: {
      topText: 'Objetivo anual de nueva producción',
      topTextActive: true,
      bottomTextActive: true,
      padding: true,
      dataToSet: [
        { color: '#c5281c', value: 33.3 },
        { color: '#e8973a', value: 33.3 },
        { color: '#4a7fa5', value: 33.3 },
      ],
    },
  },
  { title: 'Nothing yet', properties: { bottomTextActive: true } },
] satisfies Sample[];
