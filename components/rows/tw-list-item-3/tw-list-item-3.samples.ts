import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A number, cut to five characters',
    properties: { componentTitle: 'Pólizas vigentes', isActive: true, number: '1234567', padding: true },
    taps: [{ on: '.number', raises: 'checkEvent' }],
  },
  {
    title: 'No number yet',
    properties: { componentTitle: 'Siniestros abiertos', padding: true },
    taps: [{ on: '.number', raises: 'checkEvent' }],
  },
  {
    title: 'A long title, and a whole number on a ground of its own',
    properties: {
      componentTitle: 'Primas cobradas en lo que va de año, con impuestos',
      isActive: true,
      number: '1.250.400 €',
      truncateTo: 0,
      backgroundColor: '#f2f2f7',
      padding: true,
    },
  },
] satisfies Sample[];
