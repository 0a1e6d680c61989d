import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'All lines',
    properties: {
      firstTitle: 'Seguro de hogar',
      secondtitle: 'Calle Mayor, 12, Alcalá de Henares',
      subtitle: 'Póliza 0451 223 118',
      date: 'Vence el 14 de marzo de 2027',
      iconLeftActive: true,
      iconLeft: 'a74-house-r',
      badgeActive: true,
      badgetitle: 'Activa',
      badgeBgColor: '#1f7a35',
      iconActive: true,
      icon: 'ios-arrow-forward',
      padding: true,
    },
    taps: [
      { on: '.list-row > img', raises: 'checkEvent' },
      { on: 'tw-badge', raises: 'checkEvent' },
      { on: 'tw-ionicon', raises: 'checkEvent' },
      { on: '.date', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Long texts',
    properties: {
      firstTitle: 'Multirriesgo de comunidades de propietarios',
      secondtitle: 'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares, portal izquierdo',
      subtitle:
        'Pendiente de la firma del presidente y de la del administrador de la finca desde el pasado lunes por la tarde',
      badgeActive: true,
      badgetitle: 'Pendiente',
    },
  },
  {
    title: 'Long texts, each on one line',
    properties: {
      firstTitle: 'Multirriesgo de comunidades de propietarios',
      secondtitle: 'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares',
      date: 'Renovada el 14 de marzo de 2026 por un año más',
      iconActive: true,
      icon: 'chevron-right-new',
      isIonicIcon: false,
      padding: true,
    },
  },
] satisfies Sample[];
