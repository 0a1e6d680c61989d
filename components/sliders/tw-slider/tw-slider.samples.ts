import type { Sample } from '../../showcase/samples.ts';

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
