import type { Sample } from '../../showcase/samples.ts';

const time = (days: number) => ({ days, hours: 0, minutes: 0, seconds: 0 });

const policy = {
  padding: true,
  componentText: 'SEGURO DE HOGAR',
  placeholder: 'Casa de la playa',
  icon: 'f09-edit-r',
  iconRight: true,
  item1: 'Póliza',
  numberPolicy: 'HOG-0012345678',
  badgeActive: true,
  badgetitle: 'En vigor',
  colorbadge: '#3c3c43',
  text1: 'Desde',
  date1: '01/01/2027',
  text2: 'Hasta',
  date2: '31/12/2027',
};

export default [
  {
    title: 'A title to edit',
    wide: true,
    properties: policy,
    taps: [
      { on: '.edit', raises: 'selectedIcon' },
      { on: '.badge', raises: 'selectedBadge' },
      { on: '.date-label', raises: 'selectedFirstDate' },
    ],
  },
  {
    title: 'With details and a countdown',
    wide: true,
    properties: {
      ...policy,
      formHasError: true,
      details1: 'Capital',
      detailedContent1: '150.000 €',
      details2: 'Franquicia',
      detailedContent2: '300 €',
      isTimerPresent: true,
      timerInputs: {
        remainingTime: {
          ...time(2),
          daysLabel: 'Días',
          hoursLabel: 'Horas',
          minutesLabel: 'Minutos',
          secondsLabel: 'Segundos',
        },
        orangeThreshold: time(1),
        redThreshold: time(0),
        isDivided: true,
        componentText: 'Para renovar quedan:',
      },
    },
  },
] satisfies Sample[];
