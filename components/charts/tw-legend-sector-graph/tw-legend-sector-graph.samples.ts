import type { Sample } from '../../showcase/samples.ts';

const legend = [
  { sectionTitle: 'Hogar', sectionPercentage: 50, color: '#72cdb9' },
  { sectionTitle: 'Auto', sectionPercentage: 33, color: '#c5281c' },
  { sectionTitle: 'Vida', sectionPercentage: 10, color: '#7b98b1' },
  { sectionTitle: 'Salud', sectionPercentage: 7, color: '#b25000' },
];

export default [
  { title: 'Sections', properties: { legend: legend.slice(0, 3) } },
  {
    title: 'With the total, in small windows',
    properties: {
      legend,
      showTotal: true,
      graphInfo: {
        totalValue: 60,
        totalValueDescription: 'Pólizas en vigor',
        sectionValueArray: [30, 20, 6, 4],
      },
    },
  },
  {
    title: 'The figures of a section',
    properties: {
      showSectionClicked: true,
      sectionName: 'Hogar',
      dotColor: '#72cdb9',
      detailedLegend: [
        { detailTitle: 'Nuevas', detailValue: 12 },
        { detailTitle: 'Renovadas', detailValue: 18 },
        { detailTitle: 'Primas', detailValue: '12.450 €' },
        { detailTitle: 'Bajas', detailValue: 0 },
      ],
    },
  },
] satisfies Sample[];
