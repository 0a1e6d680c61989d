/** A name from the back end or a link, safe to save a file under: Android takes it, and it can't lead out of the folder. */
export function downloadName(name: string): string {
  return name.replace(/[/\\:*?"<>|\p{Cc}]/gu, '').replace(/\.{2,}/g, '') || 'documento';
}
