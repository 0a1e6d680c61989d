import type { Sample } from '../../showcase/samples.ts';

const now = { setCustomCurrentHour: 10, setCustomCurrentMinute: 45 };

export default [
  {
    title: 'A day, with times that are taken',
    properties: {
      ...now,
      setDateSelected: '31/12/2026',
      setTimeSelected: '01:10',
      hourDisabled: ['01:30', '00:30 31/12/2026'],
      maxHour: '18:00',
    },
    taps: [
      {
        on: '[id="00:00"] button',
        raises: 'hourOutPut',
        detail: { hour: '00:00', date: [{ day: 31, month: 12, year: 2026 }] },
      },
      { on: '.arrow-right-column', raises: 'dateOutPut' },
    ],
  },
  {
    title: 'Without its day',
    properties: { ...now, isDateHidden: true, setTimeSelected: '00:30', minHour: '00:30' },
  },
] satisfies Sample[];
