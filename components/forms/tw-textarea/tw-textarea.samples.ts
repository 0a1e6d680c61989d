import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'With a limit and a help text',
    properties: {
      componentTitle: 'Observaciones',
      placeholder: 'Escriba lo que deba saber su oficina',
      maxLength: 250,
      instructionText: 'El cliente no las verá.',
    },
  },
  {
    title: 'Wrong, with messages',
    properties: {
      componentTitle: 'Motivo de la anulación',
      ngModelVar: 'Precio',
      errorIconSrc: './assets/img/icons/g59-exclamation-mark-r.svg',
      showErrorState: true,
      validatorsErrors: {
        length: 'Escriba al menos 20 letras.',
        reason: 'Diga también qué le ofrece la otra compañía.',
      },
    },
  },
  {
    title: 'With a tooltip',
    properties: {
      componentTitle: 'Descripción del siniestro',
      text: 'Agua en el techo del baño, del piso de arriba.',
      isTooltipPresent: true,
      tooltipText: 'Qué ha pasado, dónde y cuándo.',
      iconTooltipOpened: 'g54-info-outline-r',
      iconTooltipClosed: 'g54-info-outline-r',
    },
    taps: [{ on: 'button.tooltip-icon', raises: 'tooltipClick' }],
  },
  {
    title: 'Disabled',
    properties: { componentTitle: 'Observaciones', ngModelVar: 'Llamar por la tarde.', disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
