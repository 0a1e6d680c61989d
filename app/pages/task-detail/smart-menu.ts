import { TaskKind } from '../../services/tasks/task-codes';
import { commonShortcuts, type MenuEntry } from '../../shared/smart-menu/smart-menu.component';

/** In their order. */
const shortcuts = {
  PORTAL: { id: 7, ...commonShortcuts.PORTAL },
  QUOTES: { id: 6, ...commonShortcuts.QUOTES },
  CREATE_TASK: { id: 0, icon: 'add-task', event: 'Menú rápido abrir crear tarea' },
  SEE_CLIENT: { id: 1, icon: 'f39-i-d-w' },
  SEARCH_CLIENT: { id: 5, ...commonShortcuts.SEARCH_CLIENT },
  REPLAN: { id: 2, icon: 'g15-appointment-w', event: 'Menú rápido abrir reporte avanzado replanificar' },
  REPORT: { id: 3, icon: 'f03-report-damage-w', event: 'Menú rápido abrir reporte avanzado general' },
  SEE_REPORT: { id: 4, icon: 'f14-my-coverage-w', event: 'Menú rápido visualizar reporte avanzado' },
};

export type Shortcut = keyof typeof shortcuts;

export function getSmartMenuIcons(
  isAgentOrOffice: boolean,
  task: { kind: string; state: string; hasReport: boolean; hasClient: boolean },
): MenuEntry<Shortcut>[] {
  const { AVISO, TAREA_LIBRE } = TaskKind;
  const isOpen = !['R', 'F', 'S'].includes(task.state);
  const offered: Partial<Record<Shortcut, boolean>> = {
    CREATE_TASK: isAgentOrOffice,
    SEE_CLIENT: task.hasClient,
    REPLAN: isAgentOrOffice && task.kind === TAREA_LIBRE,
    REPORT: isAgentOrOffice && task.kind !== TAREA_LIBRE && task.kind !== AVISO && isOpen,
    SEE_REPORT: task.hasReport,
  };
  return (Object.keys(shortcuts) as Shortcut[])
    .filter((name) => offered[name] ?? true)
    .map((name) => ({ ...shortcuts[name], name }));
}
