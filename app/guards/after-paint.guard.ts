/** Lets the answer to a tap be seen before the next screen is made, which keeps a slow phone busy. */
export const afterPaint = (): Promise<true> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(() => resolve(true))));
