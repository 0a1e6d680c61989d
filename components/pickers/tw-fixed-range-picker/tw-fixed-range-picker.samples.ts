import type { Sample } from '../../showcase/samples.ts';

const spanish = {
  locale: 'es',
  monthlyText: 'Mensual',
  quarterlyText: 'Trimestral',
  annualText: 'Anual',
  referenceYear: 2026,
};

export default [
  {
    title: 'A month',
    properties: { ...spanish, preSelectedMonth: { monthName: 'Sep', relatedYear: '2026' } },
    taps: [{ on: '.cell', raises: 'monthClicked', detail: { type: 'monthly', month: 'Ene', year: '2026' } }],
  },
  {
    title: 'A quarter',
    properties: { ...spanish, tabsSelected: 1, preSelectedQuarter: { index: 4 } },
    taps: [
      {
        on: '.cell:nth-child(8)',
        raises: 'quarterClicked',
        detail: { type: 'quarterly', startMonth: 'Jul', endMonth: 'Sept', year: '2026' },
      },
    ],
  },
  {
    title: 'A year',
    properties: {
      ...spanish,
      tabsSelected: 2,
      startingYear: 2015,
      endingYear: 2040,
      preSelectedYear: '2026',
    },
    taps: [{ on: '.cell', raises: 'yearClicked', detail: { type: 'yearly', year: '2015' } }],
  },
] satisfies Sample[];
