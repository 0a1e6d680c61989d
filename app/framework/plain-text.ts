/** What a text that may hold markup says. Nothing in it runs or is loaded. */
export function plainText(text: string | null): string {
  const { body } = new DOMParser().parseFromString(text ?? '', 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  for (const element of body.querySelectorAll('br, p, div, li')) element.after('\n');
  return (body.textContent ?? '').trim();
}
