import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'An icon with its caption',
    properties: { icon: 'a74-house-r', text: 'Hogar' },
    taps: [
      { on: '.circle', raises: 'event' },
      { on: '.label', raises: 'event' },
    ],
  },
  {
    title: 'A tile with a long text',
    properties: { icon: 'e18-connected-people-r', text: 'Comunidades de propietarios', padding: true },
  },
] satisfies Sample[];
