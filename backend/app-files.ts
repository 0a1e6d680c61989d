import { readFile, stat } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

export interface AppFile {
  type: string;
  cacheControl: string;
  version: string;
  /** The content by its encoding; pictures and fonts are compressed already and have the plain one only. */
  content: { identity: Buffer; br?: Buffer; gzip?: Buffer };
}

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mjs': 'text/javascript',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
};

/**
 * The built app, read and compressed at the first request and kept in memory; a file that a new build has changed is read
 * again.
 */
export class AppFiles {
  private readonly folder: string;
  private readonly files = new Map<string, { version: string; file: Promise<AppFile> }>();

  constructor(folder: string) {
    this.folder = resolve(folder);
  }

  /** The file at a path such as "assets/i18n/es.json"; nothing outside the folder is ever found. */
  async find(path: string): Promise<AppFile | undefined> {
    const location = join(this.folder, path);
    return location.startsWith(this.folder + sep) && !path.includes('\0') ? this.read(location) : undefined;
  }

  private async read(location: string): Promise<AppFile | undefined> {
    const found = await stat(location).catch(() => undefined);
    if (!found?.isFile()) return undefined;
    const version = `"${found.size}-${found.mtimeMs}"`;
    const known = this.files.get(location);
    if (known?.version === version) return known.file;
    // The build names everything by its content, but for the page itself and the assets.
    const isNamedByContent = /-[\w-]{8}\.\w+$/.test(location) && !location.includes(`${sep}assets${sep}`);
    const file = load(location, version, isNamedByContent);
    this.files.set(location, { version, file });
    return file;
  }
}

async function load(location: string, version: string, isNamedByContent: boolean): Promise<AppFile> {
  const identity = await readFile(location);
  const type = TYPES[extname(location)] ?? 'text/plain';
  const isText = /^text|json$|svg/.test(type);
  const [br, zipped] = isText ? await Promise.all([brotli(identity), promisify(gzip)(identity)]) : [];
  return {
    type: isText ? `${type}; charset=utf-8` : type,
    cacheControl: isNamedByContent ? 'public, max-age=31536000, immutable' : 'no-cache',
    version,
    content: { identity, br, gzip: zipped },
  };
}

function brotli(content: Buffer): Promise<Buffer> {
  // The best quality takes ten times as long and saves a few per cent only.
  return promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } });
}
