import type { ClientNoteCategory, NotesByCategory } from '../../services/clients/client-notes.records';
import type { LabelValue } from '../../services/tasks/tasks.records';

/** The category of the notes that were written on tasks. Nobody chooses it. */
export const TASK_CATEGORY = 'TA';

const USUAL_CATEGORY = 'NE';

/** The categories that hold notes, in the order of the notes. One that is missing in the catalogue shows its code. */
export function categoriesWithNotes(notes: NotesByCategory[], catalogue: ClientNoteCategory[]): LabelValue[] {
  const known = catalogue.map(({ categoria }) => categoria);
  return notes
    .filter(({ contactListNotes }) => !!contactListNotes?.length)
    .map(({ categoryCode }) => {
      const value = categoryCode ?? '';
      return known.find((category) => category.value === value) ?? { label: value || '-', value };
    });
}

/** The category to show first: the one asked for, or the first one that holds notes in its place. */
export function chooseCategory(
  wanted: string | undefined,
  categories: LabelValue[],
  catalogue: ClientNoteCategory[],
): LabelValue | undefined {
  const known = catalogue.map(({ categoria }) => categoria);
  const usual = known.find(({ value }) => value === USUAL_CATEGORY) ?? known[0];
  if (wanted === undefined) return usual;
  return categories.find(({ value }) => value === wanted) ?? categories[0] ?? usual;
}

/** Adds an entry for a code that the catalogue lacks, so that a note which has it can be shown and saved. */
export function withCode(entries: LabelValue[], code: string | null): LabelValue[] {
  const isKnown = !code || entries.some(({ value }) => value === code);
  return isKnown ? entries : [...entries, { label: code, value: code }];
}
