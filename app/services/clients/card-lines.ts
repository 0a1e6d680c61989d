import { readDay, writeDay } from 'library/dates';
import type { CardLine } from './card-list';

type Value = string | number | null | undefined;

/** The lines of a card, without those that say nothing. */
export function cardLines(...rows: [tag: string, text: Value][]): CardLine[] {
  return rows.filter(([, text]) => isGiven(text)).map(([tag, text]) => ({ tag, text: String(text) }));
}

export function isGiven(value: Value): boolean {
  return String(value ?? '').trim() !== '';
}

/** The amount as the back end wrote it, with its sign on the same line. */
export function euros(amount: Value): string {
  return isGiven(amount) ? `${amount}\u00a0€` : '';
}

/** "DD.MM.YYYY"; empty when the text is no day in the given pattern. */
export function dottedDay(text: string | null | undefined, pattern: string): string {
  const day = readDay(text, pattern);
  return day ? writeDay(day, 'DD.MM.YYYY') : '';
}
