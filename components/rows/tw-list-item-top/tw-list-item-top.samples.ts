import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A title with a badge, an icon and help',
    properties: {
      firstTitle: 'Mis clientes',
      subtitle: 'Con una póliza que vence este mes',
      badgeActive: true,
      badgetitle: '12',
      badgeBgColor: '#3c3c43',
      iconActive: true,
      icon: 'f09-edit-r',
      tooltipActive: true,
      tooltipText: 'Solo los de su propia cartera.',
      iconTwo: 'g54-info-outline-r',
      padding: true,
    },
    taps: [
      { on: '.title', raises: 'checkEvent' },
      { on: 'tw-badge', raises: 'checkEvent' },
      { on: '.list-row > button', raises: 'checkEvent' },
      { on: '.tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  { title: 'Small', properties: { firstTitle: 'Últimos avisos', small: true, padding: true } },
  {
    title: 'Long texts',
    properties: {
      firstTitle: 'Comunidades de propietarios de Alcalá de Henares y de Guadalajara',
      subtitle:
        'Pendientes de la firma del presidente y de la del administrador de la finca desde el pasado lunes por la tarde',
      iconActive: true,
      icon: 'f09-edit-r',
      padding: true,
    },
  },
] satisfies Sample[];
