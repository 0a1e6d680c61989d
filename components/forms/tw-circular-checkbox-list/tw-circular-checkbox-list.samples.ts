import type { Sample } from '../../showcase/samples.ts';

const icons = {
  icon: './assets/img/icons/plus-outline.svg',
  iconSelected: './assets/img/icons/green-tick.svg',
};
const covers = [
  { id: 'R', text: 'Robo', ...icons, tooltip: true, singleTooltipText: 'Dentro y fuera de casa.' },
  { id: 'I', text: 'Incendio', ...icons, boolean: true, tooltip: true },
  { id: 'A', text: 'Daños por agua', ...icons },
];
const open = { on: '.opener', raises: 'click' };

export default [
  {
    title: 'Covers to choose from',
    properties: {
      text: 'Garantías',
      icon: 'a74-house-r',
      elementsList: covers,
      globalTooltipText: 'Las garantías básicas ya están incluidas.',
      tooltipActive: true,
      tooltipText: 'Hasta el capital asegurado.',
      iconTooltipOpened: 'g54-info-outline-r',
      iconTooltipClosed: 'g54-info-outline-r',
    },
    taps: [
      open,
      { on: 'label[for="row-0"]', raises: 'onChange', detail: { checked: true, id: 'R' } },
      { on: '#row-2', raises: 'twClick', detail: ['R', 'I', 'A'] },
      { on: '#row-2', raises: 'onCurrentListStatus', detail: true },
      { on: '.rows .tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'Nothing chosen, with messages and help text',
    properties: {
      text: 'Documentos que ha entregado el cliente',
      elementsList: ['DNI', 'Permiso de conducir', 'Ficha técnica'].map((text, id) => ({ id, text })),
      padding: true,
      showErrorState: true,
      validatorsErrors: { required: 'Elija un documento para seguir.' },
      instructionText: 'Los demás puede enviarlos más tarde.',
    },
    taps: [open],
  },
  {
    title: 'Disabled',
    properties: { text: 'Garantías', elementsList: covers, disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
