import { defineConfig } from 'vitest/config';

/** The back end, the scripts and the library's rules; the app's own specs run through the Angular CLI. */
export default defineConfig({
  test: { include: ['{backend,components,scripts}/**/*.spec.ts'], testTimeout: 30_000 },
});
