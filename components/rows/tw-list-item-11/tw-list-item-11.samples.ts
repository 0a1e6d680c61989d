import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'An icon of the library',
    properties: {
      text1: 'Foto de perfil',
      icon1: 'avatar-empty',
      qdxIcon: true,
      link: 'Cambiar',
      padding: true,
    },
    taps: [
      { on: '.avatar', raises: 'icon1Clicked' },
      { on: '.link', raises: 'photoSelected' },
    ],
  },
  {
    title: 'Long texts, and a picture with an address of its own',
    properties: {
      text1: 'Documento de identidad del presidente',
      icon1: './assets/img/icons/default.jpg',
      link: 'Elegir otro archivo',
      padding: true,
    },
  },
] satisfies Sample[];
