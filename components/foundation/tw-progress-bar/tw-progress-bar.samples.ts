import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'The tasks of the day',
    properties: {
      padding: true,
      progressBar: 38,
      topLeftLabel: 'Tareas completadas',
      topRightLabel: '3 / 8',
    },
  },
  {
    title: 'Never fuller than full, in colours of the page',
    properties: {
      progressBar: 150,
      topLeftLabel: 'Objetivo anual',
      topLeftLabelColor: '#1f7a35',
      topRightLabel: '150 %',
      bottomLeftLabel: 'Enero',
      bottomRightLabel: 'Diciembre',
      progressBarColor: '#1f7a35',
      backgroundColor: '#f2f2f7',
    },
  },
  {
    title: 'Nothing done yet, with a long text',
    properties: {
      progressBar: 0,
      topLeftLabel: 'Tareas prioritarias completadas por todos los agentes de la oficina',
      topRightLabel: '0 / 124',
      bottomRightLabel: 'Actualizado a las 9:30',
    },
  },
] satisfies Sample[];
