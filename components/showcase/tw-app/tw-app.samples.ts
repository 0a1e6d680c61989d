import type { Row, Sample } from '../samples.ts';

export const row = { encapsulation: 'none', states: '' } satisfies Row;

export default [{ title: 'Nothing at this address, which is none of its own' }] satisfies Sample[];
