import type { Sample } from '../../showcase/samples.ts';

const week = ['Domingo', 'Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado'];

export default [
  {
    title: 'A week',
    properties: {
      week,
      weekTable: [
        { weekdays: 'Lunes', time1: '09:00', time2: '14:00', time3: '16:00', time4: '19:00' },
        { weekdays: 'Martes', time1: '09:00', time2: '14:00', time3: '16:00', time4: '19:00' },
        { weekdays: 'Miércoles', time1: '09:00', time2: '14:00' },
        { weekdays: 'Jueves', time1: '09:00', time2: '14:00', time3: '16:00', time4: '19:00' },
        { weekdays: 'Viernes', time1: '09:00', time2: '15:00' },
      ],
      weekendTable: { weekenddays: 'Sábado - Domingo', time1: '10:00', time2: '13:00' },
      closedText: 'Cerrado',
    },
  },
  {
    title: 'The same hours every day, in small text, and a closed weekend',
    properties: {
      week,
      singleView: true,
      weekTable: [{ weekdays: 'Lunes a viernes', time1: '09:00', time2: '14:00' }],
      weekendTable: { weekenddays: 'Sábado - Domingo' },
      closedText: 'Cerrado',
      isTextSmall: true,
    },
  },
] satisfies Sample[];
