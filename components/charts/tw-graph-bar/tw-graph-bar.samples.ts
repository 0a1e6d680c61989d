import type { Sample } from '../../showcase/samples.ts';

const graphBarData = [
  { value: 1234.5, backgroundColor: '#7b98b1', label: 'Prima neta' },
  { value: 420, backgroundColor: '#1f7a35', label: 'Responsabilidad civil' },
  { value: 60.2, backgroundColor: 'var(--corvanta)', label: 'Impuestos' },
  { value: 12.3, backgroundColor: '#b25000', label: 'Recargos' },
];
const currency = { currencySymbol: '€', currencyPosition: 'right' };

export default [
  { title: 'A total of four parts', properties: { graphBarData, ...currency, padding: true } },
  {
    title: 'Below a benchmark',
    properties: {
      graphBarData: [
        { value: 300, backgroundColor: '#7b98b1' },
        { value: 200, backgroundColor: '#72cdb9', label: 'Este mes' },
      ],
      ...currency,
      benchmark: { value: 1000, backgroundColor: '#c5281c', label: 'Objetivo' },
      showCompactNumber: true,
    },
  },
  { title: 'Without values at the axis', properties: { graphBarData, lateralNumberNotPresent: true } },
] satisfies Sample[];
