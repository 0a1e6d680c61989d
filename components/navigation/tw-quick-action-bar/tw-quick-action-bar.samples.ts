import type { Sample } from '../../showcase/samples.ts';

const icons = 'assets/img/icons';

const ctas = [
  { id: 'call', icon: `${icons}/g12-phone-r.svg`, text: 'Llamar' },
  { id: 'claim', icon: `${icons}/f02-open-claims-r.svg`, text: 'Dar un parte' },
  { id: 'visit', icon: `${icons}/g02-message-r.svg`, text: 'Escribir a su agente' },
];

const agents = [
  { id: 1, image: `${icons}/agent-example.svg`, name: 'Su agente', surname: 'Carmen Navarro Ibáñez' },
  { id: 2, image: `${icons}/agent-example.svg`, name: 'Su gestor', surname: 'Omar El Amrani' },
];

export default [
  {
    title: 'Three actions and, in large windows, two agents',
    wide: true,
    properties: { ctas, agents },
    taps: [
      { on: '.action:nth-child(2) .label', raises: 'clickedCta', detail: 'claim' },
      { on: '.action img', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Still loading',
    wide: true,
    properties: { isLazyLoadingActive: true, isCtaAnimationPresent: true, isAgentAnimationPresent: true },
  },
] satisfies Sample[];
