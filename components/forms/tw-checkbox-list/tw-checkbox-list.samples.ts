import type { Sample } from '../../showcase/samples.ts';

const entries = (descriptions: string[], checked: number[] = []) =>
  descriptions.map((description, id) => ({ id, description, checked: checked.includes(id) }));
const branches = ['Auto', 'Hogar', 'Vida', 'Salud', 'Accidentes', 'Comunidades', 'Decesos', 'Mascotas'];
const texts = {
  selectionPlaceholderText: 'Elija los ramos',
  itemSelectedText: 'seleccionados',
  selectAllItemsText: 'Seleccionar todos',
  unselectAllItemsText: 'Quitar todos',
};
const tooltip = {
  tooltipActive: true,
  tooltipText: 'Solo los ramos que el cliente tiene contratados.',
  iconOne: 'g54-info-outline-r',
  iconTwo: 'g54-info-outline-r',
};

export default [
  {
    title: 'A few entries',
    properties: {
      topText: 'Días de visita',
      checkboxElementList: entries(['Lunes', 'Miércoles', 'Viernes por la mañana'], [1]),
      checkboxListVersion: 'two-columns',
      ...tooltip,
    },
    taps: [
      { on: '.entry', raises: 'twClick', detail: [0, 1] },
      { on: '.top-text', raises: 'twBlur' },
      { on: '.tooltip-icon', raises: 'tooltipClick' },
    ],
  },
  {
    title: 'Many, in a menu that opens where there is room',
    properties: {
      topText: 'Ramos',
      checkboxElementList: entries(branches, [0, 1, 3, 4, 5, 6]),
      dropdownOpeningPosition: 'auto',
      ...texts,
    },
    taps: [
      { on: '.selector', raises: 'dropdownStatusChange', detail: { isDropdownOpen: true } },
      { on: '.entry', raises: 'checkboxElementChange' },
      { on: '.menu-header button', raises: 'checkboxListMultipleChanges' },
      { on: '.selector', raises: 'twBlur' },
    ],
  },
  {
    title: 'Nothing ticked, with messages and help text',
    properties: {
      topText: 'Ramos',
      checkboxElementList: entries(branches),
      validatorsErrors: { required: 'Elija un ramo para seguir.' },
      instructionText: 'Puede cambiarlos más tarde.',
      ...texts,
    },
  },
  {
    title: 'A few, with messages',
    properties: {
      topText: 'Avisos',
      checkboxElementList: entries(['Correo', 'Mensaje de texto']),
      validatorsErrors: { required: 'Elija una forma de aviso para seguir.' },
      padding: true,
    },
  },
  {
    title: 'Disabled',
    properties: { topText: 'Ramos', checkboxElementList: entries(branches, [0, 1]), disabled: true },
    knownFaults: { 'color-contrast': 'Whatever is disabled is drawn pale' },
  },
] satisfies Sample[];
