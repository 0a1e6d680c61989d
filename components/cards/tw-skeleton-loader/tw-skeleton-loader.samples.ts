import type { Sample } from '../../showcase/samples.ts';

export default [
  { title: 'A policy', properties: { detailType: 'policy', padding: true } },
  { title: 'A claim', properties: { detailType: 'claim', padding: true } },
  { title: 'Anything else', properties: { padding: true } },
] satisfies Sample[];
