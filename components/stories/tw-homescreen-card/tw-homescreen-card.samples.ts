import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'componentText:S componentTitle:S=title titleDescription:S description:S icon1:S icon2:S iconFooter:S footerTitle:S padding:B',
} satisfies Row;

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
