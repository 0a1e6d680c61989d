import type { Row, Sample } from '../../showcase/samples.ts';

export const row = { properties: 'size:S count:N* updateInterval:N=countdowneach' } satisfies Row;

export default [
  { title: 'Ten minutes', properties: {} },
  { title: 'Small', properties: { size: 'small', count: 3 } },
] satisfies Sample[];
