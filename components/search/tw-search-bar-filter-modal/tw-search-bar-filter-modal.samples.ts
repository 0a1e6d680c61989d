import type { Sample } from '../../showcase/samples.ts';

export default [
  {
    title: 'Closed: a search bar opens it',
    properties: {
      filterText: 'Filtros',
      applyButton: 'Aplicar',
      resetButton: 'Quitar los filtros',
      checkbutton: true,
      textPreference: 'Sus preferencias',
      filterPreferences: [
        { text: 'Mis clientes', active: true },
        { text: 'Vencen este mes', active: false },
      ],
      dropdownList: [
        {
          dropdownLabel: 'Población',
          dropdownPlaceholder: 'Elija una población',
          dropDown: [{ titleUp: 'Alcobendas' }, { titleUp: 'Alcorcón' }],
          inputText: 'Alcorcón',
        },
      ],
      filters: [
        { name: 'Ramo', checkbox: true, type: [{ text: 'Hogar', checked: true }, { text: 'Auto' }] },
        {
          name: 'Recibo',
          checkbox: false,
          type: [
            { id: 0, text: 'Cobrado' },
            { id: 1, text: 'Pendiente' },
          ],
        },
      ],
      filterStatus: [
        { status: true, iconArrow: 'ios-arrow-up' },
        { status: false, iconArrow: 'ios-arrow-down' },
      ],
    },
  },
] satisfies Sample[];
