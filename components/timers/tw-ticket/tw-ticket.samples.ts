import type { Sample } from '../../showcase/samples.ts';

const labels = { daysLabel: 'Días', hoursLabel: 'Horas', minutesLabel: 'Minutos', secondsLabel: 'Segundos' };
const time = (days: number, hours: number) => ({ days, hours, minutes: 0, seconds: 0 });

const ticket = {
  topText: 'RENOVACIÓN',
  componentText: 'Seguro de hogar',
  badgeText: 'Pendiente',
  badgeColor: 'red',
  leftIcon: 'a74-house-r.svg',
  rightIcon: 'chevron-right.svg',
  autoCountdown: false,
  timerInputs: {
    remainingTime: { ...labels, ...time(2, 14) },
    orangeThreshold: time(1, 0),
    redThreshold: time(0, 1),
    isDivided: true,
    componentText: 'La oferta termina en:',
  },
  leftLabel: 'Desde',
  leftDate: '1 ene. 2027',
  leftSubtitle: '00:00',
  rightLabel: 'Hasta',
  rightDate: '31 dic. 2027',
  rightSubtitle: '24:00',
  firstAction: 'Renovar',
  firstActionIcon: 'green-tick.svg',
  secondAction: 'Hablar con su agente',
  secondActionIcon: 'g12-phone-r.svg',
  seeDetailsText: 'Ver el detalle',
};

/** The look fixes both the badge's bright background and the white text on it. */
const knownFaults = { 'color-contrast': 'White on the bright colours of the look' };

export default [
  {
    title: 'With buttons',
    properties: ticket,
    wide: true,
    knownFaults,
    taps: [
      { on: 'tw-primary-button button', raises: 'actionEvent' },
      { on: '.title', raises: 'cardEvent' },
    ],
  },
  {
    title: 'With quick actions',
    properties: { ...ticket, areActionsButtons: false },
    wide: true,
    knownFaults,
    taps: [{ on: 'tw-quick-action-bar .action', raises: 'actionEvent' }],
  },
  {
    title: 'Out of time, and without actions',
    wide: true,
    knownFaults,
    properties: {
      ...ticket,
      isButtonAreaPresent: true,
      timerInputs: { ...ticket.timerInputs, remainingTime: { ...labels, ...time(0, 0) } },
    },
  },
] satisfies Sample[];
