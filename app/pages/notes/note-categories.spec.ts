import type { ClientNoteCategory, CustomerNote } from '../../services/clients/client-notes.records';
import { categoriesWithNotes, chooseCategory } from './note-categories';

const catalogue = ['FA', 'NE', 'TA'].map((value): ClientNoteCategory => ({
  categoria: { value, label: `name of ${value}` },
  subcategorias: [],
}));
const notes = (categoryCode: string, count = 1) => ({
  categoryCode,
  contactListNotes: Array.from({ length: count }, () => ({}) as CustomerNote),
});

describe('the categories of a client’s notes', () => {
  it('come in the order of the notes, without empty ones; one that is new to the app shows its code', () => {
    const found = categoriesWithNotes([notes('TA'), notes('FA', 0), notes('XX', 2), notes('NE')], catalogue);
    expect(found.map(({ label }) => label)).toEqual(['name of TA', 'XX', 'name of NE']);
  });

  it.each([
    { wanted: 'TA', filled: ['NE', 'TA'], shown: 'TA' },
    { wanted: 'FA', filled: ['TA', 'NE'], shown: 'TA' },
    { wanted: 'FA', filled: [], shown: 'NE' },
    { wanted: '', filled: ['NE', ''], shown: '' },
    { wanted: undefined, filled: ['TA'], shown: 'NE' },
  ])('asked for $wanted, with notes in $filled, show $shown first', ({ wanted, filled, shown }) => {
    const categories = categoriesWithNotes(
      filled.map((code) => notes(code)),
      catalogue,
    );
    expect(chooseCategory(wanted, categories, catalogue)?.value).toBe(shown);
  });
});
