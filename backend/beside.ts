// The back end alone, beside the development server, which serves the app.
import { ports } from '../scripts/ports.js';
import { startServer } from './server.ts';

await startServer({ port: ports.backend });
