import type { Sample } from '../../showcase/samples.ts';

const first = {
  redLabel: '09:30 - 10:15',
  blackLabel: 'Visita a Ana Pérez',
  greyLabel: 'Calle Mayor, 12, Alcalá de Henares',
};
const second = {
  redLabel: '10:30 - 11:00',
  blackLabel: 'Llamada a la Comunidad de Propietarios de la Calle Mayor',
  greyLabel:
    'Renovación del seguro de la finca: el presidente pide una comparación de las tres ofertas, con y sin la garantía de daños por agua, y quiere saber cuánto tardaría en cambiar de compañía si la junta lo decide en marzo.',
  freeHours: '2 horas libres',
};
const appointments = [
  first,
  second,
  { redLabel: '13:00 - 14:00', blackLabel: 'Comida con Luis Ortega', greyLabel: 'Oficina' },
];

export default [
  {
    title: 'A day',
    properties: { appointments, padding: true },
    taps: [
      { on: '.red', raises: 'appointmentSelected', detail: first },
      { on: '.gap', raises: 'appointmentSelected', detail: second },
    ],
  },
] satisfies Sample[];
