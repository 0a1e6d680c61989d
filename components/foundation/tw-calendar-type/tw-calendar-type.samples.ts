import type { Sample } from '../../showcase/samples.ts';

const today = { setCustomCurrentDay: 12, setCustomCurrentMonth: 3, setCustomCurrentYear: 2026 };

export default [
  {
    title: 'Opens at today',
    properties: { ...today, isMondayFirst: true },
    taps: [{ on: '.adjust-col:nth-of-type(11)', raises: 'dateOutPut', detail: '05/03/2026' }],
  },
  {
    title: 'A selected day, and days that can’t be picked',
    properties: {
      ...today,
      isMondayFirst: true,
      setDateSelected: '18/03/2026',
      minDate: '09/03/2026',
      maxDate: '27/03/2026',
      dateDisable: ['19/03/2026'],
    },
    taps: [{ on: '.border-current-day', raises: 'dateOutPut', detail: '12/03/2026' }],
  },
  {
    title: 'Names of the page’s own, weeks from Sunday',
    properties: {
      setDateSelected: '14/02/2026',
      monthNames: ['gen', 'febr', 'març', 'abr', 'maig', 'juny', 'jul', 'ag', 'set', 'oct', 'nov', 'des'],
      daysNames: ['dg', 'dl', 'dt', 'dc', 'dj', 'dv', 'ds'],
    },
  },
] satisfies Sample[];
