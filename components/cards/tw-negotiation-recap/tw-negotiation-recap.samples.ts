import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'To tick',
    properties: {
      textTitle: 'Hogar completo',
      firstTitleSubtitle: 'Calle Mayor, 12',
      textDescription: '412,80 € al año',
      firstTextDescriptionSubtitle: 'Pago único en marzo',
      isIconCheckbox: true,
    },
    taps: [
      { on: '.check', raises: 'booleanCheck', detail: true },
      { on: '.check', raises: 'twClick', detail: false },
      { on: '.check', raises: 'emitCardClick' },
    ],
  },
  {
    title: 'Long texts, with a badge and options',
    properties: {
      badgeActive: true,
      badgeTitle: 'Oferta',
      colorBadge: '#1f7a35',
      textTitle: 'Multirriesgo de comunidades de propietarios',
      firstTitleSubtitle: 'Comunidad de Propietarios de la Calle Mayor, 12',
      textDescription: 'Incluye la responsabilidad civil del presidente',
      firstTextDescriptionSubtitle: 'Pendiente de la firma del presidente y de la del administrador',
      enableAllCardCursorPointer: true,
    },
    taps: [
      { on: 'tw-badge', raises: 'selectedBadge' },
      { on: '.control', raises: 'checkEvent' },
      { on: '.title', raises: 'emitCardClick' },
    ],
  },
  {
    title: 'Without a card around it',
    properties: { textTitle: 'Asistencia en viaje', textDescription: '8,20 € al mes', cardActive: false },
    taps: [{ on: '.control', raises: 'checkEvent' }],
  },
] satisfies Sample[];
