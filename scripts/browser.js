// Finds the Chromium that the browser tests run in; run as a command, it installs one when there is none.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { chromium } from '@playwright/test';

// The first is the same browser without its windows, which starts three times as fast.
const names = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];
const places = ['/Applications/Google Chrome.app/Contents/MacOS/Google Chrome', chromium.executablePath()];

/** The setting CHROMIUM, else what is on PATH, else the test tool's own; it must really start. */
export function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const onPath = names.map((name) => spawnSync('which', [name], { encoding: 'utf8' }).stdout.trim());
  return [...onPath, ...places].find((path) => path && existsSync(path) && starts(path));
}

function starts(path) {
  return spawnSync(path, ['--version']).status === 0;
}

function install() {
  const tries = [['npx', ['playwright', 'install', 'chromium']]];
  if (process.getuid?.() === 0 && spawnSync('which', ['apt-get']).status === 0)
    tries.unshift(['sh', ['-c', 'apt-get update && apt-get install -y chromium-headless-shell']]);
  for (const [command, parameters] of tries) {
    try {
      execFileSync(command, parameters, { stdio: 'inherit' });
    } catch {
      continue;
    }
    if (findBrowser()) return;
  }
  console.error('\nThe browser tests need Chromium. Install it, or name its file in the setting CHROMIUM.');
  process.exit(1);
}

if (import.meta.main ?? process.argv[1]?.endsWith('browser.js')) findBrowser() || install();
