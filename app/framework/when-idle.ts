/** Settles once the phone has nothing more urgent to do, such as drawing a screen. */
export const whenIdle = (): Promise<unknown> =>
  new Promise((resolve) =>
    // Not every phone's web view tells when it is idle.
    'requestIdleCallback' in window
      ? requestIdleCallback(resolve, { timeout: 1000 })
      : setTimeout(resolve, 200),
  );
