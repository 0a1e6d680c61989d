/**
 * Makes or refreshes the native project of a platform from the built app, with the permissions, texts and settings
 * that the device plugins need: `node scripts/native-projects.ts android` or `ios`.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');

/** The apps that the side menu starts. */
const otherApps = ['quillor', 'ovex'];

/** Puts a text before the last occurrence of another one, unless the file already holds it. */
function insert(file: string, text: string, before: string): void {
  const path = join(root, file);
  const content = readFileSync(path, 'utf8');
  if (content.includes(text)) return;
  const at = content.lastIndexOf(before);
  if (at < 0) throw new Error(`${file} has no "${before}" to put the settings before`);
  writeFileSync(path, content.slice(0, at) + text + content.slice(at));
}

function replace(file: string, pattern: RegExp, text: string): void {
  const path = join(root, file);
  writeFileSync(path, readFileSync(path, 'utf8').replace(pattern, text));
}

function android(): void {
  const manifest = 'android/app/src/main/AndroidManifest.xml';
  const permissions = {
    CALL_PHONE: '',
    READ_CONTACTS: '',
    WRITE_CONTACTS: '',
    ACCESS_COARSE_LOCATION: '',
    ACCESS_FINE_LOCATION: '',
    READ_EXTERNAL_STORAGE: ' android:maxSdkVersion="32"',
    WRITE_EXTERNAL_STORAGE: ' android:maxSdkVersion="29"',
  };
  for (const [name, limit] of Object.entries(permissions))
    insert(
      manifest,
      `    <uses-permission android:name="android.permission.${name}"${limit} />\n`,
      '</manifest>',
    );
  // The permissions to call and to locate would else keep the app from tablets without a telephone or GPS.
  for (const feature of ['telephony', 'location.gps'])
    insert(
      manifest,
      `    <uses-feature android:name="android.hardware.${feature}" android:required="false" />\n`,
      '</manifest>',
    );
  const visible = otherApps.map(
    (scheme) =>
      `        <intent>\n            <action android:name="android.intent.action.VIEW" />\n            <data android:scheme="${scheme}" />\n        </intent>\n`,
  );
  insert(manifest, `    <queries>\n${visible.join('')}    </queries>\n`, '</manifest>');
  // Stored credentials can't be read on another phone, so a backup must not carry them there.
  replace(manifest, /android:allowBackup="true"/, 'android:allowBackup="false"');
  // Android 10 else refuses the Download folder.
  replace(
    manifest,
    /<application(?!\s+android:requestLegacyExternalStorage)/,
    '<application\n        android:requestLegacyExternalStorage="true"',
  );
}

function ios(): void {
  const plist = 'ios/App/App/Info.plist';
  const texts = {
    NSCameraUsageDescription: 'Para adjuntar fotos a tus tareas y clientes.',
    NSPhotoLibraryUsageDescription: 'Para adjuntar fotos de tu galería a tus tareas y clientes.',
    NSPhotoLibraryAddUsageDescription: 'Para guardar en tu galería las fotos que hagas.',
    NSFaceIDUsageDescription: 'Para entrar sin escribir la contraseña.',
    NSContactsUsageDescription: 'Para guardar a tus clientes en tus contactos.',
    NSLocationWhenInUseUsageDescription: 'Para encontrar la dirección en la que estás.',
  };
  const add = (key: string, value: string): void =>
    insert(plist, `\t<key>${key}</key>\n\t${value}\n`, '</dict>\n</plist>');
  for (const [key, text] of Object.entries(texts)) add(key, `<string>${text}</string>`);
  const list = (items: string[]): string =>
    `<array>${items.map((item) => `<string>${item}</string>`).join('')}</array>`;
  add('LSApplicationQueriesSchemes', list(otherApps));
  add('CFBundleLocalizations', list(['es']));

  writeFileSync(
    join(root, 'ios/App/App/App.entitlements'),
    `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0">
<dict>
\t<key>aps-environment</key>
\t<string>development</string>
</dict>
</plist>
`,
  );
  replace(
    'ios/App/App.xcodeproj/project.pbxproj',
    /(?<!App\.entitlements;\s*)PRODUCT_BUNDLE_IDENTIFIER/g,
    'CODE_SIGN_ENTITLEMENTS = App/App.entitlements;\n\t\t\t\tPRODUCT_BUNDLE_IDENTIFIER',
  );

  // The plugin for push notifications learns from these notices how the phone's registration ended.
  insert(
    'ios/App/App/AppDelegate.swift',
    `
    func application(_ application: UIApplication, didRegisterForRemoteNotificationsWithDeviceToken token: Data) {
        NotificationCenter.default.post(name: .capacitorDidRegisterForRemoteNotifications, object: token)
    }

    func application(_ application: UIApplication, didFailToRegisterForRemoteNotificationsWithError error: Error) {
        NotificationCenter.default.post(name: .capacitorDidFailToRegisterForRemoteNotifications, object: error)
    }
`,
    '}',
  );
}

const platforms = {
  android: { configure: android, firebase: 'android/app/google-services.json' },
  ios: { configure: ios, firebase: 'ios/App/App/GoogleService-Info.plist' },
};

const platform = process.argv[2];
if (platform !== 'android' && platform !== 'ios') {
  console.error('Usage: node scripts/native-projects.ts android|ios');
  process.exit(1);
}
if (!existsSync(join(root, 'dist/app/browser/index.html'))) {
  console.error(`There is no built app yet: "npm run ${platform}" builds it first.`);
  process.exit(1);
}

const capacitor = join(root, 'node_modules/@capacitor/cli/bin/capacitor');
const command = existsSync(join(root, platform)) ? 'sync' : 'add';
execFileSync(process.execPath, [capacitor, command, platform], { cwd: root, stdio: 'inherit' });

const { configure, firebase } = platforms[platform];
configure();
if (!existsSync(join(root, firebase)))
  console.log(`Push notifications and analytics need the Firebase file of the app as ${firebase}.`);
