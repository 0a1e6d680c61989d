import type { Sample } from '../../showcase/samples.ts';

const target = {
  componentText: 'Hogar',
  icon: 'a74-house-r',
  missingValue: 'Faltan 1.200 €',
  progressBarValue: '70%',
  progressBarColor: '#c5281c',
  smallProgressBarValue: '40%',
  currentValue: '2.800 €',
  maxValue: '4.000 €',
  padding: true,
};

export default [
  {
    title: 'Its figures, which a tap closes',
    properties: target,
    taps: [{ on: '.box', raises: 'arrowClick', detail: 'closed' }],
  },
  {
    title: 'With an arrow, beyond the target',
    properties: {
      ...target,
      componentText: 'Seguros de salud y accidentes',
      icon: 'b02-health-insurance-r',
      missingValue: 'Objetivo superado',
      progressBarValue: '100%',
      progressBarColor: '#1f7a35',
      firstExtraBarValue: '100%',
      secondExtraBarValue: '35%',
      smallProgressBarColor: '#4a7fa5',
      hasArrow: true,
    },
    taps: [{ on: 'tw-ionicon', raises: 'arrowClick', detail: 'open' }],
  },
  {
    title: 'Without a tap',
    properties: {
      componentText: 'Vida',
      progressBarColor: '#c5281c',
      currentValue: '0 €',
      maxValue: '900 €',
      isAnimationBlocked: true,
    },
  },
] satisfies Sample[];
