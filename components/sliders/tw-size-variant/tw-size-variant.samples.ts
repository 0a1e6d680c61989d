import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'From one upwards',
    properties: { descriptionText: 'Personas aseguradas' },
    taps: [{ on: 'button >> nth=1', raises: 'valueChanged', detail: 2 }],
  },
  {
    title: 'At its upper limit, without a leading zero',
    properties: {
      descriptionText: 'Vehículos de la empresa que circulan fuera de España más de treinta días al año',
      startValue: 8,
      maxValue: 8,
      isZeroNotPresent: true,
      padding: true,
    },
  },
] satisfies Sample[];
