import { taskDocument } from './task-detail-documentation.service';

it('a PDF document for a task takes its name as the title, and its ending once more', () => {
  expect(taskDocument({ name: 'contrato.pdf', extension: 'pdf', content: 'aG9sYQ==' })).toEqual({
    filename: 'contrato.pdf.pdf',
    titulo: 'contrato.pdf',
    description: 'Documento adjunto a tarea',
    alias: 'solicTom',
    fichero: 'aG9sYQ==',
  });
});
