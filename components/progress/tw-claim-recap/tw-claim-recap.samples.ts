import type { Sample } from '../../showcase/samples.ts';

const icons = './assets/img/icons/';
const steps = (count: number, current: number) =>
  Array.from({ length: count }, (_, index) => ({
    current: index === current,
    iconPath: `${icons}green-tick.svg`,
  }));

const claim = {
  leftIconPath: `${icons}a74-house-r.svg`,
  topIconPath: `${icons}chevron-right-new.svg`,
  topText: 'Hogar',
  titleText: 'Daños por agua en la cocina',
  badgeText: 'En curso',
  badgeColor: '#1f7a35',
  leftDateText: 'Fecha:',
  dateText: '03/11/2026',
  leftStepNameText: 'Paso actual:',
  stepNameText: 'Peritación',
};

export default [
  {
    title: 'With an alert and a button',
    properties: {
      ...claim,
      alertText: 'Falta el recibo firmado.',
      alertTextBackgroundColor: 'red',
      progressBar: steps(5, 2),
      buttonText: 'Enviar el recibo',
    },
    taps: [
      { on: '.title', raises: 'emitCardClick', detail: 'the tap' },
      { on: '.main > .icon', raises: 'emitLeftIconClick', detail: 'the tap' },
      { on: '.head > .icon', raises: 'emitRightIconClick', detail: 'the tap' },
      { on: '.badge', raises: 'emitBadgeClick', detail: 'the tap' },
      { on: '.dot .icon', raises: 'emitCurrentDotIconClick', detail: 'the tap' },
      { on: 'tw-primary-button button', raises: 'emitButtonClick', detail: 'the tap' },
    ],
  },
  {
    title: 'Many steps, with a link',
    properties: {
      ...claim,
      leftIconPath: `${icons}a09-car-insurance-r.svg`,
      topText: 'Auto',
      titleText: 'Colisión con otro vehículo en un aparcamiento',
      alertText: 'El taller ha terminado la reparación.',
      progressBar: steps(10, 4),
      linearProgressBarIconPath: `${icons}green-tick.svg`,
      bottomLinkText: 'Llamar al taller',
      bottomLinkIcon: 'ios-call',
      enableAllCardCursorPointer: true,
    },
    taps: [{ on: 'tw-link-with-icon .text', raises: 'emitLinkClick', detail: 'the tap' }],
  },
] satisfies Sample[];
