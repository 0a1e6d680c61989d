import type { Sample } from '../../showcase/samples.ts';

const spanish = { locale: 'es', isMondayFirst: true, confirmButton: 'Aceptar', cancelButton: 'Cancelar' };

export default [
  {
    title: 'One day, with limits and days that can’t be chosen',
    properties: {
      ...spanish,
      setDateSelected: '18/03/2026',
      minDate: '09/03/2026',
      maxDate: '24/04/2026',
      dateDisable: ['19/03/2026', '20/03/2026'],
      areDaysOfOtherMonthsSelectable: true,
      automaticScrollToCurrentYear: true,
    },
    taps: [
      { on: '.day:nth-child(18)', raises: 'selectedDate', detail: '12/03/2026' },
      { on: '.confirm', raises: 'dateOutPut', detail: '12/03/2026' },
      { on: '.cancel', raises: 'dateOutPut', detail: 'cancel' },
    ],
  },
  {
    title: 'A range of days',
    properties: {
      ...spanish,
      twoDate: true,
      startDate: '10/03/2026',
      endDate: '20/03/2026',
      startLabel: 'Desde',
      endLabel: 'Hasta',
      placeholderFormat: 'dd/mm/aaaa',
    },
    taps: [
      {
        on: '.confirm',
        raises: 'dateOutPut',
        detail: { start: '10/03/2026', end: '20/03/2026' },
      },
    ],
  },
] satisfies Sample[];
