import type { Row, Sample } from '../../showcase/samples.ts';

export const row = {
  properties:
    'graphValue:N colorGraphPercentage:S descriptionTitle:S statusDescription:S bodyTitle:S lowerValueText:S higherValueText:S showCentralIcon:B centralIcon:S',
} satisfies Row;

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
