import type { ScopeKey } from '../session/agent-code.records.ts';
import type { DocumentUpload } from '../documents/documents.records.ts';
import type { Sparse } from '../sparse.ts';
import type { ListedTaskState } from './task-codes.ts';

/** One listed task. */
export type TaskItem = { subtaskId: string } & Sparse<{
  /** A `TaskKind`; blank for a free task. */
  codigoTipoTarea: string;
  codigoEstadoTarea: ListedTaskState;
  /** Empty or null when the task has no customer. */
  customerId: string | null;
  /** "null" when the task is not about a potential client. */
  potentialId: string;
  customerName: string;
  planName: string;
  codigoPlan: string;
  /** Day and time, "DD/MM/YYYY HH:mm". */
  taskDateStart: string;
  taskDateEnd: string;
  /** "S" once the agent has seen the task. */
  visto: string;
  employeed: string;
  taskCategory: string;
  /** May carry trailing blanks. */
  taskTypeCode: string;
}>;

export interface PriorityTasksRequest {
  /** Here, and only here, the agent code travels as a number. */
  listMediatorCode: number[];
}

export interface PriorityTasksResponse {
  data: Sparse<{ mediatorCode: string; mediatorName: string; listTasks: TaskItem[] }>[];
}

/** One entry of a code list. */
export interface LabelValue {
  label: string;
  value: string;
}

export interface TaskCategoriesResponse {
  labelList: Sparse<LabelValue>[] | null;
}

export interface TaskTypesRequest {
  categoria: string;
}

export interface CodeListResponse {
  genArrayList: Sparse<LabelValue>[] | null;
  status?: string;
}

/** A new task, as the task creation screen sends it. */
export interface NewTask {
  taskCategory: string;
  taskType: string;
  customerId: string;
  customerName: string;
  /** Day and time, "DD/MM/YYYY HH:mm". */
  date: string;
  hour: string;
  employee: string;
  nombre: string;
  potentialPersonType: string;
  potentialName: string;
  potentialSurname1: string;
  potentialSurname2: string;
  potentialCompanyName: string;
  email: string;
  cellphone: string;
  telephone: string;
  comment: string;
  checkExpiration: boolean;
  branchExpiration: string;
  potentialExpiration: string;
  companyExpiration: string;
  bonusExpiration: string;
  commentExpiration: string;
  checkReference: boolean;
  branchReference: string;
  potentialReference: string;
  companyReference: string;
  bonusReference: string;
  commentReference: string;
  /** Empty when the user has no current scope. */
  scope: Partial<ScopeKey>;
  holderCustomer: boolean;
  reminder: string;
  documentListFreeTask: DocumentUpload[];
  documentListDueDate: DocumentUpload[];
  documentListReference: DocumentUpload[];
}

export interface NewTaskResponse {
  status?: string;
}

/** What a filter compares: most codes are texts. */
export type FilterCode = string | number;

/** One applied filter: 0 a list of codes, 1 a range of two ISO days, 2 one code. */
export interface TaskFilter {
  codType: number;
  key: string;
  value: FilterCode[];
}

export interface TaskPageRequest {
  listMediatorCode: string[];
  filtros: TaskFilter[];
  /** Counted from 1. */
  page: number;
  limit: number;
  order?: string;
}

export type TaskDateGroup = Sparse<{
  /** ISO day. */
  fecha: string;
  listaTareas: TaskItem[];
}>;

export interface TaskPageResponse {
  listaTasksFecha: TaskDateGroup[];
  lastPage: boolean;
}

/**
 * One filter that the back end offers. For `codType` 1 an element is a preset with its first and last ISO day, else a
 * code with its label, which may be empty; the code null means no choice.
 */
export interface TaskFilterDefinition {
  codType: number;
  key: string;
  elements: { code: FilterCode | null; value: string | [string, string] | null }[];
}

export interface TaskFiltersRequest {
  listMediatorCode: string[];
  /** The kind chosen in the simple filters; empty for all kinds. */
  tipoTarea: string;
}

export interface AgendaFiltersRequest {
  listMediatorCode: string[];
}

export interface TaskFiltersResponse {
  filters: Sparse<TaskFilterDefinition>[] | null;
}

export interface CalendarMarksRequest {
  listMediatorCode: string[];
  fechaActuacionInicio: string;
  fechaActuacionFin: string;
}

export type CalendarMark = Sparse<{
  /** ISO day. */
  date: string;
  /** The kinds of the day's tasks. */
  marks: string[];
}>;

export interface CalendarMarksResponse {
  listaMarksFecha: CalendarMark[] | null;
}
