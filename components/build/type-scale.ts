/** Each text style of the look: the cut of the typeface, the size and the line height in the library's rem. */
const styles = {
  'h1-headline': ['bold', 3.2, 4],
  'h2-headline': ['bold', 2.6, 3.4],
  'h3-headline': ['bold', 2.2, 2.8],
  'h4-headline': ['medium', 2, 2.6],
  subhead: ['medium', 1.7, 2.2],
  subtitle: ['roman', 1.6, 2.2],
  'subtitle-medium': ['medium', 1.6, 2.2],
  body: ['roman', 1.6, 2.4],
  caption: ['roman', 1.4, 2],
  label: ['medium', 1.2, 1.6],
  overline: ['medium', 1.1, 1.4],
  button: ['medium', 1.7, 2.2],
  'button-mini': ['medium', 1.4, 1.8],
  link: ['medium', 1.6, 2.2],
} as const;

const colours = ['black', 'white', 'brand', 'grey-800', 'grey-400', 'grey-300'];

/** The tokens `--typescale-…`, which every text part of the library falls back to. */
export function typeScale(): string {
  const tokens = Object.entries(styles).flatMap(([style, [cut, size, lineHeight]]) => [
    `--typescale-${style}-font-family: var(--font-family-${cut});`,
    `--typescale-${style}-font-size: ${size}rem;`,
    `--typescale-${style}-line-height: ${lineHeight}rem;`,
    ...colours.map(
      (colour) => `--typescale-${style}-color-typography-${colour}: var(--typography-${colour});`,
    ),
  ]);
  return `:root { ${tokens.join('\n')} }`;
}
