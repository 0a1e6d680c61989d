import type { ScopeKey } from '../session/agent-code.records';
import type { ListedTask } from './listed-task';
import type { TaskAction } from './task-codes';

/** A chip: a colour class such as "green" and a label. */
export interface TaskTypeData {
  color: string;
  text: string;
}

/** One way to report a task, as a button. */
export interface TaskOption {
  /** The state that it leads to: "F", "S" or "R"; "FS" finishes a free task. */
  id: string;
  /** A colour, in an options bar the name of one. */
  color: string;
  text: string;
  textColor?: string;
  icon: string;
  iconColor: string;
  action: TaskAction;
  disable: boolean;
  unSelected?: boolean;
  /** Runs at a tap in an options bar. */
  event: () => void;
}

/** What a report needs to know of its task. */
export type ReportedTask = Pick<
  ListedTask,
  | 'subtaskId'
  | 'codigoTipoTarea'
  | 'customerId'
  | 'potentialId'
  | 'taskDateStart'
  | 'taskDateEnd'
  | 'expiration'
  | 'mediatorCode'
> & { codigoEstadoTarea: string };

/** The way that was chosen to report a task. */
export interface TaskSelection {
  taskOptionFlag: TaskAction;
  data: ReportedTask;
}

/** What the agent filled in to report a task in full. */
export interface ReportForm {
  reportType: TaskAction;
  /** "EM" e-mail, "LL" call, "VI" visit. */
  accionRealizada: string;
  reasonSelected: string;
  comment: string;
  selectedCluster: string;
  /** Empty while nobody asks for it, which counts as true. */
  checkSameCluster: boolean | '';
  /** "DD/MM/YYYY" and "HH:mm", and both with a blank between. */
  dateReschedule: string;
  timeReschedule: string;
  replanificationDate: string;
  employee: string | null;
  replanFreeTask?: boolean;
  scope?: ScopeKey;
  prima: string;
  /** What the app filled in by itself of the last reschedule, by field. */
  lastReplan?: Record<string, unknown>;
}

/** With what the reporting form closed. */
export interface ReportModalResult {
  role?: string;
  data: ReportForm;
}

/** A free task is finished without a form: there is nothing to tell but for whom. */
export interface FinishModalResult {
  role?: string;
  data: Pick<ReportForm, 'scope'>;
}
