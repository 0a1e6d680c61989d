import type { WebTool } from '../../services/links/web-tools';

/** One entry of the smart menu, which opens a screen or a web tool. */
export interface QuickAction {
  id: number;
  icon: string;
  /** Translation key. */
  text: string;
  /** What analytics calls it. */
  event: string;
  opens: { screen: string } | { webTool: WebTool };
}

const actions: readonly QuickAction[] = [
  {
    id: 5,
    icon: 'd06-investment-transfer-w',
    text: 'MAIN.HOME.SMART_MENU.PORTAL',
    event: 'Menú rápido abrir portal',
    opens: { webTool: 'portal' },
  },
  {
    id: 4,
    icon: 'money-target-white',
    text: 'MAIN.HOME.SMART_MENU.QUOTES',
    event: 'Menú rápido abrir cotizadores',
    opens: { screen: '/main/quotes' },
  },
  {
    id: 1,
    icon: 'f11-search-w',
    text: 'MAIN.HOME.SMART_MENU.SEARCH_CLIENT',
    event: 'Menú rápido abrir Buscador de cliente',
    opens: { screen: '/main/clientSearch' },
  },
  {
    id: 0,
    icon: 'add-task',
    text: 'MAIN.HOME.SMART_MENU.CREATE_TASK',
    event: 'Menú rápido abrir Crear tarea',
    opens: { screen: '/main/create-task' },
  },
  {
    id: 2,
    icon: 'f39-i-d-w',
    text: 'MAIN.HOME.SMART_MENU.PROJECTS_MANAGEMENT',
    event: 'Menú rápido abrir gestor precontractual',
    opens: { webTool: 'projects-management' },
  },
  {
    id: 3,
    icon: 'life',
    text: 'MAIN.HOME.SMART_MENU.FINANCIAL_PLANNER',
    event: 'Menú rápido abrir planificador financiero',
    opens: { webTool: 'financial-planner' },
  },
];

export function quickActions(createsTasks: boolean): QuickAction[] {
  return actions.filter(({ id }) => id !== 0 || createsTasks);
}
