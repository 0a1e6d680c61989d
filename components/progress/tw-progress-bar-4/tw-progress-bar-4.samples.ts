import type { Sample } from '../../showcase/samples.ts';

const steps = [
  { id: 1, topText: 'Bronce', bottomText: '0 €' },
  { id: 2, topText: 'Plata', bottomText: '2.000 €', status: 'active' },
  { id: 3, topText: 'Oro', bottomText: '5.000 €', progress: 40 },
  { id: 4, topText: 'Platino', bottomText: 'desde <b>10.000 €</b>' },
];

export default [
  { title: 'On the way to the third step', properties: { steps } },
  {
    title: 'Many steps with long texts',
    knownFaults: { 'scrollable-region-focusable': 'The browser itself lets keyboards scroll it' },
    properties: {
      steps: [
        'Solicitud',
        'Documentación',
        'Valoración médica',
        'Aceptación',
        'Emisión',
        'Firma',
        'Pago',
      ].map((topText, id) => ({
        id,
        topText,
        bottomText: `${id + 3} de marzo`,
        status: id < 5 ? 'compiled' : '',
      })),
    },
  },
  { title: 'Without texts', properties: { steps, hideLabel: true } },
] satisfies Sample[];
