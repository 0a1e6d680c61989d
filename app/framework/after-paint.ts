/** Lets what was just drawn be seen before more is made, which keeps a slow phone busy. */
export const afterPaint = (): Promise<true> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(() => resolve(true))));
