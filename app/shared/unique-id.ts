let count = 0;

/** An identifier that no other element of the page has, to tie a label to its field. */
export function uniqueId(): string {
  return `field-${++count}`;
}
