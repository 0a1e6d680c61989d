import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { samplesByTag } from './samples.ts';

const root = join(import.meta.dirname, '../..');

const types: Record<string, string> = {
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
};

/** What the showcase of the library answers at a path: its page, the samples, and the built library. */
export async function showcaseAt(
  path: string,
): Promise<{ type: string; content: string | Buffer } | undefined> {
  if (path === 'showcase') {
    return {
      type: 'text/html; charset=utf-8',
      content: await readFile(join(import.meta.dirname, 'showcase.html')),
    };
  }
  if (path === 'showcase/samples.json') {
    return { type: 'application/json', content: JSON.stringify(await samplesByTag(root)) };
  }
  const [, folder, file] = /^showcase\/(library|library-look)\/([\w./-]+)$/.exec(path) ?? [];
  if (!folder || !file || file.includes('..')) return undefined;
  const location = join(root, 'dist', folder, folder === 'library' ? 'tidewell' : '', file);
  const content = await readFile(location).catch(() => undefined);
  return content && { type: types[extname(file)] ?? 'text/plain', content };
}
