import type { Sample } from '../../showcase/samples.ts';

const chartData = [
  {
    chartData: [0, 18, 26, 35, 41, 50],
    lineColor: '#c5281c',
    text1: 'Auto',
    text2: '+12 %',
    text3: 'Objetivo alcanzado',
    percentageColor: 'green',
  },
  {
    chartData: [5, 9, 17, 22, 20, 31],
    lineColor: '#0a5cc2',
    text1: 'Hogar',
    text2: '−3 %',
    text3: 'Faltan 14 pólizas',
    percentageColor: 'red',
  },
  {
    chartData: [2, 4, 4, 9, 12, 15],
    lineColor: '#1f7a35',
    text1: 'Vida y ahorro',
    text2: '0 %',
    text3: 'Como el año pasado',
    percentageColor: 'grey',
  },
];

export default [
  {
    title: 'With a legend and titles',
    properties: {
      chartData,
      xAxisData: ['Enero', 'Febrero', 'Marzo', 'Abril', 'Mayo', 'Junio'],
      yAxisData: ['100 %', '80 %', '60 %', '40 %', '20 %'],
      xAxisText: 'Primer semestre',
      yAxisText: 'Objetivo',
      showLegend: true,
    },
    taps: [
      { on: '.box', raises: 'legendClick', detail: 0 },
      { on: '.box', raises: 'legendClick', detail: 0 },
    ],
  },
] satisfies Sample[];
