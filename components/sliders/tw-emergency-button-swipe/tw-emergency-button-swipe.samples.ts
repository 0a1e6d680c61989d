import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'On a white page',
    properties: { text: 'Desliza para llamar', iconSwipe: 'g12-phone-r', isBackgroundWhite: true },
  },
  {
    title: 'On a coloured page, with a long text',
    properties: {
      text: 'Desliza para llamar a la asistencia en carretera',
      iconSwipe: 'g12-phone-r',
      padding: true,
    },
    style: 'background: #c5281c',
  },
] satisfies Sample[];
