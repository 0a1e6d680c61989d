import type { Sample } from '../../showcase/samples.ts';

const figures = (...values: (number | string)[]) =>
  ['Nuevas', 'Renovadas', 'Primas'].map((detailTitle, index) => ({
    detailTitle,
    detailValue: values[index],
  }));

const properties = {
  padding: true,
  legendVisible: true,
  showDetails: true,
  colors: ['#c5281c', '#72cdb9', '#7b98b1', '#b25000'],
  dataSet: [
    { sectionTitle: 'Auto', sectionPercentage: 10, detailsLegend: figures(4, 6, '3.120 €') },
    { sectionTitle: 'Hogar', sectionPercentage: 30, detailsLegend: figures(12, 18, '12.450 €') },
    { sectionTitle: 'Vida', sectionPercentage: 20, detailsLegend: figures(2, 18, '8.000 €') },
    { sectionTitle: 'Salud', sectionPercentage: 1, detailsLegend: figures(0, 1, '720 €') },
  ],
};

export default [
  {
    title: 'Policies by branch',
    properties: { ...properties, initialCentralValue: 61 },
  },
  {
    title: 'With lines between the slices, and the total',
    properties: {
      ...properties,
      isDetailedConfig: true,
      showTotal: true,
      totalValueDescription: 'Pólizas en vigor',
    },
  },
] satisfies Sample[];
