import type { Sample } from '../../showcase/samples.ts';

const tooltip = { iconOne: 'g54-info-outline-r', iconTwo: 'g54-info-outline-r' };
const payments = [
  { id: 1, value: 'A', text: 'Anual', subtext: 'Un solo recibo', subtext2: 'Sin recargo', checked: true },
  { id: 2, value: 'S', text: 'Semestral', subtext: 'Dos recibos', subtext2: 'Recargo del 2 %' },
  { id: 3, value: 'T', text: 'Trimestral', subtext: 'Cuatro recibos', subtext2: 'Recargo del 3 %' },
];
const plain = (...texts: string[]) => texts.map((text, index) => ({ id: index + 1, value: '', text }));

export default [
  {
    title: 'Three ways to pay',
    properties: {
      title: 'Forma de pago',
      subtitle: 'De la prima de este año',
      radioButtonList: payments,
      globalTooltipText: 'El cliente puede cambiarla en cada renovación.',
      ...tooltip,
    },
    taps: [
      { on: 'label[for="2"]', raises: 'radioCheck', detail: { ...payments[1], checked: true } },
      { on: 'input[id="3"]', raises: 'twClick', detail: 'T' },
      { on: '.title-line button', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'Icons, tooltips, and the radios at the end',
    properties: {
      radioButtonList: [
        { id: 1, value: '', text: 'Día', leftIcon: 'daily', checked: true },
        { id: 2, value: '', text: 'Semana', leftIcon: 'weekly', tooltipActive: true },
        {
          id: 3,
          value: '',
          text: 'Mes',
          leftIcon: 'monthly',
          tooltipActive: true,
          deactivateDefaultTooltip: true,
        },
      ],
      radioPosition: 'right',
      padding: true,
      tooltipActive: true,
      tooltipText: 'Se muestra así cada vez que abre la agenda.',
      ...tooltip,
    },
    taps: [
      { on: '.list-row:nth-of-type(3) button', raises: 'iconClick' },
      { on: 'input[id="2"]', raises: 'twClick', detail: 2 },
    ],
  },
  {
    title: 'Nothing chosen, with messages and help text',
    properties: {
      componentText: 'Motivo de la anulación',
      radioButtonList: plain('Precio', 'Venta del vehículo', 'Otra compañía'),
      showErrorState: true,
      validatorsErrors: { required: 'Elija un motivo para seguir.' },
      instructionText: 'Lo verá su oficina.',
    },
  },
  {
    title: 'Side by side',
    properties: {
      radioButtonList: plain('Mañana', 'Tarde', 'Noche', 'Cualquier hora'),
      showDesktopCol: true,
    },
  },
  {
    title: 'In a panel of filters',
    properties: {
      radioButtonList: plain('Todos los ramos', 'Hogar', 'Auto'),
      padding: true,
      filterOn: true,
      dividerFullWidth: true,
    },
  },
  {
    title: 'Disabled',
    properties: { title: 'Forma de pago', radioButtonList: payments.slice(0, 2), disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
