import { setErrorHandler } from '@stencil/core';

const retryAfter = 2000;
const waiting = new WeakSet<HTMLElement>();
const listen = () => {};

/** Runs again each time that a page defines some more of the tags, and then changes nothing. */
export default function start(): void {
  // Web views on iOS show the pressed look of a button only where something listens to touches.
  document.documentElement.addEventListener('touchstart', listen, { passive: true });

  // A tag whose code didn't arrive tries again when it is connected again; nobody else would do that for it.
  setErrorHandler((error: unknown, element?: HTMLElement) => {
    console.error(error);
    // The runtime reports the same failure up to twice.
    if (!element || element.classList.contains('hydrated') || waiting.has(element)) return;
    waiting.add(element);
    setTimeout(() => {
      waiting.delete(element);
      if (element.isConnected) element.replaceWith(element);
    }, retryAfter);
  });
}
