/** Makes a part of a drawing a button for keyboards and screen readers. Taps are for the drawing to listen to. */
export const drawnButton = (label: string | undefined, isPressed: boolean, press: () => void) => ({
  role: 'button',
  tabindex: 0,
  'aria-label': label,
  'aria-pressed': String(isPressed),
  onKeyDown: (event: KeyboardEvent): void => {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    // The space key would scroll the page too.
    event.preventDefault();
    press();
  },
});
