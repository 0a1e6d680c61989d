import type { Sample } from '../../showcase/samples.ts';

const dataToSet = [
  { color: '#72cdb9', value: 25, textTitle: 'Renta fija' },
  { color: '#c5281c', value: 45, textTitle: 'Renta variable' },
  { color: '#7b98b1', value: 30, textTitle: 'Inmuebles' },
];

export default [
  {
    title: 'With its legend',
    properties: {
      dataToSet,
      showLegend: true,
      showCentralText: true,
      textTitle: '12.450 €',
      textSubtitle: 'invertidos',
      padding: true,
    },
  },
  {
    title: 'As wide as its place',
    properties: { dataToSet, showCentralText: true, textTitle: '12.450 €', textSubtitle: 'invertidos' },
  },
] satisfies Sample[];
