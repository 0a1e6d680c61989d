import type { ScopeKey } from '../session/agent-code.records.ts';
import type { Sparse } from '../sparse.ts';
import type { LabelValue } from '../tasks/tasks.records.ts';

/** One note about a client. Fields beyond these travel back unchanged. */
export type CustomerNote = Sparse<{
  /** Null for a new note and for a note known only by `idNotaTarea`. */
  id: number;
  idNotaTarea: string;
  customerId: number;
  potentialCustomerId: number;
  /** "PER" the client's own file, or the `TaskKind` of the task it was written for. */
  origin: string;
  category: string;
  subCategory: string;
  text: string;
  /** Creation day, "DD/MM/YYYY". */
  date: string;
  lastModificationAnotate: string;
  mediatorCode: string;
}>;

export interface CustomerNotesRequest {
  customerId: string;
  potentialId: string;
  scopeList: ScopeKey[];
}

export interface CustomerNotesResponse {
  contactListNotes: CustomerNote[];
}

export type NotesByCategory = Sparse<{
  categoryCode: string;
  contactListNotes: CustomerNote[];
}>;

export interface NotesByCategoryResponse {
  contactListNotesByCategory: NotesByCategory[] | null;
}

export interface ClientNoteCategory {
  categoria: LabelValue;
  subcategorias: LabelValue[];
}

export interface NoteCategoriesResponse {
  data: Sparse<{ categoria: Sparse<LabelValue>; subcategorias: Sparse<LabelValue>[] }>[] | null;
}
