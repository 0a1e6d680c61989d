import { existsSync } from 'node:fs';
import { test as base } from '@playwright/test';
import { startServer } from '../backend/server.ts';
import { BackendControl } from '../backend/control.ts';

type WorkerFixtures = { server: { url: string } };

/** Each test worker has a back end of its own, which every test finds as it was at the start. */
export const test = base.extend<{ backend: BackendControl }, WorkerFixtures>({
  server: [
    async ({}, use) => {
      const app = process.env['APP_DIR'] ?? 'dist/app/browser';
      if (!existsSync(`${app}/index.html`))
        throw new Error('The app is not built yet: "npm run build" builds it.');
      const server = await startServer({ app });
      await use(server);
      await server.close();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ server }, use) => use(server.url),
  backend: [
    async ({ server }, use) => {
      const backend = new BackendControl(server.url);
      await backend.reset();
      await use(backend);
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
