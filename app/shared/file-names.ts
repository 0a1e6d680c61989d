import type { DocumentUpload } from '../services/documents/documents.records';

/*
 * The back end takes file names of at most 12 characters. How they are cut depends on the screen.
 */

/** For the documents of a task that exists: "informe.pdf.pdf" becomes "informe.pdf", "presupuesto.pdf" "upuesto.pdf". */
export function shortenTaskDocument({ filename, titulo, ...others }: DocumentUpload): DocumentUpload {
  return {
    ...others,
    filename: shortenEnding(filename),
    // The title of a document, unlike that of a picture, has no ending and may be long.
    titulo: hasTwoEndings(filename) && !hasTwoEndings(titulo) ? titulo : shortenEnding(titulo),
  };
}

/** For those of a new task: "foto.2020.05.jpg" becomes "foto.jpg", but a longer middle loses only ten characters. */
export function shortenNewTaskDocument(name: string): string {
  const middle = name.slice(name.indexOf('.'), name.lastIndexOf('.') + 1);
  const spare = middle.slice(middle.length > 12 ? -11 : 0, -1);
  return lastOf(name.replace(spare, ''));
}

/** For those of a client, whose names are typed: "informe" becomes "informe.pdf". */
export function shortenClientDocument(name: string, extension: string): string {
  return shortenNewTaskDocument(/\.(pdf|jpe?g)/.test(name) ? name : `${name}.${extension}`);
}

function shortenEnding(name: string): string {
  return lastOf(
    hasTwoEndings(name) ? name.slice(0, name.indexOf('.')) + name.slice(name.lastIndexOf('.')) : name,
  );
}

function lastOf(name: string): string {
  return name.length > 12 ? name.slice(-11) : name;
}

function hasTwoEndings(name: string): boolean {
  return name.indexOf('.') < name.lastIndexOf('.');
}
