import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A message with its sender',
    properties: {
      componentTitle: 'Parte del hogar: falta el presupuesto',
      body: 'El perito ha pasado esta mañana y necesita el presupuesto del fontanero antes del viernes para cerrar el parte. Si no llega a tiempo, lo dejará abierto hasta la semana siguiente y avisará al cliente.',
      date: '2026-03-05T09:07:00',
      userLine: true,
      user: 'Ana Pérez Gil',
      iconUser: 'default.jpg',
      leftIconActive: true,
      leftIcon: 'highlighted',
      isIcon: true,
      icon: 'a74-house-r',
      iconRight: 'ios-arrow-forward',
      padding: true,
    },
    taps: [
      { on: '.body', raises: 'elementClickEvent' },
      { on: '.touch-target', raises: 'onClick' },
    ],
  },
  {
    title: 'A notification of today, not read yet',
    properties: {
      componentTitle: 'Mañana vencen tres recibos de su cartera',
      primaryTitle: 'Recibos',
      body: 'Llame hoy a los clientes que pagan en la oficina: sus pólizas quedan en suspenso a los treinta días.',
      isNotification: true,
      isUnread: true,
      redDot: './assets/img/icons/Pin-Green-Dot.svg',
      dateText: { today: 'Hoy', yesterday: 'Ayer' },
      black: true,
      padding: true,
    },
  },
  {
    title: 'Tags in place of the body',
    properties: {
      componentTitle: 'Renovaciones de marzo',
      infoTag: ['Multirriesgo del hogar', 'Auto', 'Vida', 'Salud', 'Decesos'],
      date: '03/05/2021 10:30',
      isImportant: true,
      iconRight: 'ios-arrow-forward',
      padding: true,
    },
  },
] satisfies Sample[];
