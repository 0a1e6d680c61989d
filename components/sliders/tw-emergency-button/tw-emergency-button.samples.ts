import type { Sample } from '../../showcase/samples.ts';

const style = 'display: block; height: 120px';

export default [
  {
    title: 'An icon at the left edge',
    properties: { icon: 'g12-phone-w', text: 'Emergencias', bottomPage: '40px' },
    style,
    taps: [{ on: 'button', raises: 'checkEvent' }],
  },
  {
    title: 'A text at the right edge',
    properties: { buttonPosition: 'right', text: 'Emergencias' },
    style,
  },
] satisfies Sample[];
