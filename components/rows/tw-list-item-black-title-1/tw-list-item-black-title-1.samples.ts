import type { Sample } from '../../showcase/samples.ts';

const help = {
  tooltipText: 'Los avisos llegan también por correo.',
  iconOne: 'g54-info-outline-r',
  iconTwo: 'g54-info-outline-r',
};

export default [
  {
    title: 'A filter with what is chosen in it',
    properties: {
      firstTitle: 'Estado',
      elements: '3',
      iconActive: true,
      icon: 'ios-arrow-down',
      padding: true,
    },
    taps: [
      { on: '.title', raises: 'checkEvent' },
      { on: 'tw-ionicon', raises: 'checkEvent' },
    ],
  },
  {
    title: 'An entry of a menu: its picture turns the status over too',
    properties: { firstTitle: 'Mis documentos', icon: 'chevron-right-new', padding: true },
    taps: [{ on: 'img', raises: 'statusUpdate', detail: false }],
  },
  {
    title: 'A switch beside several lines',
    properties: {
      firstTitle: 'Avisos de vencimiento',
      subtitle1: 'Pólizas que vencen en los próximos treinta días',
      subtitle2: 'Cada lunes a las 9:00',
      iconLeftActive: true,
      iconLeft: 'g15-appointment',
      toggleActive: true,
      iconRight: false,
      padding: true,
    },
    taps: [
      { on: '.check', raises: 'statusUpdate', detail: false },
      { on: '.check', raises: 'checkEvent' },
    ],
  },
  {
    title: 'The thin switch, and help',
    properties: {
      firstTitle: 'Avisos de tareas',
      customToggleActive: true,
      tooltipActive: true,
      ...help,
      iconRight: false,
      padding: true,
    },
    taps: [
      { on: '.check', raises: 'statusUpdate', detail: false },
      { on: '.tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'A value and a badge',
    properties: {
      firstTitle: 'Recibo de marzo',
      textRight: '1.250,40 €',
      subtitle1: 'Hogar, póliza 0451 223 118',
      badgeActive: true,
      badgetitle: 'Cobrado',
      badgeBgColor: '#1f7a35',
      iconRight: false,
      padding: true,
    },
  },
  {
    title: 'Long texts with everything on, in a nested row',
    properties: {
      firstTitle: 'Comunidad de Propietarios de la Calle Mayor, 12, de Alcalá de Henares, portal izquierdo',
      elements: 'Pendientes de firma',
      subtitle1:
        'Pendiente de la firma del presidente y de la del administrador de la finca desde el pasado lunes',
      iconLeftActive: true,
      iconLeft: 'a74-house-r',
      badgeActive: true,
      badgetitle: 'Hogar',
      toggleActive: true,
      customToggleActive: true,
      tooltipActive: true,
      ...help,
      onlyEmitEventOnTooltipClick: true,
      iconActive: true,
      icon: 'ios-arrow-forward',
      nested: true,
      padding: true,
    },
    taps: [{ on: '.tooltip-icon', raises: 'iconTap' }],
  },
  {
    title: 'Disabled',
    properties: {
      firstTitle: 'Avisos de campañas',
      toggleActive: true,
      iconRight: false,
      disabled: true,
      padding: true,
    },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
