import type { Provider } from '@angular/core';
import { Analytics } from './analytics';
import { AndroidPermissions } from './android-permissions';
import { BackKey } from './back-key';
import { Biometrics } from './biometrics';
import { Camera } from './camera';
import { Contacts } from './contacts';
import { DeviceInfo } from './device-info';
import { DevicePlatform } from './device-platform';
import { Files } from './files';
import { InAppBrowser } from './in-app-browser';
import { Keyboard } from './keyboard';
import { KeyValueStore } from './key-value-store';
import { Mail } from './mail';
import { NativeHttp } from './native-http';
import { Network } from './network';
import { OtherApps } from './other-apps';
import { Phone } from './phone';
import { Position } from './position';
import { Push } from './push';
import { ScreenLock } from './screen-lock';
import { SecureStores } from './secure-stores';
import { Sharing } from './sharing';
import { SplashScreen } from './splash-screen';
import { StatusBar } from './status-bar';
import { SystemSettings } from './system-settings';
import { BrowserAnalytics } from './browser/analytics';
import { BrowserAndroidPermissions } from './browser/android-permissions';
import { BrowserBackKey } from './browser/back-key';
import { BrowserBiometrics } from './browser/biometrics';
import { BrowserCamera } from './browser/camera';
import { BrowserContacts } from './browser/contacts';
import { BrowserDeviceInfo } from './browser/device-info';
import { BrowserPlatform } from './browser/device-platform';
import { BrowserFiles } from './browser/files';
import { BrowserInAppBrowser } from './browser/in-app-browser';
import { BrowserKeyboard } from './browser/keyboard';
import { BrowserKeyValueStore } from './browser/key-value-store';
import { BrowserMail } from './browser/mail';
import { BrowserHttp } from './browser/native-http';
import { BrowserNetwork } from './browser/network';
import { BrowserOtherApps } from './browser/other-apps';
import { BrowserPhone } from './browser/phone';
import { BrowserPosition } from './browser/position';
import { BrowserPush } from './browser/push';
import { BrowserScreenLock } from './browser/screen-lock';
import { BrowserSecureStores } from './browser/secure-stores';
import { BrowserSharing } from './browser/sharing';
import { BrowserSplashScreen } from './browser/splash-screen';
import { BrowserStatusBar } from './browser/status-bar';
import { BrowserSystemSettings } from './browser/system-settings';
import { ChosenFiles } from './browser/chosen-files';
import { SteerableDevice } from './browser/steerable-device';

/** What the app runs on in a browser. The native build takes `provide-device.native.ts` instead. */
export function provideDevice(): Provider[] {
  return [
    SteerableDevice,
    ChosenFiles,
    { provide: Analytics, useClass: BrowserAnalytics },
    { provide: AndroidPermissions, useClass: BrowserAndroidPermissions },
    { provide: BackKey, useClass: BrowserBackKey },
    { provide: Biometrics, useClass: BrowserBiometrics },
    { provide: Camera, useClass: BrowserCamera },
    { provide: Contacts, useClass: BrowserContacts },
    { provide: DeviceInfo, useClass: BrowserDeviceInfo },
    { provide: DevicePlatform, useClass: BrowserPlatform },
    { provide: Files, useClass: BrowserFiles },
    { provide: InAppBrowser, useClass: BrowserInAppBrowser },
    { provide: Keyboard, useClass: BrowserKeyboard },
    { provide: KeyValueStore, useClass: BrowserKeyValueStore },
    { provide: Mail, useClass: BrowserMail },
    { provide: NativeHttp, useClass: BrowserHttp },
    { provide: Network, useClass: BrowserNetwork },
    { provide: OtherApps, useClass: BrowserOtherApps },
    { provide: Phone, useClass: BrowserPhone },
    { provide: Position, useClass: BrowserPosition },
    { provide: Push, useClass: BrowserPush },
    { provide: ScreenLock, useClass: BrowserScreenLock },
    { provide: SecureStores, useClass: BrowserSecureStores },
    { provide: Sharing, useClass: BrowserSharing },
    { provide: SplashScreen, useClass: BrowserSplashScreen },
    { provide: StatusBar, useClass: BrowserStatusBar },
    { provide: SystemSettings, useClass: BrowserSystemSettings },
  ];
}
