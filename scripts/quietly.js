// Runs the command that follows a message, such as `node scripts/quietly.js "Building…" npm run build`, and shows what it
// says only if it fails. Uses nothing but Node itself, 20 or later.
import { spawnSync } from 'node:child_process';

const [message, ...command] = process.argv.slice(2);
console.log(message);
const { status, stdout } = spawnSync(`${command.join(' ')} 2>&1`, {
  shell: true,
  stdio: ['inherit', 'pipe', 'inherit'],
  maxBuffer: Infinity,
});
if (status !== 0) {
  process.stderr.write(stdout);
  process.exitCode = status ?? 1;
}
