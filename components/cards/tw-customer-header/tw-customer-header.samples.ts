import type { Sample } from '../../showcase/samples.ts';

const properties = {
  imagePath: './assets/img/icons/default.jpg',
  customerName: 'Ana',
  customerSurname: 'Pérez',
};

export default [
  {
    title: 'Over a picture',
    properties: { ...properties, backgroundImage: './assets/img/banner1-mediador.png' },
    taps: [{ on: '.avatar', raises: 'imageClick' }],
  },
  {
    title: 'Long names',
    properties: {
      ...properties,
      customerName: 'María de los Ángeles',
      customerSurname: 'Fernández de Córdoba',
    },
  },
] satisfies Sample[];
