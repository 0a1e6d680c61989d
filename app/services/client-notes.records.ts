import type { ScopeKey } from './agent-code.records.ts';
import type { LabelValue } from './tasks.records.ts';

/** One note about a client. Fields beyond these travel back unchanged. */
export interface CustomerNote {
  /** Null for a new note and for a note known only by `idNotaTarea`. */
  id: number | null;
  idNotaTarea: string | null;
  customerId: number | null;
  potentialCustomerId: number | null;
  /** "PER" the client's own file, or the `TaskKind` of the task it was written for. */
  origin: string;
  category: string;
  subCategory: string;
  text: string;
  /** Creation day, "DD/MM/YYYY". */
  date: string;
  lastModificationAnotate: string;
  mediatorCode: string;
}

export interface CustomerNotesRequest {
  customerId: string;
  potentialId: string;
  scopeList: ScopeKey[];
}

export interface CustomerNotesResponse {
  contactListNotes: CustomerNote[];
}

export interface NotesByCategory {
  categoryCode: string;
  contactListNotes: CustomerNote[];
}

export interface NotesByCategoryResponse {
  contactListNotesByCategory: NotesByCategory[];
}

export interface ClientNoteCategory {
  categoria: LabelValue;
  subcategorias: LabelValue[];
}

export interface NoteCategoriesResponse {
  data: ClientNoteCategory[];
}
