import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a picture and the percentage',
    properties: {
      componentText: 'Renovaciones de comunidades de propietarios',
      icon: 'a74-house-r',
      progressBarValue: '64%',
      progressBarColor: '#c5281c',
      percentageLabel: '64 %',
      padding: true,
    },
  },
  { title: 'Nothing yet', properties: { title: 'Vida', progressBarColor: '#c5281c' } },
] satisfies Sample[];
