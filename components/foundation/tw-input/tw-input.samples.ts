import type { Sample } from '../../showcase/samples.ts';

const municipalities = ['Alcalá de Henares', 'Alcobendas', 'Alcorcón', 'Las Rozas de Madrid'];

export default [
  { title: 'Text', properties: { label: 'Asunto', placeholder: 'Escriba el asunto' } },
  {
    title: 'Day, with its calendar',
    properties: {
      label: 'Fecha de la visita',
      ngModelVar: '05/03/2026',
      calendarActive: true,
      isMondayFirst: true,
      rightIcon: 'g15-appointment',
    },
    taps: [{ on: '.calendar-button', raises: 'emitDate', detail: '05/03/2026' }],
  },
  {
    title: 'Wrong, with messages',
    properties: {
      label: 'Código postal',
      ngModelVar: '2800',
      formHasError: true,
      validatorsErrors: {
        length: 'El código postal tiene cinco cifras.',
        town: 'No corresponde a la población.',
      },
    },
  },
  {
    title: 'Suggestions',
    properties: { label: 'Población', ngModelVar: 'alco', sugestions: municipalities, maxlength: 40 },
    style: 'height: 220px',
  },
  {
    title: 'Icon, tooltip and help text',
    properties: {
      label: 'Código de mediador',
      leftIcon: 'tw-i-f11-search-r',
      ionIcon: true,
      isTooltipPresent: true,
      tooltipText: 'Figura en su contrato de agencia.',
      iconTooltipOpened: 'g54-info-outline-r',
      iconTooltipClosed: 'g54-info-outline-r',
      instructionText: 'Cinco cifras, con los ceros de delante.',
    },
    taps: [
      { on: '.left-icon-container', raises: 'checkEvent' },
      { on: '.tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'On a coloured background',
    properties: {
      label: 'Día de la visita',
      placeholder: 'Elija un día',
      isBackground: true,
      padding: true,
      leftIcon: 'f11-search-r',
      rightIcon: 'g15-appointment',
      calendarActive: true,
      formHasError: true,
      validatorsErrors: { required: 'Elija un día para seguir.' },
      instructionText: 'Dentro de los próximos 30 días.',
    },
    style: 'background: #c5281c',
  },
  {
    title: 'Disabled',
    properties: { label: 'NIF', ngModelVar: '12345678Z', disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
