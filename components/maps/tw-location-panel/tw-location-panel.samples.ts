import type { Sample } from '../../showcase/samples.ts';

const place = { lat: 40.42, lng: -3.7018, address: 'Calle de la Montera, 24, 28013 Madrid' };

export default [
  {
    title: 'With a link and an icon',
    properties: {
      ...place,
      positionLabel: 'Lugar del siniestro',
      iconLeft: 'f24-find-agent-r',
      textLink: 'Cómo llegar',
      iconLink: 'md-navigate',
      padding: true,
    },
    taps: [
      { on: '.icon', raises: 'iconClicked', detail: 'the tap' },
      { on: '.address', raises: 'checkEvent', detail: 'the tap' },
      { on: 'tw-link-with-icon .text', raises: 'checkEvent', detail: 'the tap' },
    ],
  },
  { title: 'A map that stands still', properties: { ...place, mapGesture: false } },
  { title: 'Before the place is known', properties: { address: 'Buscando la dirección…' } },
] satisfies Sample[];
