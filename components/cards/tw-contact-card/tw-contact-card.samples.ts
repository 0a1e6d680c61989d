import type { Sample } from '../../showcase/samples.ts';

const properties = {
  topText: 'Su agente',
  textTitle: 'Luis Ortega Marín',
  firstSubtitle: 'Oficina de Alcalá de Henares',
  secondSubtitle: 'De lunes a viernes, de 9 a 14 horas',
};

export default [
  {
    title: 'A picture with a notice',
    properties: {
      ...properties,
      imgLeft: './assets/img/icons/default.jpg',
      imgNotifyActive: true,
      imgNotify: './assets/img/icons/circle-green.svg',
      imgLabel: 'ios-information-circle-outline',
    },
    taps: [
      { on: '.avatar', raises: 'selectedImage' },
      { on: '.notice', raises: 'selectedImage' },
      { on: '.top button', raises: 'selectedIcon' },
    ],
  },
  {
    title: 'A glyph',
    properties: { ...properties, avatarType: 'icon', iconLeft: 'ios-contact', thirdSubtitle: '912 345 678' },
    taps: [{ on: '.avatar', raises: 'selectedIcon' }],
  },
  {
    title: 'Initials, and long texts',
    properties: {
      ...properties,
      avatarType: 'initial',
      initial: 'MF',
      topText: 'Responsable de las comunidades de propietarios de la zona este',
      textTitle: 'María de los Ángeles Fernández de Córdoba y Álvarez de las Asturias',
      firstSubtitle: 'Oficina principal de Alcalá de Henares, planta segunda',
    },
    taps: [{ on: '.initial', raises: 'selectedInitial' }],
  },
] satisfies Sample[];
