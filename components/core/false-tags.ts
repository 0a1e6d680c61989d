/** Keeps what a browser would take for a tag: an address in angle brackets, and the text after a "<" without its ">". */
export function escapeFalseTags(text: string | null | undefined): string {
  return (text ?? '').replace(/<(?=[^\s<>]*(@|:\/\/)|\w[^<>=]*(<|$))/g, '&lt;');
}
