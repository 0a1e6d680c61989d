import type { Sample } from '../../showcase/samples.ts';

const barColor = '#1f7a35';

export default [
  {
    title: 'Half done, with three texts',
    properties: {
      barValue: 62,
      barColor,
      belowTextsActive: true,
      textLeft: 'Documentación',
      textCentral: '5 de 8',
      textRight: '62 %',
      padding: true,
    },
  },
  {
    title: 'Done, with two texts',
    properties: {
      barValue: 100,
      barColor,
      belowTextsActive: true,
      textCentral: 'Documentación del siniestro',
      textRight: 'Completa',
    },
  },
  { title: 'Bar alone', properties: { barValue: 15, barColor } },
] satisfies Sample[];
