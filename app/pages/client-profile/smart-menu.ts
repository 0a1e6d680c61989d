import type { UserType } from '../../services/agent-code.records';

/** The shortcuts in their order, by their texts' keys; `event` is what analytics calls them. */
const shortcuts = {
  PORTAL: { id: 5, icon: 'd06-investment-transfer-w', event: 'Menú rápido abrir portal' },
  QUOTES: { id: 4, icon: 'money-target-white', event: 'Menú rápido abrir cotizadores' },
  ONLY_CREATE_TASK: { id: 0, icon: 'add-task', event: 'Menú rápido abrir crear tarea' },
  PROJECTS_MANAGEMENT: { id: 1, icon: 'f39-i-d-w', event: 'Menú rápido abrir gestor precontractual' },
  FINANCIAL_PLANNER: { id: 2, icon: 'life', event: 'Menú rápido abrir planificador financiero' },
  SEARCH_CLIENT: { id: 3, icon: 'f11-search-w', event: 'Menú rápido abrir buscador de cliente' },
};

export type Shortcut = keyof typeof shortcuts;

export interface MenuEntry {
  id: number;
  icon: string;
  event: string;
  name: Shortcut;
}

/** Tasks are created by agents and offices only. */
export function getSmartMenuIcons(userType: UserType | null): MenuEntry[] {
  const createsTasks = userType === 'AG' || userType === 'CO';
  return (Object.keys(shortcuts) as Shortcut[])
    .filter((name) => name !== 'ONLY_CREATE_TASK' || createsTasks)
    .map((name) => ({ ...shortcuts[name], name }));
}
