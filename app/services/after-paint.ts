/** Does what keeps a slow phone busy, such as opening a screen, once the answer to the tap can be seen. */
export function afterPaint(work: () => void): void {
  requestAnimationFrame(() => setTimeout(work));
}
