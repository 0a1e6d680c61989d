import type { Sample } from '../../showcase/samples.ts';

const dataToSet = [
  { color: '#c5281c', value: 124, textTitle: 'Auto', textSubtitle: 'Pólizas en vigor' },
  { color: '#e8973a', value: 86, textTitle: 'Hogar', textSubtitle: 'Pólizas en vigor' },
  { color: '#4a7fa5', value: 12, textTitle: 'Vida' },
];

export default [
  {
    title: 'With texts and a legend',
    properties: {
      dataToSet,
      leftText: '222',
      rightText: 'pólizas en su cartera',
      showCentralText: true,
      showLegend: true,
    },
  },
  { title: 'Bar alone', properties: { dataToSet: dataToSet.slice(0, 2) } },
  {
    title: 'Nothing to divide',
    properties: {
      dataToSet: dataToSet.map((item) => ({ ...item, value: 0 })),
      leftText: '0',
      rightText: 'pólizas en su cartera',
      showCentralText: true,
    },
  },
] satisfies Sample[];
