import { TaskKind } from '../../services/tasks/task-codes';
import type { TaskOption } from '../../services/tasks/task-options.records';
import { reportButtons } from '../../shared/options-bar/report-buttons';

/** With or without success. */
export function isFinished(state: string): boolean {
  return state === 'F' || state === 'S';
}

/** The ways to report a task; its state greys some of them. */
export function getTaskOptions(kind: string, state: string): Omit<TaskOption, 'event'>[] {
  const { OK, KO, RE, FS } = reportButtons;
  return kind === TaskKind.TAREA_LIBRE
    ? [
        { ...FS, disable: state === 'R' || state === 'S' },
        { ...RE, disable: isFinished(state) },
      ]
    : [OK, KO, RE].map((button) => ({ ...button, disable: isFinished(state) && button.id !== state }));
}
