import type { Sample } from '../../showcase/samples.ts';

const knownFaults = { 'color-contrast': 'White on the bright colours of the look' };

export default [
  {
    title: 'The same hours every day',
    properties: {
      openingTime: 'Horario de urgencias',
      weekTable: { weekdays: 'Todos los días', time1: '00:00', time2: '23:59' },
      open: 'Abierto',
      closed: 'Cerrado',
      badgeActive: true,
    },
    taps: [{ on: 'tw-badge', raises: 'checkEvent' }],
    knownFaults,
  },
  {
    title: 'In small text, without a badge',
    properties: {
      openingTime: 'Horario de consulta',
      weekTable: { weekdays: 'Lunes a viernes', time1: '09:00', time2: '14:00' },
      weekendTable: { weekenddays: 'Saturday-Sunday' },
      closedText: 'Cerrado',
      isTextSmall: true,
      padding: true,
    },
  },
] satisfies Sample[];
