/** Whether a property was given: 0 and false are values, an empty text is none. */
export function given<Value>(value: Value | null | undefined | ''): value is Value {
  return value !== undefined && value !== null && value !== '';
}

/** The first text that was given, such as the plain text of a title before the one of the attribute "title". */
export function firstGiven(...texts: (string | null | undefined)[]): string {
  return texts.find(given) ?? '';
}

/** Those that were given, one after the other. */
export const words = (...texts: (string | number | null | undefined)[]): string =>
  texts.filter(given).join(' ');

/**
 * The HTML title of the inner wrapper of a tag that reads its title from the attribute "title": it keeps the browser
 * from showing the host's title as a hover text.
 */
export const noHoverText = ' ';
