import { commonShortcuts, type MenuEntry } from '../../shared/smart-menu/smart-menu.component';

/** In their order. */
const shortcuts = {
  PORTAL: { id: 5, ...commonShortcuts.PORTAL },
  QUOTES: { id: 4, ...commonShortcuts.QUOTES },
  ONLY_CREATE_TASK: { id: 0, icon: 'add-task', event: 'Menú rápido abrir crear tarea' },
  PROJECTS_MANAGEMENT: { id: 1, icon: 'f39-i-d-w', event: 'Menú rápido abrir gestor precontractual' },
  FINANCIAL_PLANNER: { id: 2, icon: 'life', event: 'Menú rápido abrir planificador financiero' },
  SEARCH_CLIENT: { id: 3, ...commonShortcuts.SEARCH_CLIENT },
};

export type Shortcut = keyof typeof shortcuts;

export function getSmartMenuIcons(createsTasks: boolean): MenuEntry<Shortcut>[] {
  return (Object.keys(shortcuts) as Shortcut[])
    .filter((name) => name !== 'ONLY_CREATE_TASK' || createsTasks)
    .map((name) => ({ ...shortcuts[name], name }));
}
