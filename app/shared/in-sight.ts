/** Whether the user sees the top of a screen: neither another app nor a screen, dialog or menu lies over it. */
export function isInSight(screen: HTMLElement): boolean {
  const { left, top, width } = screen.getBoundingClientRect();
  const shown = document
    .elementsFromPoint(left + width / 2, top + 30)
    // It is drawn until a little after the answer that it waited for.
    .find(({ localName }) => localName !== 'tw-loader');
  return !document.hidden && !!shown && screen.contains(shown);
}
