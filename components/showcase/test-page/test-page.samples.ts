import type { Sample } from '../samples.ts';

export default [{ title: 'Choose a range' }] satisfies Sample[];
