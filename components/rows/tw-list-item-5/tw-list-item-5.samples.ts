import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A small line above the title, help and a picture',
    properties: {
      componentTitle: 'Ana Pérez Gil',
      subtitle: 'Tomadora',
      isTooltip: true,
      tooltipText: 'Quien firma y paga la póliza.',
      iconOne: 'g54-info-outline-r',
      iconTwo: 'g54-info-outline-r',
      iconRight: true,
      icon1: 'g12-phone-r',
      padding: true,
    },
    taps: [
      { on: '.tooltip-icon', raises: 'tooltipClick' },
      { on: '.list-row > button', raises: 'checkEvent' },
    ],
  },
  {
    title: 'Long texts, with the title above and grey',
    properties: {
      componentTitle: 'Comunidad de Propietarios de la Calle Mayor, 12',
      subtitle:
        'Pendiente de la firma del presidente y de la del administrador de la finca desde el pasado lunes por la tarde, tras tres avisos por correo',
      isTitleReversed: true,
      titleGray: true,
      padding: true,
    },
  },
] satisfies Sample[];
