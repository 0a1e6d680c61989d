import type { ListedTask } from '../../services/listed-task';
import { TaskKind } from '../../services/task-codes';

/** "/" would cut an address, and a blank isn't legible in one. */
const written = (moment: string) => moment.replaceAll('/', '-').replaceAll(' ', '_') || 'null';

/** The address of a task's detail, which carries what that screen needs of the list. */
export function taskDetailRoute(task: ListedTask): string[] {
  return [
    '/main/task-detail',
    task.subtaskId,
    task.codigoTipoTarea.trim() || TaskKind.TAREA_LIBRE,
    task.codigoEstadoTarea,
    task.potentialId || 'null',
    task.customerId || '-1',
    written(task.taskDateStart),
    written(task.taskDateEnd),
    String(task.expiration),
  ];
}
