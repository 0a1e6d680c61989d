/** What a page may import of the library besides its tags. */
export { documents, type MarkdownDocument } from './showcase/markdown-reader/documents';
