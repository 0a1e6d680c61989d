import type { Row, Sample } from '../samples.ts';

export const row = {
  encapsulation: 'none',
  states: 'arrayText disable disableCheckbox open',
} satisfies Row;

export default [{ title: 'Choose a range' }] satisfies Sample[];
