import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a badge and an icon',
    properties: {
      componentTitle: 'Póliza de hogar 1234567',
      category: 'Siniestro',
      icon: 'a74-house-r',
      iconLeftActive: true,
      badgeActive: true,
      badgetitle: 'Abierto',
      colorbadge: '#1f7a35',
      rightIconActive: true,
      icon1: 'ios-arrow-forward',
      padding: true,
      swipeButton: 'Llamar',
      swipeIcon: 'g12-phone-w',
    },
    taps: [
      { on: '.title', raises: 'itemClick' },
      { on: '.category', raises: 'checkEvent' },
    ],
  },
] satisfies Sample[];
