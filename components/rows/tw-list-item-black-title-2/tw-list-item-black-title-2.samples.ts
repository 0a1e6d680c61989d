import type { Sample } from '../../showcase/samples.ts';

const taps = [
  { on: '.subtitle', raises: 'textEvent' },
  { on: '.subtitle', raises: 'checkEvent' },
];

export default [
  {
    title: 'A person by initials',
    properties: {
      componentTitle: 'Ana Pérez Gil',
      titleAdditionalScript: '(2)',
      subtitle: 'Hogar y auto, renovación en marzo',
      iconLeftActive: true,
      isNameBox: true,
      nameBox: { firstLetter: 'A', secondLetter: 'P', isBoxRed: true },
      badgeActive: true,
      badgetitle: 'Activa',
      badgeBgColor: '#1f7a35',
      padding: true,
    },
    taps,
  },
  {
    title: 'A picture and an icon',
    properties: {
      componentTitle: 'Luis Ortega',
      subtitle: 'Cliente desde 2019',
      iconLeftActive: true,
      imageBigSize: true,
      icon: './assets/img/icons/default.jpg',
      iconRightActive: true,
      ionicIcon: true,
      icon1: 'ios-arrow-forward',
      padding: true,
    },
    taps: [...taps, { on: '.touch-target', raises: 'rightIconEvent' }],
  },
  {
    title: 'Long texts, and an image at the end',
    properties: {
      componentTitle:
        'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares, portal izquierdo',
      subtitle:
        'Pendiente de la firma del presidente y de la del administrador de la finca desde el pasado lunes',
      image: './assets/img/icons/default.jpg',
      imagePosition: 'right',
      colorBg: 'grey',
      padding: true,
    },
  },
] satisfies Sample[];
