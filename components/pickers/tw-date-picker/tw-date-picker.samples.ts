import type { Sample } from '../../showcase/samples.ts';

const spanish = { locale: 'es', isMondayFirst: true, setCustomTodayDate: '2026-03-12' };

export default [
  {
    title: 'Days or weeks',
    properties: { ...spanish, preSelectedDate: '10/03/2026', dailyText: 'Día', weeklyText: 'Semana' },
    taps: [
      {
        on: '.day:nth-child(4)',
        raises: 'selectedDateEvent',
        detail: { startDate: '12/03/2026', endDate: '' },
      },
      {
        on: '.view',
        raises: 'selectedDateEvent',
        detail: { startDate: '09/03/2026', endDate: '15/03/2026' },
      },
    ],
  },
  {
    title: 'Days, weeks or months, with room of its own for the whole month',
    properties: {
      ...spanish,
      moreOptionCalendar: true,
      dailyText: 'Diario',
      weeklyText: 'Semanal',
      monthlyText: 'Mensual',
      preSelectedDate: '10/03/2026',
      preSelectedViewType: 3,
      isFixedHeight: false,
    },
  },
] satisfies Sample[];
