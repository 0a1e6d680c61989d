import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A document',
    properties: {
      typeFile: 'application/pdf',
      fileName: 'Parte amistoso del 12 de marzo.pdf',
      xIcon: 'close',
      padding: true,
    },
    taps: [
      { on: '.type', raises: 'update' },
      { on: '.delete', raises: 'delete' },
    ],
  },
  {
    title: 'A picture',
    properties: {
      imageToSet: './assets/img/banner2-mediador.png',
      fileName: 'Daños en el techo',
      xIcon: 'close',
    },
    taps: [{ on: '.file', raises: 'update' }],
  },
] satisfies Sample[];
