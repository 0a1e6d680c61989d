import { cpSync, globSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { mergeXml } from './merge-xml.ts';
import { buildNumber } from './version.ts';

/** Lays what stands in `android/` beside this file over the project: the manifest is merged, all else replaces. */
export function configureAndroid(project: string, version: string): void {
  const app = join(project, 'app/src/main');
  const own = join(import.meta.dirname, 'android');

  const [manifest, ownManifest] = [app, own].map((folder) =>
    readFileSync(join(folder, 'AndroidManifest.xml'), 'utf8'),
  );
  // The icon and the opening picture that every new project has.
  for (const picture of globSync('res/*/{ic_launcher_*,splash.png}', { cwd: app }))
    rmSync(join(app, picture));
  cpSync(own, app, { recursive: true });
  writeFileSync(join(app, 'AndroidManifest.xml'), mergeXml(manifest, ownManifest));

  const gradle = join(project, 'app/build.gradle');
  const settings = readFileSync(gradle, 'utf8')
    .replace(/versionCode .*/, `versionCode ${buildNumber(version)}`)
    .replace(/versionName .*/, `versionName "${version}"`);
  writeFileSync(gradle, settings);
}
