import { readStandardDay, writeDay } from 'library/dates';
import { TaskCategoryCode, TaskKind } from '../../services/tasks/task-codes';
import type { TaskDetail } from '../../services/tasks/task-detail.service';
import { reportedState } from './task-history';

/** The text of a back-end code, by its group. */
export type TextOfCode = (group: string, code: string | null) => string;

/** Something known about a task, under the key of its caption. */
export interface Fact {
  caption: string;
  value: string;
}

export interface Paper extends Fact {
  icon: string;
  /** The key of the link's text. */
  link: string;
  /** Relative to the host; without it there is no link. */
  url: string;
}

export function isLead({ codigoPlan }: TaskDetail): boolean {
  return codigoPlan === 'LEADMD';
}

export function dataExist(value: string | null | undefined): boolean {
  return !!value?.trim();
}

/** What a free task without a client is about; else the plan that the task belongs to or, without one, its kind. */
export function getTitleTask(task: TaskDetail, kind: string, textOfCode: TextOfCode): string {
  const isOther = task.taskCategory === TaskCategoryCode.CATEGORIA_OTROS && kind === TaskKind.TAREA_LIBRE;
  const subject = isOther && textOfCode('MAIN.HOME.TASKS.TYPE_OF_TASK_CATEGORIES', task.taskTypeCode);
  return subject || task.descripcionPlan || textOfCode('MAIN.HOME.TASKS.TASK_TYPES', kind);
}

export function clientOf({ idCliente, flagIdPotencial }: TaskDetail) {
  const id = idCliente ?? '';
  return flagIdPotencial ? { customerId: '', potentialId: id } : { customerId: id, potentialId: '' };
}

/** What lists say in a task's address, and notifications don't. */
export function missingInAddress(task: TaskDetail) {
  return {
    ...clientOf(task),
    stateTask: reportedState(task),
    taskDateStart: writtenDay(task.fechaCreacion),
    taskDateEnd: writtenDay(task.fechaCaducidad),
  };
}

/** What stands below a task's description. */
export function planFacts(task: TaskDetail, textOfCode: TextOfCode): Fact[] {
  const employee = fact('EMPLOYEED', textOfCode('TASK_DETAIL.EMPLOYEED', task.employeed));
  return known(
    isLead(task)
      ? [
          employee,
          fact('CLIENT_NAME_RAMO', both(task.nombreCliente, task.ramo)),
          fact('COD_LEAD_COD_MEDIATOR', both(task.codLead, task.mediatorCode)),
          fact('VALIDITY', task.validez),
        ]
      : [employee, fact('RAMO', task.ramo), fact('ORIGIN', textOfCode('TASK_DETAIL.ORIGIN', task.origen))],
  );
}

/** The policy, receipt and claim that a task is about. */
export function papers(task: TaskDetail): Paper[] {
  const paper = (icon: string, caption: string, value: string | null, link: string, url?: string | null) => ({
    ...fact(caption, value),
    icon,
    link,
    url: url ?? '',
  });
  return known([
    paper('a01-fire-r', 'POLICY_NUMBER', task.poliza, 'POLICY_GO', task.urlPoliza?.trim()),
    paper('f18-payment-r', 'RECEIPT_NUMBER', task.recibo, 'RECEIPT_GO', task.urlRecibo),
    paper('f02-open-claims-r', 'SINISTER_NUMBER', task.siniestro, 'SINISTER_GO', task.urlSiniestro),
  ]);
}

export function dates(task: TaskDetail): Fact[] {
  if (isLead(task)) return [];
  return known([
    fact('CREATION_DATE', writtenDay(task.fechaCreacion)),
    fact('EXPIRATION_DATE', writtenDay(task.fechaCaducidad)),
  ]);
}

/** A day of the back end as "DD/MM/YYYY"; empty when there is none. */
function writtenDay(text: string | null): string {
  const day = readStandardDay(text);
  return day ? writeDay(day) : '';
}

function fact(caption: string, value: string | null): Fact {
  return { caption, value: value ?? '' };
}

function both(one: string | null, other: string | null): string {
  const [first, second] = [one, other].map((value) => value?.trim());
  return [first, second && `(${second})`].filter(Boolean).join(' / ');
}

function known<Known extends Fact>(facts: Known[]): Known[] {
  return facts.filter(({ value }) => dataExist(value));
}
