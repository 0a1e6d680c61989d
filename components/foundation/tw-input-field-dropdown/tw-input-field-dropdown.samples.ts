import type { Sample } from '../../showcase/samples.ts';

const reasons = [
  { titleUp: 'Visita realizada', key: 'VR', dotColor: '#1f7a35' },
  { titleUp: 'Cliente ausente', key: 'CA', dotColor: '#b25000' },
  { titleUp: 'Dirección errónea', key: 'DE', dotColor: '#d70015' },
];
const towns = ['Alcalá de Henares', 'Alcobendas', 'Alcorcón'].map((titleUp) => ({ titleUp }));

export default [
  {
    title: 'One of a few reasons',
    properties: { label: 'Resultado', placeholder: 'Elija un resultado', elementList: reasons },
    taps: [
      { on: '.right-aligned', raises: 'click' },
      { on: '.list-item:nth-child(2) button', raises: 'update', detail: { value: reasons[1] } },
    ],
  },
  {
    title: 'Open',
    properties: { label: 'Agrupación', value: 'Hogar', opened: true, elementList: towns },
    style: 'height: 240px',
  },
  {
    title: 'Search',
    properties: { label: 'Población', value: 'Alco', isSearchDropdown: true, elementList: towns },
  },
  {
    title: 'Wrong, with tooltip and help text',
    properties: {
      label: 'Motivo',
      placeholder: 'Elija un motivo',
      elementList: towns,
      showErrorState: true,
      validatorsErrors: { required: 'Elija un motivo para seguir.' },
      instructionText: 'Lo verá su oficina.',
      isTooltipPresent: true,
      tooltipText: 'Por qué no se ha podido hacer la visita.',
      iconTooltipOpened: 'g54-info-outline-r',
      iconTooltipClosed: 'g54-info-outline-r',
    },
    taps: [{ on: 'button.tooltip-icon', raises: 'tooltipClick' }],
  },
  {
    title: 'On a coloured background',
    properties: {
      label: 'Motivo',
      placeholder: 'Elija un motivo',
      isBackground: true,
      padding: true,
      showErrorState: true,
      validatorsErrors: { required: 'Elija un motivo para seguir.' },
    },
    style: 'background: #c5281c',
  },
  {
    title: 'Disabled',
    properties: { label: 'Motivo', value: 'Hogar', disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
