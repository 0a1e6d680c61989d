import type { Sample } from '../../showcase/samples.ts';

export default [
  { title: 'Ten minutes', properties: {} },
  { title: 'Small', properties: { size: 'small', count: 3 } },
] satisfies Sample[];
