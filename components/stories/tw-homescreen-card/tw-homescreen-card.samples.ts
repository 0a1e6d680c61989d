import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A piece of news, to close',
    properties: {
      componentText: 'NUEVO',
      titleDescription: 'Ya puede firmar en el móvil',
      description: 'Sin papeles y sin pasar por la oficina.',
      icon1: 'ios-close',
      icon2: 'f36-policy-documents-r',
      iconFooter: 'ios-arrow-forward',
      footerTitle: 'Ver cómo se hace',
    },
    taps: [
      { on: '.picture', raises: 'checkEvent' },
      { on: '.footer', raises: 'checkEventFooter' },
      { on: 'header button', raises: 'remove' },
    ],
  },
] satisfies Sample[];
