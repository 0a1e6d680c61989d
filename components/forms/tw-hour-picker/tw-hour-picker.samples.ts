import type { Sample } from '../../showcase/samples.ts';

export default [
  { title: 'The hour of a visit', properties: { componentTitle: 'Hora de la visita', padding: true } },
] satisfies Sample[];
