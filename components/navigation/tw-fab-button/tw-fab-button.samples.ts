import type { Sample } from '../../showcase/samples.ts';

const icons = { telephone: 'g12-phone-r', chat: 'g01-ask-question-r', info: 'g54-info-outline-r' };
const style = 'display: block; height: 230px';

export default [
  {
    title: 'An agent who is there',
    properties: {
      ...icons,
      imagePath: 'assets/img/icons/agent-example.svg',
      presence: true,
      colorDot: 'var(--green-10)',
    },
    style,
    taps: [
      { on: '.round', raises: 'click' },
      { on: '.menu input', raises: 'redirect' },
    ],
  },
  { title: 'Without a picture', properties: icons, style },
] satisfies Sample[];
