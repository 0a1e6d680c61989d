import type { Sample } from '../../showcase/samples.ts';

const names = ['Datos', 'Riesgo', 'Coberturas', 'Precio', 'Firma'];

export default [
  {
    title: 'Texts above and below',
    properties: {
      steps: names.map((topText, index) => ({
        active: index < 3,
        bigDot: index === 2,
        hasTopText: true,
        topText,
        hasBottomText: index === 2,
        bottomText: 'Faltan dos pasos para terminar',
      })),
      padding: true,
    },
  },
  {
    title: 'Points alone, on grey',
    properties: { steps: names.map((_, index) => ({ active: index === 0 })), colorBg: 'grey', padding: true },
  },
] satisfies Sample[];
