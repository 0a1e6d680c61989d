import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Over the element that it is given',
    properties: { text: 'Cargando las tareas', gifIcon: 'loading', isActive: true, modalTarget: '@frame' },
    style: 'display: block; height: 180px',
  },
] satisfies Sample[];
