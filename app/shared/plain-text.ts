import { escapeFalseTags } from 'library/false-tags';

/** What begins or ends a line in a text with markup, and what indents it. */
const block = /[ \t\r\n]*(<\/?(br|p|div|ul|ol|li|table|thead|tbody|tr|td|th|h[1-6])\b[^>]*>)[ \t\r\n]*/gi;

/** A text that may hold markup, without what indents its blocks. All other lines are the writer's. */
export function withoutIndents(text: string | null): string {
  return escapeFalseTags(text).replace(block, '$1');
}

/** What a text that may hold markup says. Nothing in it runs or is loaded. */
export function plainText(text: string | null): string {
  // Blocks that begin or end in one place make one line break, together with a `<br>` before them.
  const lines = escapeFalseTags(text).replace(block, (_all, _tag, name) => (/br/i.test(name) ? '\n' : '\v'));
  const { body } = new DOMParser().parseFromString(lines, 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  return (body.textContent ?? '').replace(/\n?\v+/g, '\n').trim();
}
