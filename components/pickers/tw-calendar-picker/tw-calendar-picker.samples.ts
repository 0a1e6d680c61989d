import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Periods, with an icon beside them',
    properties: {
      timeArray: [
        { title: 'Hoy', subtitle: '25 dic', selected: true },
        { title: 'Semana', subtitle: '21–27 dic' },
        { title: 'Mes', subtitle: 'Diciembre' },
      ],
      icon: 'g15-appointment',
      iconActive: true,
    },
    taps: [
      { on: '.segment:nth-child(2)', raises: 'change', detail: 'Semana' },
      { on: '.touch-target', raises: 'iconSelect' },
    ],
  },
  {
    title: 'A text and pictures',
    properties: {
      timeArray: [
        { title: 'Todo' },
        { title: 'daily.svg', isIcon: true, selected: true },
        { title: 'weekly.svg', isIcon: true },
        { title: 'monthly.svg', isIcon: true },
      ],
      padding: true,
    },
    taps: [{ on: '.segment:nth-child(3)', raises: 'change', detail: 'weekly.svg' }],
  },
] satisfies Sample[];
