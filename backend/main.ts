import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { checkPort, ports } from '../scripts/ports.js';
import { startServer } from './server.ts';

const app = fileURLToPath(new URL('../dist/app/browser', import.meta.url));
const isBuilt = existsSync(`${app}/index.html`);

await checkPort(ports.app);
const { url } = await startServer({ port: ports.app, ...(isBuilt && { app }) });
console.log(
  isBuilt
    ? `The app is ready at ${url}`
    : `The back end is ready at ${url}, without the app, which is not built yet: "npm start" builds and serves it.`,
);
