import { existsSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { startServer } from './server.ts';

const app = fileURLToPath(new URL('../dist/app/browser', import.meta.url));
const port = Number(process.env['PORT'] || 8100);

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

if (!Number.isInteger(port) || port < 1 || port > 65535) {
  stop(`PORT is "${process.env['PORT']}", but must be a number from 1 to 65535.`);
}
const isBuilt = existsSync(`${app}/index.html`);

try {
  const { url } = await startServer(isBuilt ? { port, app } : { port });
  console.log(
    isBuilt
      ? `The app is ready at ${url}`
      : `The back end is ready at ${url}, without the app, which is not built yet: "npm start" builds and serves it.`,
  );
} catch (error) {
  const { code, message } = error as NodeJS.ErrnoException;
  if (code === 'EADDRINUSE') {
    stop(
      `Port ${port} is taken. Stop the program that uses it, or choose another port: PORT=${port + 1} npm start`,
    );
  }
  if (code === 'EACCES') stop(`Port ${port} may not be used. Choose one above 1023: PORT=8100 npm start`);
  stop(`The server could not start: ${message}`);
}
