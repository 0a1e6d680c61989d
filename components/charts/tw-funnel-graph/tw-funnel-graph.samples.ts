import type { Sample } from '../../showcase/samples.ts';

const stage = (value: number, titleText: string, bodyPercentageText: string) => ({
  value,
  titleText,
  bodyText: String(value),
  bodyPercentageText,
  percentageColor: '#1f7a35',
  descriptionText: 'este mes',
});

const won = stage(25, 'Ventas cerradas', '25 %');
const colorPattern = ['#7b98b1', '#72cdb9', '#c5281c'];

export default [
  {
    title: 'From the first contact to the sale',
    properties: {
      colorPattern,
      legendData: [
        won,
        stage(100, 'Clientes contactados', '100 %'),
        stage(50, 'Visitas concertadas', '50 %'),
      ],
    },
    taps: [{ on: '.sections button:last-child', raises: 'chartClick', detail: won }],
  },
  {
    title: 'Without texts',
    properties: {
      colorPattern,
      showLegend: false,
      legendData: [stage(8, 'Leads', ''), stage(3, 'Ventas', '')],
    },
  },
] satisfies Sample[];
