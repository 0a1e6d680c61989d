import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Three pages',
    wide: true,
    properties: { backLabel: 'Volver', breadcrumbs: ['Seguros', 'Hogar', 'Multirriesgo de comunidades'] },
    taps: [{ on: '.previous', raises: 'goBackTo', detail: 1 }],
  },
  {
    title: 'Two pages',
    properties: { backLabel: 'Volver', breadcrumbs: ['Seguros', 'Auto'] },
    taps: [{ on: '.previous', raises: 'goBack' }],
  },
] satisfies Sample[];
