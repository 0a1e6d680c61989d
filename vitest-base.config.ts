import { defineConfig } from 'vitest/config';

/** What the Angular CLI adds to its own settings for the app's specs. */
export default defineConfig({ test: { testTimeout: 30_000 } });
