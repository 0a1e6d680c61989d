import type { Sample } from '../../showcase/samples.ts';

const open = {
  icon: 'g73-clock',
  circleColor: 'var(--grey-22)',
  hasCircleShadow: true,
  isActive: true,
  textLabel: 'Pendientes',
  secondLabel: '12',
};

export default [
  {
    title: 'One of three is active',
    properties: {
      ext: '.svg',
      padding: true,
      statusBadgeItems: [
        open,
        {
          icon: 'green-tick',
          circleColor: '#e3f4e6',
          isActive: false,
          textLabel: 'Gestionadas',
          secondLabel: '48',
        },
        {
          icon: 'g59-exclamation-mark-r',
          circleColor: '#fbe9e7',
          isActive: false,
          textLabel: 'Vencidas',
          secondLabel: '3',
        },
      ],
    },
    taps: [{ on: '.active', raises: 'badgeSelected', detail: open }],
    knownFaults: { 'color-contrast': 'What is not active is dimmed' },
  },
] satisfies Sample[];
