import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties: 'text:S gifIcon:S isActive:B modalTarget:O',
  methods: 'create dismiss',
} satisfies Row;

export default [
  {
    title: 'Over the element that it is given',
    properties: { text: 'Cargando las tareas', gifIcon: 'loading', isActive: true, modalTarget: '@frame' },
    style: 'display: block; height: 180px',
  },
] satisfies Sample[];
