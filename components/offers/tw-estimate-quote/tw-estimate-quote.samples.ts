import type { Sample } from '../../showcase/samples.ts';

const quote = {
  padding: true,
  componentText: 'Total al año',
  subtitle: 'Impuestos incluidos',
  iconLeft: 'b02-health-insurance-w',
  total: 1234.5,
  country: 'es-ES',
  textButton: 'Contratar',
};

export default [
  { title: 'The button comes with a tap', wide: true, properties: quote },
  {
    title: 'With what the page adds',
    wide: true,
    properties: { ...quote, showButton: true, smallPurchase: true },
    content: '<p style="margin: 8px 0 0; color: #fff; font: 14px sans-serif">Puede pagar en doce plazos.</p>',
    taps: [{ on: 'tw-primary-button button', raises: 'buttonClicked' }],
  },
] satisfies Sample[];
