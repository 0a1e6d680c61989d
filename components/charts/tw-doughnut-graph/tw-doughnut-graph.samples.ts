import type { Sample } from '../../showcase/samples.ts';

const dataToSet = [
  { data: 30, color: '#72cdb9' },
  { data: 50, color: 'var(--corvanta)' },
  { data: 20, color: '#7b98b1' },
];

export default [
  { title: 'The largest share', properties: { dataToSet } },
  {
    title: 'A text of the page, larger',
    properties: {
      dataToSet,
      initialCentralValue: '12,5 km',
      heightCanvas: 140,
      widthCanvas: 140,
      large: true,
    },
  },
] satisfies Sample[];
