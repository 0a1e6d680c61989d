import { readFile } from 'node:fs/promises';
import { extname, join } from 'node:path';
import { LibraryConfig } from '../core/config.ts';
import { samplesOf, tags } from './samples.ts';

const root = join(import.meta.dirname, '../..');

const folders = new Map([
  ['library', 'dist/library/tidewell'],
  ['library-look', 'dist/library-look'],
  ['mermaid', 'node_modules/mermaid/dist'],
  ['@fontsource-variable', 'node_modules/@fontsource-variable'],
  ['stand-ins', 'components/showcase/stand-ins'],
]);

const types: Record<string, string> = {
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.css': 'text/css',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
};

/**
 * What the showcase of the library answers at a path: its page, its index, the samples of a tag, the built library, the
 * app's typeface, and the page of the root `tw-app` at every path of its own.
 */
export async function showcaseAt(
  path: string,
): Promise<{ type: string; content: string | Buffer } | undefined> {
  if (path === 'showcase') return page('showcase.html');
  if (`/${path}`.startsWith(`${LibraryConfig.basePathWeb}/`)) return page('library.html');
  if (path === 'showcase/fonts.css') return file('app/theme/fonts.css');
  if (path === 'showcase/tags.json') return json(tags());
  const [, tag] = /^showcase\/samples\/([\w-]+)\.json$/.exec(path) ?? [];
  if (tag) return json(await samplesOf(tag));
  const [, name = '', rest] = /^showcase\/([@\w-]+)\/([\w./-]+)$/.exec(path) ?? [];
  const folder = folders.get(name);
  return folder && rest && !rest.includes('..') ? file(join(folder, rest)) : undefined;
}

async function file(path: string) {
  const content = await readFile(join(root, path)).catch(() => undefined);
  return content && { type: types[extname(path)] ?? 'text/plain', content };
}

const page = async (file: string) => ({
  type: 'text/html; charset=utf-8',
  content: await readFile(join(import.meta.dirname, file)),
});

const json = (content: unknown) => ({ type: 'application/json', content: JSON.stringify(content) });
