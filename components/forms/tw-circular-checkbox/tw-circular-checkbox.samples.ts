import type { Sample } from '../../showcase/samples.ts';

const tooltip = {
  tooltip: true,
  tooltipText: 'Cubre la rotura de lunas y espejos.',
  iconOne: 'g54-info-outline-r',
  iconTwo: 'g54-info-outline-r',
};
const price = { value: 1234.5, currency: 'EUR', locale: 'es' };

export default [
  {
    title: 'A filter',
    properties: { text: 'Hogar', padding: true },
    taps: [
      { on: '.text', raises: 'booleanCheck', detail: true },
      { on: 'input', raises: 'twClick', detail: false },
    ],
  },
  {
    title: 'Icon and amount',
    properties: {
      icon: 'a09-car-insurance-r',
      text: 'Todo riesgo',
      subtitle: 'Con franquicia',
      amount: price,
      checked: true,
    },
    taps: [{ on: 'button', raises: 'onTap' }],
  },
  {
    title: 'Tooltip, and the subtitle above a long text',
    properties: {
      text: 'Rotura de lunas, espejos, cristales y vitrocerámica de toda la vivienda',
      subtitle: 'Garantía opcional',
      inverseTextSubtitle: true,
      padding: true,
      ...tooltip,
    },
    taps: [
      { on: '.tooltip-icon', raises: 'tooltipTap', detail: true },
      { on: '.tooltip-icon', raises: 'tooltipTap', detail: false },
    ],
  },
  {
    title: 'Nested in another row',
    properties: { text: 'Robo', nested: true, padding: true, amount: { ...price, bold: true } },
  },
  {
    title: 'Nested and ticked; the page shows the help',
    properties: {
      text: 'Incendio',
      nested: true,
      padding: true,
      checked: true,
      onlyEmitEventOnTooltipClick: true,
      ...tooltip,
    },
    taps: [{ on: '.tooltip-icon', raises: 'iconClick' }],
  },
  {
    title: 'Disabled',
    properties: { text: 'Robo', nested: true, padding: true, checked: true, disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
