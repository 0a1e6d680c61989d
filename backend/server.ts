/*
 * Answers the app's calls from sample data held in memory, and serves the built app beside them.
 * `Backend.handle` takes each request through a fixed order: steering calls, the record of posts,
 * an answer chosen beforehand, the operations, and last the files and pages. Methods refuse by
 * throwing a `Refusal` with a status, which the handler in `startServer` turns into a JSON error;
 * any other error is logged and becomes a 500. Data, record and chosen answers belong to one
 * `Backend`, so two servers in a process do not share them.
 */
import { createServer, STATUS_CODES } from 'node:http';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { showcaseAt } from '../components/showcase/server.ts';
import { AppFiles } from './app-files.ts';
import type { AppFile } from './app-files.ts';
import { isOperation } from './control.ts';
import type { ChosenAnswer, PostedCall } from './control.ts';
import { faultOf, Refusal } from './operation.ts';
import { operations } from './operations.ts';
import { pageAt } from './pages.ts';
import { createSampleState } from './sample/state.ts';
import { isSession } from './sign-in.ts';

export interface RunningServer {
  url: string;
  port: number;
  close(): Promise<void>;
}

/** Files arrive as base64 inside the request: 10 MB of them at most, and what surrounds them. */
const MAX_BODY_BYTES = 20_000_000;

/** Starts the back end on a port, or on a free one, and serves the built app in a folder beside it. */
export async function startServer(options: { port?: number; app?: string } = {}): Promise<RunningServer> {
  const files = options.app === undefined ? undefined : new AppFiles(options.app);
  const backend = new Backend(files);
  const server = createServer((request, response) => {
    backend.handle(request, response).catch((error: unknown) => {
      if (!(error instanceof Refusal)) console.error(`${request.method} ${request.url} failed:`, error);
      const status = error instanceof Refusal ? error.status : 500;
      // Once the headers are out, no second status can be sent, so cutting the connection is the
      // only way to show the failure.
      if (response.headersSent) response.destroy();
      else sendJson(response, status, { error: error instanceof Error ? error.message : String(error) });
    });
  });
  await new Promise<void>((resolve, reject) => {
    // Without this listener a port already in use would end the process instead of rejecting the
    // start.
    server.once('error', reject);
    server.listen(options.port ?? 0, resolve);
  });
  // Asked after listening, because with port 0 the system has only then chosen the real one.
  const { port } = server.address() as AddressInfo;
  return {
    url: `http://localhost:${port}`,
    port,
    close: () =>
      new Promise((resolve) => {
        // `close` takes no new connections but waits for the open ones. Cutting those right after
        // it keeps a lingering connection from holding the promise back.
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
}

class Backend {
  private readonly files: AppFiles | undefined;
  private state = createSampleState();
  private posted: PostedCall[] = [];
  /**
   * `times` is the number of uses left. The earliest entry that fits an operation is used first.
   */
  private chosen: (ChosenAnswer & { operation: string; times: number })[] = [];

  constructor(files: AppFiles | undefined) {
    this.files = files;
  }

  async handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const path = pathOf(request);
    // Returns before the record and the cross-origin header, so steering calls never show up among
    // the posts.
    if (path.startsWith('_control/')) return this.control(path, request, response);

    // Set before the steps that may refuse, so a page of another origin can read those refusals
    // too.
    response.setHeader('Access-Control-Allow-Origin', '*');
    if (request.method === 'OPTIONS') return allowCrossOrigin(request, response);

    const body = request.method === 'POST' ? await readBody(request) : '';
    if (request.method === 'POST') {
      // Recorded before it is answered, so calls that are then refused, delayed or dropped are in
      // the list as well.
      this.posted.push({ operation: path, headers: request.headers, body: parsedOrText(body) });
    }
    const answer = this.takeChosen(path);
    // The delay comes first and combines with the rest: a drop, a chosen answer, or the real one
    // if neither is given.
    if (answer?.delay) await wait(answer.delay);
    if (answer?.drop) request.socket.destroy();
    else if (answer && (answer.status !== undefined || answer.body !== undefined)) {
      sendJson(response, answer.status ?? 200, answer.body ?? {});
    } else if (operations.has(path) || request.method === 'POST') {
      // A POST to an unknown path comes here too, to be refused as a missing operation. A GET on a
      // known one is refused with 405.
      sendJson(response, 200, this.operate(path, request, body));
    } else if (request.method === 'GET' || request.method === 'HEAD') {
      await this.serve(path, request, response);
    } else {
      throw new Refusal(405, `${request.method} is not answered here.`);
    }
  }

  private operate(path: string, request: IncomingMessage, body: string): unknown {
    const operation = operations.get(path);
    if (!operation) throw new Refusal(404, `There is no operation "${path}".`);
    if (request.method !== 'POST') throw new Refusal(405, `"${path}" is called with POST.`);
    if (operation.needsSession && !isSession(tokenOf(request))) {
      throw new Refusal(403, 'There is no session, or it has ended.');
    }
    const content = parsed(body);
    // The operation's example doubles as the pattern for the request; a fault is a text saying
    // what does not fit. Only content that passes reaches `answer`, which is what the cast below
    // relies on.
    const fault = faultOf(operation.example, content);
    if (fault) throw new Refusal(400, fault);
    return operation.answer(content as never, { state: this.state, host: hostOf(request) });
  }

  /** The app's files come first; the other addresses of the host are the insurer's own pages and files. */
  private async serve(path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
    const file = await this.files?.find(path === '' ? 'index.html' : path);
    if (file) return sendFile(file, request, response);
    const page = pageAt(path, { state: this.state, request }) ?? (await showcaseAt(path));
    if (page) {
      response.writeHead(200, { 'Content-Type': page.type, 'Cache-Control': 'no-cache' }).end(page.content);
      return;
    }
    // Only a request that names HTML gets the index in place of a missing file. A script or image
    // that is not there must fail as a 404, not arrive as a page.
    const opensScreen = request.headers.accept?.includes('text/html');
    const index = opensScreen ? await this.files?.find('index.html') : undefined;
    if (!index) throw new Refusal(404, `There is nothing at "/${path}".`);
    sendFile(index, request, response);
  }

  private takeChosen(path: string): ChosenAnswer | undefined {
    const answer = this.chosen.find((candidate) => isOperation(path, candidate.operation));
    // Counts down at each use: 2 becomes 1 and stays, 1 becomes 0 and is removed. An entry with 0
    // is therefore still used once.
    if (answer && --answer.times <= 0) this.chosen = this.chosen.filter((candidate) => candidate !== answer);
    return answer;
  }

  private async control(path: string, request: IncomingMessage, response: ServerResponse): Promise<void> {
    // A page of another site, open in the same browser, comes from this machine too, but names its origin.
    if (!isLoopback(request.socket.remoteAddress) || request.headers.origin !== undefined) {
      throw new Refusal(403, 'Only programs on this machine may steer the back end.');
    }
    const content = parsed(await readBody(request));
    if (path === '_control/posted') return sendJson(response, 200, this.posted);
    if (path === '_control/answer') {
      const fault = faultOf({ operation: '' }, content);
      if (fault) throw new Refusal(400, fault);
      // The posted fields come after the default, so a given `times` replaces the 1.
      this.chosen.push({ times: 1, ...(content as ChosenAnswer & { operation: string }) });
    } else if (path === '_control/reset') {
      this.state = createSampleState();
      this.posted = [];
      this.chosen = [];
    } else {
      throw new Refusal(404, `There is no "${path}".`);
    }
    sendJson(response, 200, {});
  }
}

/** Some callers double the slashes between the parts of an address; `URL` would take the first part for a host. */
function pathOf(request: IncomingMessage): string {
  // The query is cut off before decoding, so an encoded question mark stays in the path. Slashes
  // are merged after it, so encoded ones count as well: `//wsgateway/authEai` becomes
  // `wsgateway/authEai`.
  const [path = ''] = (request.url ?? '').split('?');
  try {
    return decodeURIComponent(path)
      .replace(/\/{2,}/g, '/')
      .slice(1);
  } catch {
    throw new Refusal(400, 'The address is not written correctly.');
  }
}

function hostOf(request: IncomingMessage): string {
  return `http://${request.headers.host}`;
}

function tokenOf(request: IncomingMessage): string {
  return request.headers.authorization?.replace(/^Bearer /, '') ?? '';
}

function isLoopback(address = ''): boolean {
  return address === '::1' || /^(::ffff:)?127\./.test(address);
}

/**
 * Repeats the headers that the browser asks for, because a `*` would not cover Authorization.
 */
function allowCrossOrigin(request: IncomingMessage, response: ServerResponse): void {
  response
    .writeHead(204, {
      'Access-Control-Allow-Methods': 'GET, POST',
      'Access-Control-Allow-Headers': request.headers['access-control-request-headers'] ?? '',
      'Access-Control-Max-Age': '600',
    })
    .end();
}

async function readBody(request: IncomingMessage): Promise<string> {
  const chunks: Buffer[] = [];
  let size = 0;
  for await (const chunk of request as AsyncIterable<Buffer>) {
    size += chunk.length;
    // Checked while reading, so an oversized body is given up without being held in full.
    if (size > MAX_BODY_BYTES) throw new Refusal(413, 'The request is too large.');
    chunks.push(chunk);
  }
  // Joined before decoding, since a character of several bytes may be split between two chunks.
  return Buffer.concat(chunks).toString();
}

function parsed(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    throw new Refusal(400, 'The request is not JSON.');
  }
}

function parsedOrText(body: string): unknown {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
}

function sendJson(response: ServerResponse, status: number, body: unknown): void {
  const content = JSON.stringify(body);
  if (status >= 100) {
    response.writeHead(status, { 'Content-Type': 'application/json; charset=utf-8' }).end(content);
    return;
  }
  // Node refuses to write the business's own codes below 100, which browsers read without complaint.
  const head = [
    `HTTP/1.1 ${status} ${STATUS_CODES[status] ?? 'Refused'}`,
    'Access-Control-Allow-Origin: *',
    'Content-Type: application/json; charset=utf-8',
    `Content-Length: ${Buffer.byteLength(content)}`,
    'Connection: close',
  ];
  // Written straight to the socket, past `response`, so headers set there earlier are not sent;
  // that is why the cross-origin one is repeated above. The length counts bytes, as accented
  // letters take more than one.
  response.socket?.end(`${head.join('\r\n')}\r\n\r\n${content}`);
}

function sendFile(file: AppFile, request: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Cache-Control', file.cacheControl);
  response.setHeader('ETag', file.version);
  response.setHeader('Vary', 'Accept-Encoding');
  // The headers are set before this, so a 304 carries them too.
  if (request.headers['if-none-match'] === file.version) {
    response.writeHead(304).end();
    return;
  }
  const accepted = String(request.headers['accept-encoding'] ?? '');
  // Brotli is tried first, and an encoding is used only if the file has that form; otherwise the
  // plain content goes out.
  const encoding = (['br', 'gzip'] as const).find((name) => accepted.includes(name) && file.content[name]);
  if (encoding) response.setHeader('Content-Encoding', encoding);
  const content = file.content[encoding ?? 'identity'];
  // For HEAD, Node leaves the body out by itself, while the length still tells the size.
  response.writeHead(200, { 'Content-Type': file.type, 'Content-Length': content?.length }).end(content);
}
