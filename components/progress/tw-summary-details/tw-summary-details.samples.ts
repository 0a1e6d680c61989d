import type { Sample } from '../../showcase/samples.ts';

const icons = './assets/img/icons/';

export default [
  {
    title: 'A trip',
    properties: {
      canvasData: [
        { data: 62, color: '#72cdb9' },
        { data: 26, color: '#e9573d' },
        { data: 12, color: '#7b98b1' },
      ],
      widthCanvas: 100,
      timeSpentOnTravel: '0:53:8',
      timeSubtitle: '31,4 km',
      icon1: `${icons}highlighted.svg`,
      icon2: `${icons}g73-clock.svg`,
      icon3: `${icons}directions.svg`,
      textFirstIcon: '2 frenadas',
      textSecondIcon: '12 min parado',
      textThirdIcon: '3 giros',
    },
  },
] satisfies Sample[];
