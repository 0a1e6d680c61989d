import type { Sample } from '../../showcase/samples.ts';

const chips = (...texts: string[]) => texts.map((text, index) => ({ text, active: index === 1 }));
const many = chips('Hogar', 'Auto', 'Comunidades de propietarios', 'Salud', 'Vida y ahorro', 'Decesos');

export default [
  {
    title: 'In one line',
    properties: { text: 'Sus preferencias', moreText: 'Más', filters: many },
    taps: [{ on: '.filter-item', raises: 'selectedFilter' }],
  },
  { title: 'Wrapped', properties: { multipleLineAsset: true, filters: many } },
] satisfies Sample[];
