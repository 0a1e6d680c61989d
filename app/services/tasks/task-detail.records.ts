import type { DocumentUpload } from '../documents/documents.records.ts';
import type { Sparse } from '../sparse.ts';

export interface TaskDetailRequest {
  idSubTarea: string;
  codigoTipoTarea: string;
}

export interface TaskDetailResponse {
  detailTask: TaskDetailAnswer;
}

/** One task's detail as the back end sends it. */
export type TaskDetailAnswer = { idDetailTask: string; idSubTask: string } & Sparse<{
  idCliente: string;
  flagIdPotencial: boolean;
  nombreCliente: string;
  imgClient: string;
  /** "PT", "AU", "AG", "BR" or "CU"; null without a rating. */
  ratingCliente: string | null;
  taskCategory: string;
  taskTypeCode: string;
  codigoPlan: string;
  descripcionPlan: string;
  descripcion: string;
  /** A `TaskKind`. */
  tipoActividad: string | null;
  ramo: string;
  origen: string;
  employeed: string;
  codLead: string;
  mediatorCode: string;
  validez: string;
  tlfLead: string;
  poliza: string;
  urlPoliza: string;
  recibo: string;
  urlRecibo: string;
  siniestro: string;
  urlSiniestro: string;
  /** ISO days. */
  fechaCreacion: string;
  fechaCaducidad: string;
  reporteAvanzado: boolean;
  listaNotasTarea: TaskNote[];
  taskTimeline: TaskTimelineEntry[];
  taskDocuments: Sparse<{
    planDocumentation: TaskDocumentList;
    taskDocumentation: TaskDocumentList;
  }>;
}>;

export type TaskNote = { id: string } & Sparse<{
  userCode: string;
  userName: string;
  mediatorCode: string;
  /** Null until the note is read anew. */
  creationDate: string | null;
  lastModificationDate: string | null;
  value: string;
  detailTaskId: string;
  subTaskId: string;
}>;

export type TaskTimelineEntry = Sparse<{
  /** "RT" reported, "CA" moved in the calendar. */
  actionOrigin: string;
  /** "OK", "KO", "RE" or "PO". */
  typeReport: string;
  /** "LL" call, "VI" visit, "EM" e-mail. */
  commertialAcction: string;
  /** ISO day, and time as "HH:mm:ss". */
  actionDate: string;
  actionHour: string;
  replanningDate: string;
  replanningHour: string;
}>;

export type TaskDocumentList = Sparse<{
  files: TaskDocumentFile[];
}>;

export type TaskDocumentFile = { id: string } & Sparse<{
  /** Relative to the host. */
  url: string;
  fileName: string;
  /** "pdf" or "jpg". */
  extension: string;
  description: string;
}>;

export interface NewTaskNoteRequest {
  detailTaskId: string;
  subtaskId: string;
  mediatorCode: string;
  userCode: string;
  userName: string;
  note: string;
}

export interface NewTaskNoteResponse {
  noteID: string;
}

export interface TaskNoteChangeRequest {
  noteId: string;
  note: string;
}

export interface TaskNoteRemovalRequest {
  noteId: string;
}

export interface NewTaskDocumentRequest {
  subtaskId: string;
  codMediador: number;
  codCia: string;
  customerId: string;
  potentialCustomer: boolean;
  documents: DocumentUpload[];
}

export interface NewTaskDocumentResponse {
  /** "ERROR" when refused. */
  status: string;
  documents: TaskDocumentFile[];
}

export interface TaskDocumentRemovalRequest {
  subtaskId: string;
  docId: string;
}

export interface TaskDocumentRemovalResponse {
  /** "ERROR" when refused. */
  status: string;
}
