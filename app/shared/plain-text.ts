import { escapeFalseTags } from 'library/false-tags';

/** A text that may hold markup, without what indents its blocks. All other lines are the writer's. */
export function withoutIndents(text: string | null): string {
  const block = /[ \t\r\n]*(<\/?(br|p|div|ul|ol|li|table|thead|tbody|tr|td|th|h[1-6])\b[^>]*>)[ \t\r\n]*/gi;
  return escapeFalseTags(text).replace(block, '$1');
}

/** What a text that may hold markup says. Nothing in it runs or is loaded. */
export function plainText(text: string | null): string {
  const { body } = new DOMParser().parseFromString(withoutIndents(text), 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  for (const lineBreak of body.querySelectorAll('br')) lineBreak.after('\n');
  // Blocks that begin or end in one place make one line break, together with a `<br>` before them.
  for (const block of body.querySelectorAll('p, div, li, table, td, th, h1, h2, h3, h4, h5, h6')) {
    block.before('\v');
    block.after('\v');
  }
  return (body.textContent ?? '').replace(/\n?\v+/g, '\n').trim();
}
