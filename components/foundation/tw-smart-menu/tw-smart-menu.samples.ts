import type { Sample } from '../../showcase/samples.ts';

const buttons = { iconOpen: 'smart-menu-button-open-cut', iconClose: 'smart-menu-button-close-cut' };
const style = 'display: block; height: 530px';

const options = [
  { id: 5, icon: 'd06-investment-transfer-w', text: 'Acceso Portal Agente' },
  { id: 4, icon: 'money-target-white', text: 'Cotizadores' },
  { id: 1, icon: 'f11-search-w', text: 'Buscar cliente' },
  { id: 0, icon: 'add-task', text: 'Añadir tarea / cliente' },
  { id: 3, icon: 'f03-report-damage-w', text: 'Realizar reporte avanzado' },
  { id: 2, icon: 'g15-appointment-w', text: 'Replanificar' },
  { id: 6, icon: 'f14-my-coverage-w', text: 'Ver reporte avanzado' },
];

export default [
  {
    title: 'Opens six options of seven',
    properties: { ...buttons, smartMenuIcons: options },
    style,
    taps: [
      { on: '.toggle', raises: 'click' },
      { on: 'li:last-child button', raises: 'smartMenuItemClicked', detail: options[5] },
      { on: '.toggle', raises: 'click' },
    ],
  },
  {
    title: 'Closed, with a picture of the page',
    properties: {
      iconOpen: './assets/img/icons/smart-menu-button-open-cut.svg',
      isIconOpenAnAsset: false,
      iconClose: buttons.iconClose,
      smartMenuIcons: options.slice(0, 3),
    },
    style,
  },
] satisfies Sample[];
