// Installs the dependencies when they are missing or no longer those of the lock file.
// Runs before anything is installed, so it uses nothing but Node itself, 20 or later.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const installed = 'node_modules/.installed-lock.json';
const wanted = readFileSync('package-lock.json', 'utf8');

if (!existsSync(installed) || readFileSync(installed, 'utf8') !== wanted) {
  console.log('Installing the dependencies…');
  // The app is built and run by the Node that this brings, so what npm says about an older one is of no use.
  const quiet = ['--no-audit', '--no-fund', '--loglevel=error'];
  const { status } = spawnSync('npm', ['ci', ...quiet], { stdio: 'inherit' });
  if (status !== 0) {
    console.error('\nThe dependencies could not be installed: see what npm says above.');
    process.exit(status ?? 1);
  }
  writeFileSync(installed, wanted);
}
