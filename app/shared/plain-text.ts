import { escapeFalseTags } from 'library/false-tags';

/** What a text that may hold markup says. Nothing in it runs or is loaded. */
export function plainText(text: string | null): string {
  // Between two tags, the markup's own lines and indents are one blank.
  const markup = escapeFalseTags(text).replace(/>\s+</g, '> <');
  const { body } = new DOMParser().parseFromString(markup, 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  for (const lineBreak of body.querySelectorAll('br')) lineBreak.after('\n');
  // Blocks that begin or end in one place make one line break, together with a `<br>` before them.
  for (const block of body.querySelectorAll('p, div, li, td, th, h1, h2, h3, h4, h5, h6')) {
    block.before('\v');
    block.after('\v');
  }
  return (body.textContent ?? '').replace(/\n? *(\v *)+/g, '\n').trim();
}
