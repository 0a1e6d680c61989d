import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Six at most',
    properties: {
      titleComponent: 'Redes sociales',
      socialIcons: ['uno', 'dos', 'tres', 'cuatro', 'cinco', 'seis', 'siete'].map((name, index) => ({
        showIcon: index !== 1,
        icon: './assets/img/icons/default.jpg',
        urlAddress: `https://${name}.example`,
      })),
      padding: true,
    },
    taps: [{ on: 'button', raises: 'checkEvent', detail: 'https://uno.example' }],
  },
] satisfies Sample[];
