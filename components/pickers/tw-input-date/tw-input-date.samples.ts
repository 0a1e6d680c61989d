import type { Sample } from '../../showcase/samples.ts';

const spanish = {
  locale: 'es',
  isMondayFirst: true,
  confirmButton: 'Aceptar',
  cancelButton: 'Cancelar',
  datePlaceholders: { day: 'dd', month: 'mm', year: 'aaaa', hour: 'hh', minute: 'mm' },
};

export default [
  {
    title: 'A range of dates',
    properties: {
      ...spanish,
      label: 'Periodo de la póliza',
      isRangeDate: true,
      startLabel: 'Desde',
      endLabel: 'Hasta',
      ngModelVar: { start: '10/05/2026', end: '20/05/2026' },
      rightIcon: 'g15-appointment',
      isTooltipPresent: true,
      tooltipText: 'Ambos días incluidos.',
      iconTooltipOpened: 'g54-info-outline-r',
      iconTooltipClosed: 'g54-info-outline-r',
    },
    taps: [{ on: '.tooltip-icon', raises: 'tooltipClick' }],
  },
  {
    title: 'A date, with its calendar',
    properties: {
      ...spanish,
      label: 'Fecha de nacimiento',
      rightIcon: 'g15-appointment',
      automaticScrollToCurrentYear: true,
      dateDisable: ['25/12/2026'],
      instructionText: 'Como figura en el documento de identidad.',
    },
    taps: [{ on: '.icon-area', raises: 'iconClick' }],
  },
  {
    title: 'A time, with the half hours of a day',
    properties: {
      ...spanish,
      label: 'Hora de la visita',
      calendarType: 'hour',
      inputValue: '10:30',
      minHour: '09:00',
      maxHour: '18:00',
      hourDisabled: ['12:00 24/06/2026'],
      preselectedDateTimeModal: '24/06/2026',
      rightIcon: 'tw-i-g73-clock',
      rightIconIonic: true,
    },
  },
  {
    title: 'Wrong, with messages',
    properties: {
      ...spanish,
      label: 'Fecha del siniestro',
      inputValue: '01/01/2030',
      formHasError: true,
      errorIcon: 'g59-exclamation-mark-r',
      validatorsErrors: { future: 'La fecha no puede ser posterior a hoy.' },
    },
  },
  {
    title: 'On a coloured background',
    properties: {
      ...spanish,
      label: 'Día de la visita',
      isBackground: true,
      padding: true,
      rightIcon: 'g15-appointment',
      formHasError: true,
      validatorsErrors: { required: 'Elija un día para seguir.' },
    },
    style: 'background: #c5281c',
  },
  {
    title: 'Disabled',
    properties: { ...spanish, label: 'Fecha de alta', inputValue: '05/03/2026', disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
