/** How close two taps are, in milliseconds and pixels, that were one double tap. */
const TIME = 400;
const DISTANCE = 30;

/** What a tap can close or open, or take away, so that something else comes to lie under the finger. */
const LAYERS = 'ion-alert, ion-modal, .ion-page, app-filter-tags li';

/** Drops the second half of a double tap where it meets another layer than the first: that was not meant. */
export function dropStrayTaps(): void {
  let last: { layer: Element | null; x: number; y: number; time: number } | undefined;

  function drop(tap: MouseEvent): void {
    // A key clicks as well, but nowhere.
    if (tap.detail === 0) return;
    const { clientX: x, clientY: y, timeStamp: time } = tap;
    const layer = (tap.target as Element).closest(LAYERS);
    const isSecond = !!last && time - last.time < TIME && Math.hypot(x - last.x, y - last.y) < DISTANCE;
    const isStray = isSecond && layer !== last!.layer;
    if (isStray) {
      tap.preventDefault();
      tap.stopImmediatePropagation();
    }
    if (tap.type === 'click') last = { layer: isStray ? last!.layer : layer, x, y, time };
  }

  document.addEventListener('click', drop, { capture: true });
  // This one would bring up the keyboard.
  document.addEventListener('mousedown', drop, { capture: true });
}
