/** The library's settings, the same for every tag. */
export const LibraryConfig = {
  /** Every picture named by a property stands under this path, in `img/icons/`. */
  assetsBasePath: './assets',
  /** Prefix of the routes of the library's own showcase root. */
  basePathWeb: '/library',
} as const;
