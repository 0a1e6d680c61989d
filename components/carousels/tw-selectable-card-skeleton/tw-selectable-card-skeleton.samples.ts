import type { Sample } from '../../showcase/samples.ts';

export default [{ title: 'In the size of the card' }] satisfies Sample[];
