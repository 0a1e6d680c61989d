import type { Sample } from '../../showcase/samples.ts';

const items = [
  { icon: 'tab-menu02-home', text: 'Mis Tareas', destination: 'main/home/tasks', highlighted: true },
  {
    icon: 'tab-menu01-appointment',
    text: 'Mi Agenda',
    destination: 'main/home/schedule',
    highlighted: false,
  },
  {
    icon: 'tab-menu03-portfolio',
    text: 'Mis Planes',
    destination: 'main/home/portfolio',
    highlighted: false,
  },
  {
    icon: 'tab-menu03-performance',
    text: 'Mis Objetivos',
    destination: 'main/home/performance',
    highlighted: false,
  },
];

export default [
  {
    title: 'Four tabs',
    properties: { navigationItems: items },
    taps: [
      {
        on: 'button:nth-child(3)',
        raises: 'destination',
        detail: { destination: 'main/home/portfolio', index: 2 },
      },
      {
        on: 'button:nth-child(3)',
        raises: 'destination',
        detail: { destination: 'main/home/portfolio', index: 2 },
      },
    ],
  },
  { title: 'Three tabs', properties: { navigationItems: items.slice(0, 3) } },
  {
    title: 'Long texts',
    properties: {
      navigationItems: items.map((item) => ({ ...item, text: `${item.text} de la oficina` })),
    },
  },
] satisfies Sample[];
