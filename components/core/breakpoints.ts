export type SizeClass = 'S' | 'M' | 'L' | 'XL';

/** A size class holds from its window width in pixels upwards. */
const widths: [from: number, SizeClass][] = [
  [1366, 'XL'],
  [992, 'L'],
  [768, 'M'],
];

export function currentSizeClass(): SizeClass {
  return widths.find(([from]) => window.innerWidth >= from)?.[1] ?? 'S';
}

export interface Subscription {
  unsubscribe(): void;
}

export interface Stream<Value> {
  subscribe(listener: (value: Value) => void): Subscription;
}

/** `isKnown` tells whether who subscribes hears something at once, without the event. */
function windowStream<Value>(
  event: string,
  read: (event: Event) => Value,
  isKnown = () => false,
): Stream<Value> {
  return {
    subscribe(listener) {
      const onEvent = (raised: Event) => listener(read(raised));
      window.addEventListener(event, onEvent, { passive: true });
      if (isKnown()) listener(read(new Event(event)));
      return { unsubscribe: () => window.removeEventListener(event, onEvent) };
    },
  };
}

/** Tells how large the window is. Subscribe when connected and unsubscribe when disconnected. */
export class BreakpointService {
  /** The current size class, at once and on every resize. */
  readonly resize$ = windowStream<[SizeClass]>(
    'resize',
    () => [currentSizeClass()],
    () => true,
  );
  readonly fullResize$ = windowStream('resize', (event) => [event]);
  /** Once the page has loaded; at once when it has already. */
  readonly load$ = windowStream(
    'load',
    (event) => [event],
    () => document.readyState === 'complete',
  );
  readonly orientation$ = windowStream('orientationchange', (event) => [event]);

  resizeDispatcher(): Stream<[SizeClass]> {
    return this.resize$;
  }
}

/** The instance that all tags share. */
export const breakpoints = new BreakpointService();
