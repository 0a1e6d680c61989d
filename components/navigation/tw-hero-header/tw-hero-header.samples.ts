import type { Sample } from '../../showcase/samples.ts';

const icons = 'assets/img/icons';
const style = 'display: block; background: #3c3c43';

const call = {
  icon: `${icons}/g12-phone-w.svg`,
  alt: 'Llamar',
  label: 'Llamar',
  showIcon: true,
  notification: false,
};
const write = {
  ...call,
  icon: `${icons}/f17-envelope-white.svg`,
  alt: 'Escribir',
  label: 'Escribir',
  notification: true,
};

const carmen = {
  urlImage: `${icons}/agent-example.svg`,
  name: 'Carmen',
  surname: 'Navarro Ibáñez',
  text: 'Oficina de la calle Mayor',
  isTextUnderlined: true,
  badge: true,
  badgeTitle: 'Disponible',
  badgeBgColor: 'white',
  badgeIcon: `${icons}/green-tick.svg`,
  agentIcons: [call, write],
};
const omar = {
  agentInitials: 'OA',
  name: 'Omar El Amrani',
  multipleBadge: [
    { badgeTitle: 'Ahorro', badgeBgColor: 'white' },
    { badgeTitle: 'Vida', badgeBgColor: 'white' },
  ],
  agentIcons: [],
};

export default [
  {
    title: 'Two agents, each with their own actions',
    wide: true,
    properties: { agentsImage: [carmen, omar] },
    style,
    taps: [
      { on: '.agent .picture', raises: 'agentClick' },
      { on: '.action-icon', raises: 'agentClick', detail: call },
      { on: '.badges button', raises: 'cardClick' },
    ],
    knownFaults: { 'color-contrast': 'The second agent waits beside the header' },
  },
  {
    title: 'One agent, and quick actions over the edge',
    wide: true,
    properties: {
      agentsImage: [omar],
      isCtaConfiguration: true,
      isSubtitleSmall: true,
      ctas: [
        { id: 'call', icon: `${icons}/g12-phone-r.svg`, text: 'Llamar' },
        { id: 'claim', icon: `${icons}/f02-open-claims-r.svg`, text: 'Dar un parte' },
      ],
    },
    style: `${style}; margin-bottom: 80px`,
    taps: [{ on: '.quick-actions .action', raises: 'clickedCta', detail: 'call' }],
  },
] satisfies Sample[];
