import type { Whole } from '../sparse';
import { TaskState } from './task-codes';
import type { TaskDateGroup, TaskItem, TaskPageResponse } from './tasks.records';

/** A task as the app's lists show it. The texts that the back end left out are empty. */
export interface ListedTask extends Whole<Omit<TaskItem, 'customerId'>> {
  /** Reports send it back as it came. */
  customerId: string | null;
  /** The task is about a policy that falls due. */
  expiration: boolean;
  /** The agent it belongs to; the lists of one agent set it before they report the task. */
  mediatorCode?: string;
}

export interface ListedDateGroup extends Whole<TaskDateGroup> {
  listaTareas: ListedTask[];
}

export interface ListedTaskPage extends TaskPageResponse {
  listaTasksFecha: ListedDateGroup[];
}

const expirationPlans = ['PRMVCP', 'PROVEN'];

export function toListedTask(task: TaskItem): ListedTask {
  return {
    ...task,
    codigoTipoTarea: task.codigoTipoTarea ?? '',
    codigoEstadoTarea: task.codigoEstadoTarea ?? 'C',
    potentialId: task.potentialId ?? '',
    customerName: task.customerName ?? '',
    planName: task.planName ?? '',
    codigoPlan: task.codigoPlan ?? '',
    taskDateStart: task.taskDateStart ?? '',
    taskDateEnd: task.taskDateEnd ?? '',
    visto: task.visto ?? '',
    employeed: task.employeed ?? '',
    taskCategory: task.taskCategory ?? '',
    taskTypeCode: task.taskTypeCode ?? '',
    expiration: expirationPlans.includes(task.codigoPlan ?? ''),
  };
}

/** New tasks and those in progress are still to be done. */
export function isDone({ codigoEstadoTarea }: ListedTask): boolean {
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
