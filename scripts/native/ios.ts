import { cpSync, existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
// @ts-expect-error: the package has no types
import plist from 'plist';
// @ts-expect-error: the package has no types
import xcode from 'xcode';
import manifest from '../../package.json' with { type: 'json' };
import { buildNumber } from './version.ts';

/** The plugin for push notifications learns from these notices how the phone's registration ended. */
const pushNotices = {
  didRegisterForRemoteNotificationsWithDeviceToken: `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken token: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: token)
    }
`,
  didFailToRegisterForRemoteNotificationsWithError: `
    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
`,
};

/** Lays what stands in `ios/` beside this file over the project: what Xcode edits too is merged, all else replaces. */
export function configureIos(project: string, version: string): void {
  const app = join(project, 'App/App');
  const own = join(import.meta.dirname, 'ios');

  const merged = ['Info.plist', 'App.entitlements', 'PrivacyInfo.xcprivacy'].map((name) => {
    const files = [app, own].map((folder) => join(folder, name)).filter(existsSync);
    const [lower, upper] = files.map((file) => plist.parse(readFileSync(file, 'utf8')));
    return [name, plist.build({ ...lower, ...upper })];
  });
  cpSync(own, app, { recursive: true });
  for (const [name, content] of merged) writeFileSync(join(app, name), content);

  const delegate = join(app, 'AppDelegate.swift');
  let code = readFileSync(delegate, 'utf8');
  for (const [method, notice] of Object.entries(pushNotices))
    if (!code.includes(method)) code = code.replace(/}\s*$/, `${notice}}\n`);
  writeFileSync(delegate, code);

  const projectFile = join(project, 'App/App.xcodeproj/project.pbxproj');
  writeFileSync(projectFile, configureXcode(projectFile, app, version));
}

/** Lists our files, because Xcode packs no others into the app, and sets how the app is built. */
function configureXcode(projectFile: string, app: string, version: string): string {
  const project = xcode.project(projectFile).parseSync();
  const group = project.findPBXGroupKey({ path: 'App' });
  for (const [file, lastKnownFileType] of [
    ['PrivacyInfo.xcprivacy', 'text.xml'],
    ['GoogleService-Info.plist', 'text.plist.xml'],
  ])
    if (existsSync(join(app, file))) project.addResourceFile(file, { lastKnownFileType }, group);

  const settings = {
    MARKETING_VERSION: version,
    CURRENT_PROJECT_VERSION: buildNumber(version),
    // The web view comes with iOS: one older than the app is built for may leave the screen blank.
    IPHONEOS_DEPLOYMENT_TARGET: /iOS >= ([\d.]+)/.exec(manifest.browserslist.join())![1],
    CODE_SIGN_ENTITLEMENTS: 'App/App.entitlements',
    // Firebase's analytics are found at run time only.
    OTHER_LDFLAGS: '"$(inherited) -ObjC"',
  };
  for (const [name, value] of Object.entries(settings)) project.updateBuildProperty(name, value, null, 'App');
  return project.writeSync({ omitEmptyValues: true });
}
