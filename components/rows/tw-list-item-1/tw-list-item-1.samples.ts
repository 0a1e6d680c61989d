import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A note, a picture and a glyph',
    properties: {
      componentTitle: 'Recibos',
      subtitle: '3 pendientes',
      iconLeft: 'f36-policy-documents-r',
      icon: 'ios-arrow-forward',
      padding: true,
    },
    taps: [
      { on: '.list-row > img', raises: 'checkEvent' },
      { on: '.subtitle', raises: 'checkEvent' },
      { on: 'tw-ionicon', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Long texts, and a picture at the end',
    properties: {
      componentTitle: 'Comunidad de Propietarios de la Calle Mayor, 12',
      subtitle: 'pendiente de la firma del presidente',
      icon: 'chevron-right-new',
      isIonicIcon: false,
      padding: true,
    },
    taps: [{ on: '.list-row > img', raises: 'checkEvent' }],
  },
] satisfies Sample[];
