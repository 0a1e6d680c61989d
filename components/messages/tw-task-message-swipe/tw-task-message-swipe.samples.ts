import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Two buttons under a task: swipe it to the left',
    properties: {
      text: 'Ana Pérez Gil',
      subtext: 'Renovar el seguro de hogar',
      showInitials: true,
      showImage: true,
      initials: 'AP',
      showDateLabel: true,
      dateLabel: '2026-05-03T09:05:00',
      taskTypeArray: [{ typeText: 'Llamada', color: 'blue' }],
      padding: true,
      taskOptions: [
        { text: 'Aplazar', color: '#e5e5ea', icon: 'tw-i-g73-clock', iconQDX: true },
        { text: 'Llamar', color: '#1f7a35', icon: './assets/img/icons/g12-phone-w.svg' },
      ],
    },
    taps: [{ on: '.subtitle', raises: 'cardEvent' }],
  },
] satisfies Sample[];
