import type { Sample } from '../../showcase/samples.ts';

const spanish = { locale: 'es', confirmButton: 'Confirmar', cancelButton: 'Cancelar' };

export default [
  {
    title: 'A day, with half hours that are taken',
    properties: {
      ...spanish,
      setDateSelected: '31/12/2026',
      setTimeSelected: '10:10',
      setCustomCurrentTime: '09:45',
      hourDisabled: ['11:00 31/12/2026', '11:30 31/12/2026', '12:00 01/01/2027'],
    },
    taps: [
      { on: '.confirm', raises: 'hourOutput', detail: { time: '10:00', date: '31/12/2026' } },
      {
        on: '.hour:text("10:30")',
        raises: 'selectedHour',
        detail: { time: '10:30', date: '31/12/2026' },
      },
      { on: '.cancel', raises: 'hourOutput', detail: 'cancel' },
    ],
  },
  {
    title: 'Office hours, without the day',
    properties: {
      ...spanish,
      isDateHidden: true,
      minHour: '08:15',
      maxHour: '17:45',
      setCustomCurrentTime: '09:45',
    },
    taps: [{ on: '.hour', raises: 'selectedHour', detail: { time: '08:00' } }],
  },
] satisfies Sample[];
