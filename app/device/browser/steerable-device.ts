import { BehaviorSubject, Subject } from 'rxjs';
import type { AndroidPermission } from '../android-permissions';
import type { BiometricType } from '../biometrics';
import type { ConnectionType } from '../network';
import type { PushPayload } from '../push';
import type { NotificationPermission } from '../system-settings';
import type { PlayedWindow } from './in-app-browser';

/** What the browser plays; a reload of the page keeps it, as a phone would over a restart of the app. */
export interface DeviceState {
  /** A phone or tablet on which the app is installed; null is the browser itself. */
  kind: 'iphone' | 'ipad' | 'android-phone' | 'android-tablet' | null;
  /** The maker's name of the model, such as "iPhone11,8". */
  model: string;
  screenLock: boolean;
  /** The sensor. */
  biometrics: BiometricType | null;
  /** Whether a finger or face is known to the sensor. */
  enrolled: boolean;
  /** Whether the user passes the next checks, or else cancels them. */
  passesCheck: boolean;
  /** "held" makes the app wait for its secure store until this changes. */
  secureStore: 'works' | 'held' | 'fails';
  /** null follows the browser, which also drops the requests. */
  network: ConnectionType | null;
  keyboard: boolean;
  /** "ask" becomes "granted" when the app asks. */
  permissions: Record<AndroidPermission, 'granted' | 'ask' | 'refused'>;
  notifications: NotificationPermission;
  /** Why the phone can't be registered for notifications; null when it can. */
  pushFailure: string | null;
  /** URL schemes or packages, as `OtherApps.isInstalled` asks for them. */
  installedApps: string[];
}

const webBrowser: DeviceState = {
  kind: null,
  model: '',
  screenLock: false,
  biometrics: null,
  enrolled: false,
  passesCheck: true,
  secureStore: 'works',
  network: null,
  keyboard: false,
  permissions: { storage: 'granted', phone: 'granted', contacts: 'granted' },
  notifications: 'authorized',
  pushFailure: null,
  installedApps: [],
};

export interface Opened {
  with:
    | 'system browser'
    | 'in-app browser'
    | 'dialler'
    | 'mail'
    | 'app'
    | 'store'
    | 'settings'
    | 'download'
    | 'viewer'
    | 'home screen'
    | 'contacts'
    | 'share sheet';
  what: string;
}

declare global {
  interface Window {
    device: SteerableDevice;
  }
}

/** All that the browser keeps for the app lies in its local storage under this prefix. */
export const prefix = 'device:';

/**
 * The device that the browser plays, as `window.device`: tests set it up, make things happen on it and read what
 * the app did. A record that lies there before the app starts is the device to begin with.
 */
export class SteerableDevice {
  readonly state: BehaviorSubject<DeviceState>;
  readonly pushed = new Subject<PushPayload>();

  /** What the app opened outside itself, in order. */
  readonly opened: Opened[] = [];
  /** The pages that the app opened over itself, in order. */
  readonly windows: PlayedWindow[] = [];
  /** What the app reported to analytics: a view's name, or an event's category, action and label. */
  readonly tracked: string[][] = [];
  private readonly answers: (File | null)[] = [];

  constructor() {
    const toBeginWith = window.device as Partial<DeviceState> | undefined;
    this.state = new BehaviorSubject({ ...webBrowser, ...toBeginWith, ...keptState() });
    window.device = this;
  }

  get now(): DeviceState {
    return this.state.value;
  }

  set(changes: Partial<DeviceState>): void {
    const next = { ...this.now, ...changes };
    localStorage.setItem(`${prefix}state`, JSON.stringify(next));
    this.state.next(next);
  }

  deliver(notification: PushPayload): void {
    this.pushed.next(notification);
  }

  pressBack(): void {
    document.dispatchEvent(new Event('backbutton'));
  }

  /** What the user will answer when the app next asks for a picture, video or document; null cancels. */
  answerWith(file: File | null): void {
    this.answers.push(file);
  }

  /** The answer prepared by a test; undefined when the user is to choose. */
  takeAnswer(): File | null | undefined {
    return this.answers.shift();
  }

  /** Notes what the app opens, and really opens it unless a phone is played. */
  open(using: Opened['with'], what: string, really: () => void): void {
    this.opened.push({ with: using, what });
    if (!this.now.kind) really();
  }
}

/** Nothing where the user forbids pages to keep anything, which must not stop the app. */
function keptState(): Partial<DeviceState> {
  try {
    return JSON.parse(localStorage.getItem(`${prefix}state`) ?? '{}') as Partial<DeviceState>;
  } catch {
    return {};
  }
}

export function openTab(url: string): void {
  window.open(url, '_blank', 'noopener');
}
