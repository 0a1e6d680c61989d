import type { Sample } from '../../showcase/samples.ts';

const selection = {
  rightText: 'Seleccionar',
  cancelSelectText: 'Cancelar',
  dropdownTitle: 'Acciones',
  dropdownIconClosed: 'ios-arrow-down',
  dropdownIconOpened: 'ios-arrow-up',
  dropdownActions: ['Marcar como leídas', 'Reasignar a otro agente', 'Cerrar sin gestionar'],
  isCheckboxPresent: true,
  checkboxLeftText: 'Seleccionar todas',
};

const filters = [{ tag: 'Hogar' }, { tag: 'Pendientes de firma' }];

export default [
  {
    title: 'Filters behind their icon, and a selection',
    properties: {
      ...selection,
      padding: true,
      filterIcon: 'filter_Funnel-512.png',
      icons: ['g10-share.svg', 'f53-update-r.svg'],
      filters,
    },
    taps: [
      { on: '.filter button', raises: 'iconClick' },
      { on: '.icon', raises: 'iconClick' },
      { on: '.right-text', raises: 'selectClicked' },
      { on: '.title', raises: 'dropdownClicked' },
      { on: '.action', raises: 'dropdownOptionClicked' },
      { on: '.check', raises: 'checkboxClicked', detail: true },
    ],
  },
  {
    title: 'Filters always in sight',
    properties: { ...selection, padding: true, icons: ['f11-search-r.svg'], filters, tagAlwaysVisible: true },
    taps: [{ on: 'tw-tag .tag', raises: 'filterClosed', detail: filters[0] }],
  },
] satisfies Sample[];
