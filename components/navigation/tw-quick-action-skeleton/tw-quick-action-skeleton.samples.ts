import type { Sample } from '../../showcase/samples.ts';

export default [{ title: 'While the actions load' }] satisfies Sample[];
