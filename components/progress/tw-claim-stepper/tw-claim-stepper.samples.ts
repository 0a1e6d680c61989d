import type { Sample } from '../../showcase/samples.ts';

const claims = [
  {
    status: 'completed',
    titleClaimText: 'Parte recibido',
    claimData: { date: '03.11.2026', text: 'por teléfono' },
  },
  {
    status: 'completed',
    titleClaimText: 'Peritación',
    claimData: { date: '05.11.2026' },
    claimDescriptionText:
      'El perito ha visitado la vivienda y ha comprobado los daños en la cocina y en el pasillo.',
  },
  {
    status: 'current',
    titleClaimText: 'Reparación',
    icon: 'circle-orange.svg',
    claimData: { date: '12.11.2026', text: 'en curso' },
    claimDescriptionText: [
      { text: 'El fontanero irá el jueves. ' },
      { text: 'Cambiar la cita', clickable: true },
    ],
    substeps: [
      { claimData: { date: '13.11.2026', text: 'Fontanería' }, claimDescriptionText: 'Cambio de la bajante' },
      { claimData: { date: '16.11.2026', text: 'Pintura' } },
    ],
  },
  { status: 'uncompleted', titleClaimText: 'Indemnización', claimData: { date: 'Prevista para diciembre' } },
  { status: 'uncompleted', titleClaimText: 'Cierre' },
];
const showHiddenText = 'Ver los pasos anteriores';

export default [
  {
    title: 'A whole history',
    properties: { claims },
    taps: [{ on: 'a', raises: 'descriptionTextClicked' }],
  },
  { title: 'Folded', properties: { claims, stepsHidden: 'also-first', showHiddenText } },
  {
    title: 'Folded between the first step and the current one, the oldest on top',
    properties: { claims, stepsHidden: 'not-first', showHiddenText, isOrderFromBottomToTop: false },
  },
  {
    title: 'Suspended, in other colours',
    properties: {
      claims: [
        { ...claims[0], hasAlternativeColors: true },
        {
          status: 'rejected',
          titleClaimText: 'Presupuesto rechazado',
          icon: 'minus-outline-red.svg',
          claimData: { date: '09.11.2026' },
        },
        {
          status: 'suspended',
          titleClaimText: 'Falta documentación',
          icon: 'g59-exclamation-mark-r.svg',
          claimData: { date: '10.11.2026' },
          claimDescriptionText: 'Necesitamos el recibo firmado.',
        },
      ],
    },
  },
] satisfies Sample[];
