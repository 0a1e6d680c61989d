import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A risk, with its icon',
    properties: {
      graphValue: 40,
      colorGraphPercentage: '#1f7a35',
      descriptionTitle: 'Su riesgo es',
      statusDescription: 'moderado',
      bodyTitle: 'Nivel de riesgo',
      lowerValueText: 'Bajo',
      higherValueText: 'Alto',
      showCentralIcon: true,
      centralIcon: 'f14-my-coverage-r',
    },
  },
  {
    title: 'Beyond its end',
    properties: {
      graphValue: 150,
      colorGraphPercentage: '#c5281c',
      descriptionTitle: 'Objetivo',
      statusDescription: 'superado',
      lowerValueText: '0 €',
      higherValueText: '100 €',
    },
  },
] satisfies Sample[];
