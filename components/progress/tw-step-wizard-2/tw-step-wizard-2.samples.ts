import type { Sample } from '../../showcase/samples.ts';

const names = ['Solicitud', 'Documentación', 'Valoración', 'Oferta', 'Firma'];

export default [
  {
    title: 'Half done',
    properties: {
      steps: names.map((text, index) => ({ text, active: index < 3, statustext: index === 2 })),
      padding: true,
    },
  },
  {
    title: 'Finished, with all texts',
    properties: { steps: names.map((text) => ({ text, active: true, statustext: true })) },
  },
  {
    title: 'Just begun, on grey',
    properties: {
      steps: names.slice(2).map((text, index) => ({ text, active: index === 0, statustext: index !== 1 })),
      colorBg: 'grey',
      padding: true,
    },
  },
] satisfies Sample[];
