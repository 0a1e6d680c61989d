import type { Sample } from '../../showcase/samples.ts';

const shownIn = (...breakpoints: string[]): Sample => ({
  title: `In ${breakpoints.join(' and ')}`,
  properties: { breakpoints },
  content: `<p>Se ve en ${breakpoints.join(' y ')}</p>`,
});

export default [
  shownIn('S', 'M'),
  shownIn('L', 'XL'),
  {
    title: 'In every size, but only in a browser',
    properties: { breakpoints: ['S', 'M', 'L', 'XL'], platform: 'browser' },
    content: '<p>Se ve en el navegador</p>',
  },
] satisfies Sample[];
