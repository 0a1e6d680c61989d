import { readFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { Refusal } from './operation.ts';
import { isSession } from './sign-in.ts';
import type { State } from './state.ts';

export interface Page {
  type: string;
  content: string | Buffer;
}

/** Where the insurer keeps the pictures of banners and people. */
export const PICTURES = 'mkt_picturesWeb';

/** The address of a stored document, relative to the host. */
export function documentAddress(id: string): string {
  return `dig_documentsWeb/viewer?documentId=${id}`;
}

/**
 * What the insurer's own host answers at an address that belongs to none of its operations: the sign-on gateway,
 * stored documents, pictures, and a small page in place of each web tool.
 */
export function pageAt(
  path: string,
  { state, request }: { state: State; request: IncomingMessage },
): Page | undefined {
  const query = new URLSearchParams(request.url?.split('?')[1]);
  if (path === 'wsgateway/authEai') {
    const target = query.get('redirUrl');
    return target === null ? signOn(request) : toolPage(target);
  }
  if (path.startsWith(`${PICTURES}/`)) return picture(path.slice(PICTURES.length + 1));
  if (path.startsWith('dig_documentsWeb/')) {
    const id = query.get('documentId') ?? '';
    const file = state.files.get(id);
    if (!file) throw new Refusal(404, `There is no document "${id}".`);
    return file;
  }
  // The insurer's web tools are named like "cla_commercialWeb"; no screen of the app is.
  const isWebTool = /^([a-z]{3}_\w+|webapps|wsgateway)\//.test(path);
  return isWebTool || path === '' ? toolPage(path) : undefined;
}

function signOn({ headers }: IncomingMessage): Page {
  if (!isSession(String(headers['x-vezozovad-statustoken'])))
    throw new Refusal(403, 'There is no session to join.');
  return { type: 'text/plain', content: 'OK' };
}

function toolPage(path: string): Page {
  const name = /^\w+/.exec(path)?.[0] ?? 'Corvanta';
  return {
    type: 'text/html; charset=utf-8',
    content: `<!doctype html>
<html lang="es">
  <meta name="viewport" content="width=device-width" />
  <title>${name}</title>
  <style>
    body { margin: 0; min-height: 100vh; display: grid; place-content: center; text-align: center;
           font: 1.1rem/1.5 system-ui, sans-serif; color: #3a3a3a; background: #f6f5f3; }
    h1 { margin: 0; color: #c5281c; font-size: 1.6rem; }
  </style>
  <h1>${name}</h1>
  <p>Aquí se abre la herramienta web de la compañía.</p>
</html>`,
  };
}

function picture(name: string): Page | undefined {
  const location = new URL(`./sample/pictures/${name}`, import.meta.url);
  if (!/^[a-z-]+\.svg$/.test(name)) return undefined;
  return { type: 'image/svg+xml', content: readFileSync(location) };
}
