import type { DocumentUpload } from '../services/documents/documents.records';
import { shortenClientDocument, shortenNewTaskDocument, shortenTaskDocument } from './file-names';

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

it.each([
  ['a.b.pdf', 'a.pdf'],
  ['foto.2020.05.jpg', 'foto.jpg'],
  ['a.b.c.d.e.f.g.h.pdf', 'a.b.c.pdf'],
  ['document.pdf', 'document.pdf'],
  ['presupuesto.pdf', 'upuesto.pdf'],
])('a new task\'s document "%s" is sent as "%s"', (name, sent) => {
  expect(shortenNewTaskDocument(name)).toBe(sent);
});

it.each([
  ['informe', 'pdf', 'informe.pdf'],
  ['presupuesto', 'pdf', 'upuesto.pdf'],
  ['scan.2023.01', 'pdf', 'scan.pdf'],
  ['INFORME.PDF', 'pdf', 'INFORME.pdf'],
  ['a.bcdefghijklmnop', 'pdf', 'a.bcdef.pdf'],
  ['IMG_2020.01.05', 'jpeg', 'G_2020.jpeg'],
  ['foto_de_la_fachada.jpg', 'jpeg', 'fachada.jpg'],
])('a client\'s document named "%s" (%s) is sent as "%s"', (name, extension, sent) => {
  expect(shortenClientDocument(name, extension)).toBe(sent);
});
