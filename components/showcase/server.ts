import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { besides, tags } from './samples.ts';

const root = join(import.meta.dirname, '../..');

const types: Record<string, string> = {
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
};

/** What the showcase of the library answers at a path: its page, its index, the samples of a tag, the built library. */
export async function showcaseAt(
  path: string,
): Promise<{ type: string; content: string | Buffer } | undefined> {
  if (path === 'showcase') {
    return {
      type: 'text/html; charset=utf-8',
      content: await readFile(join(import.meta.dirname, 'showcase.html')),
    };
  }
  if (path === 'showcase/tags.json') return json(tags());
  const [, tag] = /^showcase\/samples\/([\w-]+)\.json$/.exec(path) ?? [];
  if (tag) return json((await besides(tag)).samples);
  const [, folder, file] = /^showcase\/(library|library-look)\/([\w./-]+)$/.exec(path) ?? [];
  if (!folder || !file || file.includes('..')) return undefined;
  const location = join(root, 'dist', folder, folder === 'library' ? 'tidewell' : '', file);
  const content = await readFile(location).catch(() => undefined);
  return content && { type: types[extname(file)] ?? 'text/plain', content };
}

const json = (content: unknown) => ({ type: 'application/json', content: JSON.stringify(content) });
