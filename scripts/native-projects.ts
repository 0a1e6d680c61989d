/**
 * Makes or refreshes the native project of a platform from the built app, with all that `native/` adds to it:
 * `node scripts/native-projects.ts android` or `ios`.
 */
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import capacitorConfig from '../capacitor.config.ts';
import app from '../package.json' with { type: 'json' };
import { configureAndroid } from './native/android.ts';
import { configureIos } from './native/ios.ts';

const root = join(import.meta.dirname, '..');

const platforms = {
  android: { configure: configureAndroid, firebase: 'android/app/google-services.json' },
  ios: { configure: configureIos, firebase: 'ios/App/App/GoogleService-Info.plist' },
};

const platform = process.argv[2];
if (platform !== 'android' && platform !== 'ios') {
  console.error('Usage: node scripts/native-projects.ts android|ios');
  process.exit(1);
}
if (!existsSync(join(root, capacitorConfig.webDir!, 'index.html'))) {
  console.error(`There is no built app yet: "npm run ${platform}" builds it first.`);
  process.exit(1);
}

const capacitor = join(root, 'node_modules/@capacitor/cli/bin/capacitor');
const command = existsSync(join(root, platform)) ? 'sync' : 'add';
execFileSync(process.execPath, [capacitor, command, platform], { cwd: root, stdio: 'inherit' });

const { configure, firebase } = platforms[platform];
configure(join(root, platform), app.version);
if (!existsSync(join(root, firebase)))
  console.log(
    `Push notifications and analytics need the Firebase file of the app as ${firebase}; then run this again.`,
  );
