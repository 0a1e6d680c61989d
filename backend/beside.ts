// The back end beside the development server, which serves the app. Each change in this folder starts it anew.
import cluster, { type Worker } from 'node:cluster';
import { watch } from 'node:fs';
import { join } from 'node:path';
import { ports } from '../scripts/ports.js';

if (cluster.isPrimary) {
  let backEnd: Worker | undefined;
  const start = setTimeout(() => {
    backEnd?.process.kill();
    backEnd = cluster.fork();
  }, 100);
  // "node --watch" loses a file once an editor has saved it by putting a new one in its place.
  for (const folder of ['.', 'sample']) watch(join(import.meta.dirname, folder), () => void start.refresh());
} else {
  const { startServer } = await import('./server.ts');
  await startServer({ port: ports.backend });
}
