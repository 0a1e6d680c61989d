import type { Sample } from '../../showcase/samples.ts';

export default [
  { title: 'In the size of its place', style: 'width: 200px; height: 20px' },
] satisfies Sample[];
