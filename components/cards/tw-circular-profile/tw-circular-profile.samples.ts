import type { Sample } from '../../showcase/samples.ts';

const properties = { placeholder: 'Su nombre', link: 'Cambiar la foto', backgroundColor: '#c5281c' };

export default [
  {
    title: 'Before anything is known',
    properties,
    taps: [
      { on: '.avatar', raises: 'eventImgProfile' },
      { on: '.link', raises: 'eventlink' },
    ],
  },
  {
    title: 'With an icon and its text',
    properties: {
      ...properties,
      imgProfile: './assets/img/icons/default.jpg',
      valueInput: 'Ana Pérez Gil',
      icon: 'g12-phone-w.svg',
      textIcon: 'Llamar a la oficina',
    },
    taps: [{ on: '.icon', raises: 'eventIcon' }],
  },
  {
    title: 'A name that only can be read',
    properties: { valueInput: 'Ana Pérez', backgroundColor: '#3c3c43', inputDiasable: true },
  },
] satisfies Sample[];
