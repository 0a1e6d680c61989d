import type {
  AddDocumentRequest,
  ClientDocument,
  ClientDocumentsRequest,
  ClientDocumentsResponse,
  DocumentRemovalRequest,
  DocumentTypesResponse,
  DocumentUpload,
} from '../app/services/documents/documents.records.ts';
import type {
  NewTaskDocumentRequest,
  NewTaskDocumentResponse,
  TaskDocumentFile,
  TaskDocumentRemovalRequest,
} from '../app/services/tasks/task-detail.records.ts';
import { operation } from './operation.ts';
import { documentAddress } from './pages.ts';
import type { Page } from './pages.ts';
import { findClient, findTask, newId } from './state.ts';
import type { State } from './state.ts';

export const documentTypes = {
  '1269595719847KQQVEWISWVWTIS': 'DNI; NIF; Pasaportes; CIF',
  '1524658004239KQYUKQITWVSSWU': 'Fotos',
  '1269595803312KQQVEWISWVWTIS': 'Condiciones particulares',
  '1269595847120KQQVEWISWVWTIS': 'Mandato SEPA',
  '1269595901458KQQVEWISWVWTIS': 'Informe médico',
  '1269595966073KQQVEWISWVWTIS': 'Permiso de conducir',
} as const;
export type DocumentType = keyof typeof documentTypes;

const upload: DocumentUpload = {
  filename: 'contrato.pdf',
  titulo: 'Contrato',
  description: 'Contrato firmado',
  alias: '1269595803312KQQVEWISWVWTIS',
  fichero: 'JVBERi0xLjQK',
};

export const documents = {
  'portalapc/document/getDocumentsClient': operation(
    { customerId: '0010000001', fullDocument: true },
    ({ customerId }: ClientDocumentsRequest, { state }): ClientDocumentsResponse => ({
      documents: findClient(state, customerId)?.documents ?? [],
    }),
  ),

  'portalapc/document/addDocumentClient': operation(
    {
      customerId: '0010000001',
      potentialCustomer: false,
      documents: [upload],
      codMediador: 1234,
      codCia: 'Q',
    },
    ({ customerId, documents }: AddDocumentRequest, { state }) => {
      const client = findClient(state, customerId);
      if (!client) return { status: 'KO' };
      client.documents.unshift(
        ...documents.map(({ filename, titulo, alias, fichero }) =>
          storeClientDocument(state, { filename, titulo, alias }, fileOf(fichero)),
        ),
      );
      return { status: 'ok' };
    },
  ),

  'portalapc/document/deleteDocumentClient': operation(
    { docId: '700001' },
    ({ docId }: DocumentRemovalRequest, { state }) => {
      const owner = state.clients.find(({ documents }) =>
        documents.some(({ documentId }) => documentId === docId),
      );
      if (!owner) return { status: 'KO' };
      owner.documents = owner.documents.filter(({ documentId }) => documentId !== docId);
      state.files.delete(docId);
      return { status: 'ok' };
    },
  ),

  'portalapc/loadDataLists/loadListAliasDocuments': operation({}, (): DocumentTypesResponse => ({
    aliasDocuments: Object.entries(documentTypes).map(([key, value]) => ({ key, value })),
  })),

  'portalapc/document/addDocumentTask': operation(
    {
      subtaskId: '500001',
      codMediador: 1234,
      codCia: 'Q',
      customerId: '0010000001',
      potentialCustomer: false,
      documents: [upload],
    },
    ({ subtaskId, documents }: NewTaskDocumentRequest, { state }): NewTaskDocumentResponse => {
      const added = documents.map((document) => storeTaskDocument(state, document, fileOf(document.fichero)));
      findTask(state, subtaskId).documents.push(...added);
      return { status: 'OK', documents: added };
    },
  ),

  'portalapc/document/deleteDocumentTask': operation(
    { subtaskId: '500001', docId: '700001' },
    ({ subtaskId, docId }: TaskDocumentRemovalRequest, { state }) => {
      const task = findTask(state, subtaskId);
      task.documents = task.documents.filter(({ id }) => id !== docId);
      state.files.delete(docId);
      return { status: 'OK' };
    },
  ),

  'dig_customerPortalWebServices/rest/viewDocumentService': operation(
    { documentId: '700001' },
    ({ documentId }: { documentId: string }, { state }) => ({
      content: Buffer.from(state.files.get(documentId)?.content ?? '').toString('base64'),
    }),
  ),
};

export function storeClientDocument(
  state: State,
  { filename, titulo, alias }: Pick<DocumentUpload, 'filename' | 'titulo' | 'alias'>,
  file: Page,
): ClientDocument {
  const documentId = store(state, file);
  return {
    documentId,
    url: documentAddress(documentId),
    urlFormateada: documentAddress(documentId),
    bexDocumentBean: {
      nombreFichero: filename,
      titulo,
      tipo: alias,
      container: { nombre: documentTypes[alias as DocumentType] ?? alias },
    },
  };
}

export function storeTaskDocument(
  state: State,
  { filename, description }: Pick<DocumentUpload, 'filename' | 'description'>,
  file: Page,
): TaskDocumentFile {
  const id = store(state, file);
  const extension = file.type === 'image/jpeg' ? 'jpg' : 'pdf';
  return { id, url: documentAddress(id), fileName: filename, extension, description };
}

function store(state: State, file: Page): string {
  const id = String(newId(state));
  state.files.set(id, file);
  return id;
}

export function fileOf(base64: string): Page {
  const content = Buffer.from(base64, 'base64');
  const isJpeg = content[0] === 0xff && content[1] === 0xd8;
  return { type: isJpeg ? 'image/jpeg' : 'application/pdf', content };
}
