/** Waits until a tag of the library has loaded and drawn itself for the first time. */
export async function drawn(tag: Element): Promise<void> {
  await (tag as Element & { componentOnReady?: () => Promise<unknown> }).componentOnReady?.();
}

/**
 * Whether something laid out below its field passes the window's bottom. Draw a pop-up invisible first, ask this when it
 * is drawn, and then show it in its final place.
 */
export function passesBottom(popUp: Element, safeAreaBottom = 0): boolean {
  return popUp.getBoundingClientRect().bottom > window.innerHeight - Math.max(0, safeAreaBottom);
}
