import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Six digits',
    properties: { numbers: 6, prefilledValues: '4071' },
    taps: [{ on: '#digit-4', raises: 'twFocus', detail: '' }],
  },
  {
    title: 'Wrong, and masked',
    properties: {
      numbers: 4,
      prefilledValues: '4071',
      isMasked: true,
      positioning: 'left',
      showError: true,
      typeError: 'El código no es correcto.',
    },
  },
  {
    title: 'On a coloured background',
    properties: { numbers: 4, isBackground: true, padding: true },
    style: 'padding: 16px; background: #c5281c',
  },
] satisfies Sample[];
