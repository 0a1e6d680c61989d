import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'A claim with something missing',
    properties: {
      componentTitle: 'Colisión en un cruce',
      claimId: 'Siniestro 2026-004512',
      asset: 'Turismo, 4821 KLM',
      description: 'El perito ha visto el coche el 12 de marzo.',
      textNegative: 'Falta la factura del taller',
      textPositive: 'Grúa abonada',
      icon: 'a09-car-insurance-r',
      padding: true,
    },
    taps: [
      { on: 'button:first-child', raises: 'checkEvent', detail: 'the tap' },
      { on: '.arrow', raises: 'checkEvent', detail: 'the tap' },
    ],
  },
  {
    title: 'Long texts, and neither an icon nor padding',
    properties: {
      componentText:
        'Daños por agua en el local de la planta baja y en el sótano de la Comunidad de Propietarios de la Calle Mayor, 12',
      claimId: 'Siniestro 2026-004513, abierto por la administración de la finca en nombre de dos vecinos',
      asset:
        'Local comercial y trastero de la Calle Mayor, 12, de Alcalá de Henares, portal izquierdo, bajo B',
      description:
        'El fontanero ha localizado la fuga en la bajante general y pide permiso para abrir la pared del local',
      textNegative:
        'Pendiente de la firma del presidente y de la del administrador de la finca desde el pasado lunes',
    },
  },
] satisfies Sample[];
