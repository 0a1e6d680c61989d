/** Other apps on the phone. */
export abstract class OtherApps {
  /** `app` is a URL scheme on iOS ("ovex://") and a package on Android. */
  abstract isInstalled(app: string): Promise<boolean>;
  /** `link` is any URL that an app answers to, or on Android "android-app://" and a package. */
  abstract launch(link: string): Promise<void>;
  /** `app` is its store identifier on iOS and its package on Android. */
  abstract openStorePage(app: string): Promise<void>;
}
