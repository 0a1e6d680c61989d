import type { Params } from '@angular/router';
import type { ListedTask } from './listed-task';
import { TaskKind } from './task-codes';
import type { TaskItem } from './tasks.records';

/*
 * The addresses of the screens that show a task and create one, each with its reader. An address can't hold an empty
 * part, so that lists and records name what is missing in several ways; what is read is empty then.
 */

/** What the address of a task's detail says. Dates are "DD/MM/YYYY HH:mm". */
export interface TaskDetailRoute {
  subtaskId: string;
  codTypeTask: string;
  stateTask: string;
  potentialId: string;
  customerId: string;
  taskDateStart: string;
  taskDateEnd: string;
  expiration: boolean;
  /** A notification led here: only the first two are known. */
  isNotification: boolean;
}

type AddressedTask = Pick<ListedTask, 'expiration'> &
  Pick<
    TaskItem,
    | 'subtaskId'
    | 'codigoTipoTarea'
    | 'codigoEstadoTarea'
    | 'potentialId'
    | 'customerId'
    | 'taskDateStart'
    | 'taskDateEnd'
  >;

export function taskDetailRoute(task: AddressedTask): string[] {
  // "/" would cut the address, and a blank isn't legible in it.
  const written = (moment: string | null) =>
    given(moment).replaceAll('/', '-').replaceAll(' ', '_') || 'null';
  return [
    '/main/task-detail',
    task.subtaskId,
    given(task.codigoTipoTarea).trim() || TaskKind.TAREA_LIBRE,
    task.codigoEstadoTarea || 'null',
    task.potentialId || 'null',
    task.customerId || '-1',
    written(task.taskDateStart),
    written(task.taskDateEnd),
    String(task.expiration),
  ];
}

export function readTaskDetailRoute(params: Params): TaskDetailRoute {
  const moment = (key: string) => given(params[key]).replaceAll('-', '/').replaceAll('_', ' ');
  return {
    subtaskId: given(params['subtaskId']),
    codTypeTask: given(params['codTypeTask']).trim() || TaskKind.TAREA_LIBRE,
    stateTask: given(params['stateTask']),
    potentialId: given(params['potentialId']),
    customerId: given(params['customerId']),
    taskDateStart: moment('taskDateStart'),
    taskDateEnd: moment('taskDateEnd'),
    expiration: params['expiration'] === 'true',
    isNotification: params['isNotification'] === 'true',
  };
}

/** For whom a task is created. */
export interface CreateTaskQuery {
  /** A customer or, with `pot`, a potential client. */
  cli: string;
  pot: boolean;
  /** Only tasks about policies that fall due are offered. */
  vr?: boolean;
}

/** Nothing when the task is for nobody yet. */
export function createTaskQuery(
  client: Pick<ListedTask, 'customerId' | 'potentialId'>,
  vr?: boolean,
): CreateTaskQuery | undefined {
  const [customerId, potentialId] = [given(client.customerId), given(client.potentialId)];
  const cli = customerId || potentialId;
  return cli ? { cli, pot: !customerId, ...(vr && { vr }) } : undefined;
}

export function readCreateTaskQuery(params: Params): CreateTaskQuery {
  // Parameters are texts only once they have been in the address bar.
  const isSet = (key: string) => String(params[key]) === 'true';
  return { cli: given(params['cli']), pot: isSet('pot'), vr: isSet('vr') };
}

function given(text: string | null | undefined): string {
  return text && text !== 'null' && text !== '-1' ? text : '';
}
