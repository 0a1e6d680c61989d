import { defineConfig } from '@playwright/test';
import { findBrowser } from './scripts/browser.js';

const timezoneId = 'Europe/Madrid';
// The tests and their back end live on the same day as the browser.
process.env['TZ'] = timezoneId;

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // A busy machine may be late once; what fails twice is broken.
  retries: process.env.CI ? 1 : 0,
  // Where nobody can sign in, each test would wait to its end.
  maxFailures: process.env.CI ? 10 : 0,
  timeout: 120_000,
  expect: { timeout: 30_000 },
  reporter: 'list',
  use: {
    locale: 'es-ES',
    timezoneId,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findBrowser() },
  },
});
