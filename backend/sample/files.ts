import { readFileSync } from 'node:fs';
import type { Page } from '../pages.ts';

/** A one-page PDF with a heading and lines of text. */
export function pdf(heading: string, lines: string[]): Page {
  // The font's encoding has the euro sign at 80, and is that of the file for everything else used here.
  const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&').replaceAll('€', '\x80');
  const text = [
    `BT /F1 18 Tf 60 770 Td (${escaped(heading)}) Tj ET`,
    ...lines.map((line, index) => `BT /F1 11 Tf 60 ${735 - index * 18} Td (${escaped(line)}) Tj ET`),
  ].join('\n');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${text.length} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let content = '%PDF-1.4\n';
  const offsets = objects.map((object, index) => {
    const offset = content.length;
    content += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(offset).padStart(10, '0')} 00000 n \n`;
  });
  const end = content.length;
  content += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${offsets.join('')}`;
  content += `trailer << /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`;
  return { type: 'application/pdf', content: Buffer.from(content, 'latin1') };
}

/** The photo of a bumped car. */
export const photo: Page = {
  type: 'image/jpeg',
  content: readFileSync(new URL('./pictures/bumped-car.jpg', import.meta.url)),
};
