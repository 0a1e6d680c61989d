import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Turned with a tap',
    properties: {
      padding: true,
      text: '24 pólizas',
      text1: 'Vencimiento',
      iconArrowDown: 'ios-arrow-down',
      iconArrowUp: 'ios-arrow-up',
    },
    taps: [
      { on: 'button', raises: 'eventIconArrow', detail: true },
      { on: 'button', raises: 'eventIconArrow', detail: false },
    ],
  },
  {
    title: 'On a colour',
    properties: { padding: true, text: 'Clientes', text1: 'Nombre', backgroundColor: 'var(--grey-50)' },
  },
] satisfies Sample[];
