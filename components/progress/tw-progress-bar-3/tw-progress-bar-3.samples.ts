import type { Sample } from '../../showcase/samples.ts';

const texts = ['Datos personales', 'Vivienda', 'Coberturas y capitales', 'Pago', '<b>Firma</b> del contrato'];
const steps = texts.map((text, id) => ({ id, text, status: id < 2 ? 'compiled' : id === 2 ? 'active' : '' }));

export default [
  { title: 'Half done', properties: { steps } },
  {
    title: 'Finished',
    properties: { steps: steps.map((step) => ({ ...step, status: 'compiled' })), hideCounter: true },
  },
  { title: 'Three steps, without a text', properties: { steps: steps.slice(1, 4), hideLabel: true } },
] satisfies Sample[];
