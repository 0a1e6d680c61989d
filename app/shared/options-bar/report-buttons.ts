import { TaskAction } from '../../services/tasks/task-codes';
import type { TaskOption } from '../../services/tasks/task-options.records';

/** The ways to report a task, as an options bar shows them. */
export const reportButtons = {
  OK: button('F', 'Con éxito', 'green', 'md-thumbs-up', TaskAction.ACTIONOK),
  KO: button('S', 'Sin éxito', 'red', 'md-thumbs-down', TaskAction.ACTIONKO),
  RE: button('R', 'Replanificar', 'orange', 'md-calendar', TaskAction.ACTIONRESCHEDULE),
  FS: button('FS', 'Finalizar', 'gray', 'md-checkmark', TaskAction.FINISH),
} satisfies Record<TaskAction, object>;

function button(
  id: string,
  text: string,
  color: string,
  icon: string,
  action: TaskAction,
): Omit<TaskOption, 'disable' | 'event'> {
  return { id, text, color, icon, action, iconColor: 'white', textColor: 'white' };
}
