import type { Sample } from '../../showcase/samples.ts';

const appointment = {
  redLabel: '09:30 - 10:15',
  blackLabel: 'Visita a Ana Pérez',
  greyLabel: 'Calle Mayor, 12, Alcalá de Henares',
};

export default [
  { title: 'An appointment', properties: { appointment } },
  {
    title: 'With free time after it',
    properties: { appointment: { ...appointment, freeHours: '2 horas libres' } },
  },
] satisfies Sample[];
