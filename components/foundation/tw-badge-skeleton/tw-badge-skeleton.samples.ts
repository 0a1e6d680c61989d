import type { Sample } from '../../showcase/samples.ts';

export default [{ title: 'In the size of its place', style: 'width: 60px; height: 24px' }] satisfies Sample[];
