import type { Sample } from '../../showcase/samples.ts';

const itemOptions = [
  { text: 'Archivar', color: '#e5e5ea', icon: 'tw-i-f36-policy-documents-r', iconQDX: true },
  { text: 'Llamar', color: '#1f7a35', icon: './assets/img/icons/g12-phone-w.svg' },
];

export default [
  {
    title: 'Two buttons under a message: swipe it to the left',
    properties: {
      componentTitle: 'Parte del hogar: falta el presupuesto',
      body: 'El perito ha pasado esta mañana y necesita el presupuesto del fontanero antes del viernes.',
      date: '2026-03-05T09:07:00',
      userLine: true,
      user: 'Ana Pérez Gil',
      iconUser: 'default.jpg',
      iconRight: 'ios-arrow-forward',
      padding: true,
      itemOptions,
    },
    taps: [
      { on: '.body', raises: 'elementClickEvent' },
      { on: '.touch-target', raises: 'onClick' },
    ],
  },
  {
    title: 'A notification',
    properties: {
      componentTitle: 'Mañana vencen tres recibos de su cartera',
      primaryTitle: 'Recibos',
      body: 'Llame hoy a los clientes que pagan en la oficina.',
      isNotification: true,
      isUnread: true,
      redDot: './assets/img/icons/Pin-Green-Dot.svg',
      dateText: { today: 'Hoy', yesterday: 'Ayer' },
      padding: true,
      itemOptions,
    },
  },
] satisfies Sample[];
