import type {
  ClientNoteCategory,
  CustomerNote,
  CustomerNotesRequest,
  CustomerNotesResponse,
  NoteCategoriesResponse,
  NotesByCategoryResponse,
} from '../app/services/clients/client-notes.records.ts';
import { spanishDay } from './dates.ts';
import { operation } from './operation.ts';
import { findClient, newId } from './state.ts';
import type { State } from './state.ts';

/** The last category holds the notes that were written on a task. */
const categories: ClientNoteCategory[] = [
  category('NE', 'Necesidades', 'Protección', 'Ahorro e inversión', 'Jubilación'),
  category('FA', 'Familia', 'Hijos', 'Pareja', 'Mayores a cargo'),
  category('PR', 'Profesión', 'Cambio de trabajo', 'Negocio propio'),
  category('AF', 'Aficiones', 'Deporte', 'Viajes', 'Animales'),
  category('TA', 'Tareas', 'Nota de tarea'),
];

const client = { customerId: '0010000001', potentialId: '', scopeList: [] };

const note: CustomerNote = {
  id: null,
  idNotaTarea: null,
  customerId: 10_000_001,
  potentialCustomerId: null,
  origin: 'PER',
  category: 'NE',
  subCategory: 'NE01',
  text: 'Quiere revisar sus capitales.',
  date: '14/02/2030',
  lastModificationAnotate: '',
  mediatorCode: '01234',
};

export const clientNotes = {
  'portalapc/getCustomerNotes': operation(
    client,
    ({ customerId, potentialId }: CustomerNotesRequest, { state }): CustomerNotesResponse => ({
      contactListNotes: findClient(state, customerId, potentialId)?.notes ?? [],
    }),
  ),

  'portalapc/customerNotes/getCustomerNotesByCategory': operation(
    client,
    ({ customerId, potentialId }: CustomerNotesRequest, { state }): NotesByCategoryResponse => {
      const byCategory = Map.groupBy(
        findClient(state, customerId, potentialId)?.notes ?? [],
        (found) => found.category,
      );
      return {
        contactListNotesByCategory: [...byCategory].map(([categoryCode, contactListNotes]) => ({
          categoryCode,
          contactListNotes,
        })),
      };
    },
  ),

  'portalapc/loadDataLists/loadListCategoriesNotes': operation({}, (): NoteCategoriesResponse => ({
    data: categories,
  })),

  'portalapc/insertCustomerNoteRequest': operation(note, (added: CustomerNote, { state }) => {
    const owner = findClient(state, added.customerId, added.potentialCustomerId);
    owner?.notes.unshift({ ...added, id: newId(state), lastModificationAnotate: spanishDay(new Date()) });
    return { status: owner ? 'ok' : 'KO' };
  }),

  'portalapc/customerNotes/updateCustomerNote': operation(
    { ...note, id: 700_004 },
    (changed: CustomerNote, { state }) => {
      const stored = storedNote(state, changed);
      if (!stored) return { status: 'KO' };
      const { category, subCategory, text, mediatorCode } = changed;
      Object.assign(stored, { category, subCategory, text, mediatorCode });
      stored.lastModificationAnotate = spanishDay(new Date());
      return { status: 'ok' };
    },
  ),

  'portalapc/customerNotes/deleteCustomerNote': operation(
    { ...note, id: 700_004 },
    (removed: CustomerNote, { state }) => {
      const stored = storedNote(state, removed);
      const owner = state.clients.find(({ notes }) => stored && notes.includes(stored));
      if (!owner) return { status: 'KO' };
      owner.notes = owner.notes.filter((candidate) => candidate !== stored);
      return { status: 'ok' };
    },
  ),
};

function storedNote(state: State, { id, idNotaTarea }: CustomerNote): CustomerNote | undefined {
  return state.clients
    .flatMap(({ notes }) => notes)
    .find((stored) => (id ? stored.id === id : Boolean(idNotaTarea) && stored.idNotaTarea === idNotaTarea));
}

function category(value: string, label: string, ...subcategories: string[]): ClientNoteCategory {
  return {
    categoria: { label, value },
    subcategorias: subcategories.map((name, index) => ({ label: name, value: `${value}0${index + 1}` })),
  };
}
