import type { DocumentUpload } from '../services/documents.records';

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

function shortenEnding(name: string): string {
  const short = hasTwoEndings(name)
    ? name.slice(0, name.indexOf('.')) + name.slice(name.lastIndexOf('.'))
    : name;
  return short.length > 12 ? short.slice(-11) : short;
}

function hasTwoEndings(name: string): boolean {
  return name.indexOf('.') < name.lastIndexOf('.');
}
