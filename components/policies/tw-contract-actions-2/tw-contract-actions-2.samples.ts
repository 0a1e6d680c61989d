import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'An action',
    properties: { icon: 'f02-open-claims-r.svg', text: 'Dar un parte' },
    taps: [{ on: 'button', raises: 'eventIconText' }],
  },
] satisfies Sample[];
