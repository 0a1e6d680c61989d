import type { Sample } from '../../showcase/samples.ts';

const towns = ['Alcalá de Henares', 'Alcobendas', 'Alcorcón', 'Las Rozas de Madrid', 'Majadahonda'];

export default [
  {
    title: 'Suggestions and a microphone',
    properties: {
      text: 'Busque una población',
      padding: true,
      iconLeftActive: true,
      micIsActive: true,
      micInactive: 'ios-mic-off',
      productsName: towns,
    },
    taps: [{ on: '.microphone', raises: 'micEvent', detail: true }],
  },
  {
    title: 'Grouped suggestions',
    properties: {
      text: 'Busque una oficina',
      padding: true,
      iconLeftActive: true,
      areResultscategorized: true,
      ngModelVar: 'Alco',
      categorizedProductsName: [
        { id: 1, categoryName: 'Madrid', results: towns },
        { id: 2, categoryName: 'Toledo', results: ['Illescas', 'Seseña'] },
      ],
    },
    taps: [{ on: '.clear', raises: 'clearSearch', detail: '' }],
  },
  {
    title: 'Tags, and a sheet of filters',
    properties: {
      text: 'Busque una póliza',
      padding: true,
      iconLeftActive: true,
      tagInput: true,
      filterNumbered: true,
      itemListTag: [{ tag: 'García' }, { tag: 'Hogar' }],
      filterText: 'Filtros',
      applyButton: 'Aplicar',
      resetButton: 'Quitar los filtros',
      textPreference: 'Sus preferencias',
      filterPreferences: [
        { text: 'Mis clientes', active: false },
        { text: 'Vencen este mes', active: false },
      ],
      dropdownList: [
        {
          dropdownLabel: 'Población',
          dropdownPlaceholder: 'Elija una población',
          dropDown: towns.map((titleUp) => ({ titleUp })),
          inputText: null,
        },
      ],
      filters: [
        {
          name: 'Ramo',
          checkbox: true,
          type: [{ text: 'Hogar', checked: true }, { text: 'Auto' }, { text: 'Vida y ahorro' }],
        },
        {
          name: 'Recibo',
          checkbox: false,
          type: [
            { id: 0, text: 'Cobrado' },
            { id: 1, text: 'Pendiente' },
          ],
        },
      ],
    },
    taps: [{ on: 'tw-tag button:nth-child(2)', raises: 'filtersOut', detail: [{ tag: 'García' }] }],
  },
  {
    title: 'The page shows filters of its own',
    properties: { text: 'Busque un cliente', padding: true, iconRightActive: true, isModalBlocked: true },
    taps: [{ on: '.filter', raises: 'openCloseFilter', detail: true }],
  },
] satisfies Sample[];
