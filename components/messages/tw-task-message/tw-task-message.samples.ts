import type { Sample } from '../../showcase/samples.ts';

const taskTypeArray = [
  { typeText: 'Llamada', color: 'blue' },
  { typeText: 'Renovación', color: 'green' },
  { typeText: 'Impago', color: 'red' },
  { typeText: 'Otros', color: 'violet' },
];

export default [
  {
    title: 'A person by initials, kinds and a time',
    properties: {
      text: 'Ana Pérez Gil',
      subtext:
        'Renovar el seguro de hogar y preguntar por el coche nuevo de su hija, que cumple dieciocho en abril',
      showInitials: true,
      showImage: true,
      initials: 'APG',
      avatarBgColor: 'red',
      showDateLabel: true,
      dateLabel: '03/05/2026 09:05',
      taskTypeArray,
      padding: true,
    },
    taps: [{ on: '.subtitle', raises: 'cardClick' }],
  },
  {
    title: 'A person by picture',
    properties: {
      text: 'Luis Ortega',
      subtext: 'Visita en su oficina',
      profileImg: './assets/img/icons/default.jpg',
      showImage: true,
      padding: true,
    },
  },
  {
    title: 'A notification, not read yet',
    properties: {
      text: 'Le han asignado dos tareas',
      subtext: 'Ambas son para hoy',
      isNotification: true,
      isUnread: true,
      profileImg: './assets/img/icons/Pin-Green-Dot.svg',
      padding: true,
    },
  },
] satisfies Sample[];
