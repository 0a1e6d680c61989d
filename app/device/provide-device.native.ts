import type { Provider } from '@angular/core';
import { Analytics } from './analytics';
import { AndroidPermissions } from './android-permissions';
import { BackKey } from './back-key';
import { Biometrics } from './biometrics';
import { Camera } from './camera';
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
import { Push } from './push';
import { ScreenLock } from './screen-lock';
import { SecureStores } from './secure-stores';
import { SplashScreen } from './splash-screen';
import { StatusBar } from './status-bar';
import { SystemSettings } from './system-settings';
import { NativeAnalytics } from './native/analytics';
import { NativeAndroidPermissions } from './native/android-permissions';
import { NativeBackKey } from './native/back-key';
import { NativeBiometrics } from './native/biometrics';
import { NativeCamera } from './native/camera';
import { NativeDeviceInfo } from './native/device-info';
import { NativePlatform } from './native/device-platform';
import { NativeFiles } from './native/files';
import { NativeInAppBrowser } from './native/in-app-browser';
import { NativeKeyboard } from './native/keyboard';
import { NativeKeyValueStore } from './native/key-value-store';
import { NativeMail } from './native/mail';
import { PhoneHttp } from './native/native-http';
import { NativeNetwork } from './native/network';
import { NativeOtherApps } from './native/other-apps';
import { NativePhone } from './native/phone';
import { NativePush } from './native/push';
import { NativeScreenLock } from './native/screen-lock';
import { NativeSecureStores } from './native/secure-stores';
import { NativeSplashScreen } from './native/splash-screen';
import { NativeStatusBar } from './native/status-bar';
import { NativeSystemSettings } from './native/system-settings';

// Not for the first load: each comes along with the first service that injects it.
export { NativeContacts as ContactsHere } from './native/contacts';
export { NativePosition as PositionHere } from './native/position';
export { NativeSharing as SharingHere } from './native/sharing';

/** What the app runs on when it is installed on a phone. */
export function provideDevice(): Provider[] {
  return [
    { provide: Analytics, useClass: NativeAnalytics },
    { provide: AndroidPermissions, useClass: NativeAndroidPermissions },
    { provide: BackKey, useClass: NativeBackKey },
    { provide: Biometrics, useClass: NativeBiometrics },
    { provide: Camera, useClass: NativeCamera },
    { provide: DeviceInfo, useClass: NativeDeviceInfo },
    { provide: DevicePlatform, useClass: NativePlatform },
    { provide: Files, useClass: NativeFiles },
    { provide: InAppBrowser, useClass: NativeInAppBrowser },
    { provide: Keyboard, useClass: NativeKeyboard },
    { provide: KeyValueStore, useClass: NativeKeyValueStore },
    { provide: Mail, useClass: NativeMail },
    { provide: NativeHttp, useClass: PhoneHttp },
    { provide: Network, useClass: NativeNetwork },
    { provide: OtherApps, useClass: NativeOtherApps },
    { provide: Phone, useClass: NativePhone },
    { provide: Push, useClass: NativePush },
    { provide: ScreenLock, useClass: NativeScreenLock },
    { provide: SecureStores, useClass: NativeSecureStores },
    { provide: SplashScreen, useClass: NativeSplashScreen },
    { provide: StatusBar, useClass: NativeStatusBar },
    { provide: SystemSettings, useClass: NativeSystemSettings },
  ];
}
