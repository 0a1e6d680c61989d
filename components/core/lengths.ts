/**
 * Lengths of the library count on a root font of 10 px, whereas the page keeps the browser's own 16 px. The build
 * translates the stylesheets with this; use it for every length that a property or the code gives.
 */
export function realRem(css: string): string {
  return css.replace(/(^|[^\w-])(-?\d*\.?\d+)rem\b/g, (_, before: string, length: string) => {
    return `${before}${+(Number(length) * 0.625).toFixed(5)}rem`;
  });
}

/** How much larger than usual the user wants texts: what holds a text in pixels has to grow as much. */
export function textScale(): number {
  return parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;
}
