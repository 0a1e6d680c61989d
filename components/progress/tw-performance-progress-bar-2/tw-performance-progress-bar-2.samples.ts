import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'componentTitle:S=title componentText:S icon:S progressBarValue:S progressBarColor:S percentageLabel:S padding:B',
} satisfies Row;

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
