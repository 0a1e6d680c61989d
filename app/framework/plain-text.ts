/** Keeps an address that an e-mail program wrote in angle brackets: it is no tag. */
export function withAddresses(text: string | null): string {
  return (text ?? '').replace(/<(?=[^\s<>]*(@|:\/\/))/g, '&lt;');
}

/** What a text that may hold markup says. Nothing in it runs or is loaded. */
export function plainText(text: string | null): string {
  const { body } = new DOMParser().parseFromString(withAddresses(text), 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  for (const lineBreak of body.querySelectorAll('br')) lineBreak.after('\n');
  // Blocks that begin or end in one place make one line break, together with a `<br>` before them.
  for (const block of body.querySelectorAll('p, div, li')) {
    block.before('\v');
    block.after('\v');
  }
  return (body.textContent ?? '').replace(/\n?\v+/g, '\n').trim();
}
