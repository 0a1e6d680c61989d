import type { Sample } from '../../showcase/samples.ts';

const icons = './assets/img/icons/';

export default [
  {
    title: 'A trip with a stop',
    properties: {
      arrayOfSteps: [
        {
          icon: `${icons}circle-green.svg`,
          text: 'Calle Mayor, 12, Alcalá de Henares',
          hour: '2026-03-05T09:05:00',
        },
        {
          icon: `${icons}circle-orange.svg`,
          text: 'Frenada brusca en la autovía del Nordeste',
          hour: '2026-03-05T09:31:00',
        },
        {
          icon: `${icons}i-am-here.svg`,
          text: 'Paseo de la Castellana, 81, Madrid',
          hour: '2026-03-05T09:58:00',
        },
      ],
      padding: true,
    },
  },
] satisfies Sample[];
