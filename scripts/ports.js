// The ports of this machine that the app uses. Run as a command, it ends with a reason when those named can't be used, such as
// `node scripts/ports.js app backend`. Uses nothing but Node itself, 20 or later.
import { once } from 'node:events';
import { createServer } from 'node:net';

const app = Number(process.env.PORT || 8100);

/** The app is at the port that the setting PORT names. While `npm run dev` serves it, the back end is beside it. */
export const ports = { app, backend: app + 1 };

/** Ends the program, and says why, unless the port can be used. */
export async function checkPort(port) {
  if (!(Number.isInteger(app) && app > 0 && app < 65535))
    stop(`PORT is "${process.env.PORT}", but must be a number from 1 to 65534.`);
  try {
    const server = createServer().listen(port);
    await once(server, 'listening');
    await once(server.close(), 'close');
  } catch ({ code, message }) {
    if (code === 'EADDRINUSE')
      stop(
        `Port ${port} is taken. Stop the program that uses it, or begin the command with another one, such as PORT=${app + 10}.`,
      );
    if (code === 'EACCES')
      stop(`Port ${port} may not be used. Begin the command with one above 1023, such as PORT=8100.`);
    stop(`Port ${port} can't be used: ${message}`);
  }
}

function stop(reason) {
  console.error(reason);
  process.exit(1);
}

if (import.meta.main ?? process.argv[1]?.endsWith('ports.js'))
  for (const name of process.argv.slice(2)) await checkPort(ports[name]);
