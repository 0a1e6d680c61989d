import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Opening hours',
    properties: { minRange: '8:00', maxRange: '20:00' },
    taps: [
      { on: 'tw-sliding-range', raises: 'eventRangeHour', detail: { minHours: '14:00', maxHours: '20:00' } },
    ],
  },
  { title: 'The whole day', properties: { padding: true } },
] satisfies Sample[];
