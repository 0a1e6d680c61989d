import type { Row, Sample } from '../../showcase/samples.ts';

export const row = { properties: 'componentTitle:S=title componentText:S padding:B' } satisfies Row;

export default [
  { title: 'The hour of a visit', properties: { componentTitle: 'Hora de la visita', padding: true } },
] satisfies Sample[];
