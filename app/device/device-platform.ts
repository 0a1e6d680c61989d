import type { Observable } from 'rxjs';

export type PlatformName = 'ios' | 'android' | 'ipad' | 'tablet' | 'desktop';

/** What the app runs on. */
export abstract class DevicePlatform {
  /** Settles once the other facilities may be used. */
  abstract ready(): Promise<void>;
  abstract is(name: PlatformName): boolean;

  isTablet(): boolean {
    return this.is('ipad') || this.is('tablet');
  }

  /** Whether this is the installed app, not a page in a browser. */
  abstract isNative(): boolean;
  /** The app came back to the foreground. */
  abstract readonly resumed: Observable<void>;
}
