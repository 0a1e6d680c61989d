import type { Row, Sample } from '../../showcase/samples.ts';

export const row = { properties: 'padding:B initialValue:N leftLabel:S rightLabel:S' } satisfies Row;

export default [
  {
    title: 'With a mark, and what its ends mean',
    properties: { initialValue: 7, leftLabel: 'Nada probable', rightLabel: 'Muy probable' },
  },
  {
    title: 'No mark yet',
    properties: { padding: true },
    taps: [{ on: 'tw-sliding-range', raises: 'update', detail: 5 }],
  },
] satisfies Sample[];
