import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With what can be done there',
    properties: {
      componentTitle: 'Oficina de Alcalá',
      text1: 'Calle Mayor, 12',
      text2: '28801 Alcalá de Henares',
      text3: 'Lunes a viernes, de 9:00 a 14:00',
      icon: 'directions',
      textIcon1: 'Ir',
      icon1: 'g12-phone-r',
      textIcon2: 'Llamar',
      padding: true,
    },
    taps: [
      { on: '.caption', raises: 'selectedFirstIcon' },
      { on: '.action:last-child img', raises: 'selectedSecondIcon' },
    ],
  },
  {
    title: 'Long lines, which may take two',
    properties: {
      componentTitle:
        'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares, portal izquierdo',
      text1: 'Edificio de oficinas junto a la estación de tren, entrada por el aparcamiento',
      text2: '28801 Alcalá de Henares',
      moreLineSubtitle: true,
      icon1: 'g12-phone-r',
      textIcon2: 'Llamar',
      padding: true,
    },
    taps: [{ on: '.action', raises: 'selectedSecondIcon' }],
  },
] satisfies Sample[];
