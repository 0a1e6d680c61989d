import type { Sample } from '../../showcase/samples.ts';

const home = { tag: 'Hogar' };

export default [
  {
    title: 'Filters to take away',
    properties: {
      elementsList: [home, { tag: 'Pendientes de firma' }, { tag: 'Vencen en los próximos treinta días' }],
    },
    taps: [{ on: '.tag', raises: 'update', detail: home }],
  },
  {
    title: 'Fixed',
    properties: {
      elementsList: [
        { tag: 'Auto', hideCloseIcon: true },
        { tag: 'Vida', hideCloseIcon: true },
      ],
    },
    taps: [{ on: '.tag', raises: 'update', detail: { tag: 'Auto', hideCloseIcon: true } }],
  },
  { title: 'None', properties: { elementsList: [] } },
] satisfies Sample[];
