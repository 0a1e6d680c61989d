export interface MarkdownDocument {
  name: string;
  md: string;
}

/** The documents that `markdown-reader` finds, by their identifiers. The library brings none: a page adds its own. */
export const documents = new Map<string, MarkdownDocument>();
