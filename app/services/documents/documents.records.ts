import type { Sparse } from '../sparse.ts';

/** One document as the back end receives it. */
export interface DocumentUpload {
  filename: string;
  titulo: string;
  description: string;
  /** The code of the document's type. */
  alias: string;
  /** The content in base64, without the prefix of a data URL. */
  fichero: string;
}

export type ClientDocument = { documentId: string } & Sparse<{
  /** Relative to the host. */
  url: string;
  urlFormateada: string;
  bexDocumentBean: Sparse<{
    nombreFichero: string;
    titulo: string;
    /** The code of the document's type. */
    tipo: string;
    container: Sparse<{ nombre: string }>;
  }>;
}>;

export interface ClientDocumentsRequest {
  customerId: string;
  fullDocument: boolean;
}

export interface ClientDocumentsResponse {
  documents: ClientDocument[];
}

export interface AddDocumentRequest {
  customerId: string;
  potentialCustomer: boolean;
  documents: DocumentUpload[];
  codMediador: number;
  codCia: string;
}

export interface DocumentRemovalRequest {
  docId: string;
}

/** A type's code and its name. */
export interface DocumentTypeEntry {
  key: string;
  value: string;
}

export interface DocumentTypesResponse {
  aliasDocuments: Sparse<DocumentTypeEntry>[] | null;
}
