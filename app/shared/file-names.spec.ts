import type { DocumentUpload } from '../services/documents.records';
import { shortenTaskDocument } from './file-names';

it.each([
  ['informe.pdf.pdf', 'informe.pdf', 'informe.pdf', 'informe.pdf'],
  ['abcdefghijklmn.x.pdf', 'abcdefghijklmn.x', 'hijklmn.pdf', 'abcdefghijklmn.x'],
  ['a.b.c.pdf', 'a.b.c', 'a.pdf', 'a.c'],
  ['document.pdf', 'document', 'document.pdf', 'document'],
  ['IMG_20260115.jpg', 'IMG_20260115.jpg', '0260115.jpg', '0260115.jpg'],
])('a task\'s document "%s" titled "%s" is sent as "%s", titled "%s"', (filename, titulo, name, title) => {
  const document = { filename, titulo, alias: 'solicTom' } as DocumentUpload;
  expect(shortenTaskDocument(document)).toEqual({ filename: name, titulo: title, alias: 'solicTom' });
});
