import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A subtitle in large windows',
    properties: {
      icon: {
        iconName: 'a74-house-r',
        iconDescription: 'Hogar',
        subtitle: 'Para la casa y todo lo que hay en ella',
      },
    },
    taps: [
      { on: 'img', raises: 'event' },
      { on: '.text', raises: 'event' },
    ],
  },
  {
    title: 'Beside the icon in large windows',
    properties: {
      icon: { iconName: 'a09-car-insurance-r', iconDescription: 'Auto' },
      componentAlignment: 'left',
      iconSizeSmall: true,
      isTextRed: true,
      padding: true,
    },
  },
  {
    title: 'A large icon and a long text',
    properties: {
      icon: {
        iconName: 'e18-connected-people-r',
        iconDescription: 'Multirriesgo de comunidades de propietarios de Alcalá de Henares',
      },
      iconSizeBig: true,
      textSizeBig: true,
    },
  },
] satisfies Sample[];
