import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a badge and an icon',
    properties: {
      firstTitle: 'Póliza de hogar 1234567',
      category: 'Siniestro',
      icon: 'a74-house-r',
      iconLeftActive: true,
      badgeActive: true,
      badgetitle: 'Abierto',
      colorbadge: '#1f7a35',
      rightIconActive: true,
      icon1: 'ios-arrow-forward',
      padding: true,
    },
    taps: [
      { on: '.title', raises: 'itemClick' },
      { on: '.category', raises: 'checkEvent' },
    ],
  },
  {
    title: 'With more lines and a note',
    properties: {
      firstTitle: 'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares',
      category: 'Renovación',
      thirdText: 'Multirriesgo de comunidades con garantía ampliada de daños por agua',
      fourthText: 'Vence el 31 de marzo',
      notificationText: 'Falta la firma del presidente',
      boxColorNotification: '#fdecea',
      notificationTextColor: '#a01010',
      iconLeftActive: true,
      icon: 'f36-policy-documents-r',
      fontRoman: true,
      rightIconActive: true,
      isIonicIcon: false,
      icon1: 'chevron-right-new',
      padding: true,
    },
  },
] satisfies Sample[];
