import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Something that needs attention, with an icon and help',
    properties: {
      componentTitle: 'Domiciliación',
      isActive: true,
      alerttext: 'Falta el IBAN',
      iconActive: true,
      icon: 'f09-edit-r',
      tooltipActive: true,
      tooltipText: 'Sin él no se puede cobrar el recibo.',
      iconOne: 'g54-info-outline-r',
      iconTwo: 'g54-info-outline-r',
      padding: true,
    },
    taps: [
      { on: '.title', raises: 'checkEvent' },
      { on: '.alert', raises: 'checkEvent' },
      { on: '.list-row > img', raises: 'checkEvent' },
      { on: '.tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'Long texts',
    properties: {
      componentTitle: 'Documentación de la comunidad de propietarios',
      isActive: true,
      alerttext: 'Falta la firma del presidente y la del administrador',
      padding: true,
    },
  },
  {
    title: 'A long title alone',
    properties: {
      componentTitle: 'Documentación de la comunidad de propietarios',
      alerttext: 'Sin mostrar',
      iconActive: true,
      icon: 'f09-edit-r',
      padding: true,
    },
  },
] satisfies Sample[];
