import { setErrorHandler } from '@stencil/core';

const retryAfter = 2000;
const waiting = new WeakSet<HTMLElement>();
let answer: Promise<void> | undefined;
const listen = () => {};

/** Whether the server hands out this very file. A phone's own package has no server to ask. */
async function isServed(): Promise<boolean> {
  const file = import.meta.url;
  if (!file.startsWith('http')) return true;
  const response = await fetch(file, { cache: 'no-store' }).catch(() => undefined);
  return !!response?.ok;
}

/** The runtime tries a tag's code only three times, so no try may be wasted. */
async function served(): Promise<void> {
  do await new Promise((resolve) => setTimeout(resolve, retryAfter));
  while (!(await isServed()));
  answer = undefined;
}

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
    void (answer ??= served()).then(() => {
      waiting.delete(element);
      if (element.isConnected) element.replaceWith(element);
    });
  });
}
