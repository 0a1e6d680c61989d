import type { Sample } from '../../showcase/samples.ts';

export default [{ title: 'In the size of its place', style: 'width: 48px; height: 48px' }] satisfies Sample[];
