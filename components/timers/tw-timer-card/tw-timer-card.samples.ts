import type { Sample } from '../../showcase/samples.ts';

const labels = { daysLabel: 'Días', hoursLabel: 'Horas', minutesLabel: 'Minutos', secondsLabel: 'Segundos' };
const time = (days: number, hours = 0, minutes = 0, seconds = 0) => ({ days, hours, minutes, seconds });
const thresholds = { orangeThreshold: time(1), redThreshold: time(0, 1) };
const card = { ...thresholds, componentText: 'La oferta termina en:', autoCountdown: false };

export default [
  { title: 'Days left', properties: { ...card, remainingTime: { ...labels, ...time(2, 14, 5) } } },
  {
    title: 'The last day, with seconds',
    properties: { ...card, areSecondsVisible: true, remainingTime: { ...labels, ...time(0, 23, 59, 30) } },
  },
  {
    title: 'The last hour, each number in its box',
    properties: { ...card, isDivided: true, remainingTime: { ...labels, ...time(0, 0, 42) } },
  },
  { title: 'Over', properties: { ...card, remainingTime: { ...labels, ...time(0) } } },
  {
    title: 'Counting',
    properties: {
      ...card,
      autoCountdown: true,
      areSecondsVisible: true,
      remainingTime: { ...labels, ...time(0, 2, 0, 5) },
    },
  },
] satisfies Sample[];
