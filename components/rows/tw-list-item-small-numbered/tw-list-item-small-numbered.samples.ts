import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A place',
    properties: {
      rankingNumber: 1,
      picture: 'agent-example',
      name: 'Ana Pérez Gil',
      agentScore: 1250,
      padding: true,
    },
  },
  {
    title: "The agent's own",
    properties: {
      rankingNumber: 12,
      picture: 'agent-example',
      name: 'Luis Ortega',
      iconTwo: 'g58-favourite-full',
      agentScore: 980,
      isHighlighted: true,
      isSticky: true,
      padding: true,
    },
  },
  {
    title: 'A long name, and two icons',
    properties: {
      rankingNumber: 104,
      picture: 'agent-example',
      name: 'María de los Ángeles Fernández de la Vega',
      icon: 'bookmark',
      iconTwo: 'g58-favourite',
      agentScore: '12.345',
      agentScoreUnit: 'puntos',
      padding: true,
    },
  },
] satisfies Sample[];
