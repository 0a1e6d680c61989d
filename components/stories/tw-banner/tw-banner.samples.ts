import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a field and a button',
    wide: true,
    properties: {
      componentText: 'Le llamamos',
      description: 'Un agente le explica sus opciones en cinco minutos.',
      inputText: 'Su teléfono',
      inputPlaceholder: '600 000 000',
      buttonText: 'Llámenme',
    },
    taps: [{ on: 'tw-primary-button button', raises: 'buttonClicked' }],
  },
  {
    title: 'Beside a picture',
    wide: true,
    properties: {
      leftImage: 'assets/img/icons/f24-find-agent-w.svg',
      componentText: 'Su oficina, más cerca',
      description: 'Abrimos también los sábados.',
      rightDescription: 'Calle Mayor, 12',
      transparentButtonText: 'Pedir cita',
    },
  },
] satisfies Sample[];
