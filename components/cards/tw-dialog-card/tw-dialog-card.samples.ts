import type { Sample } from '../../showcase/samples.ts';

const dialogCardList = [
  {
    titleUp: 'Lo que cubre',
    texts: [
      'Daños por agua, también los del vecino',
      'Robo, con lo que se rompa al entrar y el cambio de las cerraduras',
      'Incendio',
    ],
  },
  { titleUp: 'Lo que no cubre', texts: ['Goteras por falta de mantenimiento'] },
];

export default [
  { title: 'Grey, with space around it', properties: { dialogCardList, padding: true } },
  { title: 'White', properties: { dialogCardList, isBackgroundWhite: true } },
] satisfies Sample[];
