import { TaskState } from './task-codes';
import type { TaskDateGroup, TaskItem, TaskPageResponse } from './tasks.records';

/** A task as the app's lists show it. */
export interface ListedTask extends TaskItem {
  /** The task is about a policy that falls due. */
  expiration: boolean;
  /** The agent it belongs to; the lists of one agent set it before they report the task. */
  mediatorCode?: string;
}

export interface ListedDateGroup extends TaskDateGroup {
  listaTareas: ListedTask[];
}

export interface ListedTaskPage extends TaskPageResponse {
  listaTasksFecha: ListedDateGroup[];
}

const expirationPlans = ['PRMVCP', 'PROVEN'];

/** Some tasks come without dates or a type. */
export function toListedTask(task: TaskItem): ListedTask {
  return {
    ...task,
    taskDateStart: task.taskDateStart ?? '',
    taskDateEnd: task.taskDateEnd ?? '',
    taskTypeCode: task.taskTypeCode ?? '',
    expiration: expirationPlans.includes(task.codigoPlan),
  };
}

/** New tasks and those in progress are still to be done. */
export function isDone({ codigoEstadoTarea }: TaskItem): boolean {
  return codigoEstadoTarea !== TaskState.ENCURSO && codigoEstadoTarea !== TaskState.NUEVA;
}

/** The same groups with one of their tasks changed. */
export function changeTask(
  groups: readonly ListedDateGroup[],
  subtaskId: string,
  changes: Partial<ListedTask>,
): ListedDateGroup[] {
  return groups.map((group) => ({
    ...group,
    listaTareas: group.listaTareas.map((task) =>
      task.subtaskId === subtaskId ? { ...task, ...changes } : task,
    ),
  }));
}
