/** A window with what phones and hybrid runtimes add to it. */
export interface PlatformWindow extends Window {
  platforms?: string[];
  cordova?: unknown;
  phonegap?: unknown;
  PhoneGap?: unknown;
  Capacitor?: { isNativePlatform?: () => boolean };
}

type Test = (win: PlatformWindow) => boolean;

const agentHas =
  (pattern: RegExp): Test =>
  (win) =>
    pattern.test(win.navigator.userAgent);

/** Whether the smaller and the larger side of the window lie strictly within their bounds. */
const measures =
  (short: [number, number], long: [number, number]): Test =>
  ({ innerWidth, innerHeight }) => {
    const [smaller, larger] = [Math.min(innerWidth, innerHeight), Math.max(innerWidth, innerHeight)];
    return smaller > short[0] && smaller < short[1] && larger > long[0] && larger < long[1];
  };

const ipad = agentHas(/ipad/i);
const android = agentHas(/android|sink/i);
const electron = agentHas(/electron/i);
const cordova: Test = (win) => !!(win.cordova || win.phonegap || win.PhoneGap);
const capacitor: Test = (win) => !!win.Capacitor?.isNativePlatform?.();
const hybrid: Test = (win) => cordova(win) || capacitor(win);
const mobile: Test = (win) => win.matchMedia('(any-pointer:coarse)').matches;

const platforms: Record<string, Test> = {
  ipad,
  iphone: agentHas(/iphone/i),
  ios: agentHas(/ipad|iphone|ipod/i),
  android,
  phablet: measures([390, 520], [620, 800]),
  tablet: (win) =>
    ipad(win) || (android(win) && !agentHas(/mobile/i)(win)) || measures([460, 820], [780, 1400])(win),
  cordova,
  capacitor,
  electron,
  pwa: (win) =>
    win.matchMedia('(display-mode: standalone)').matches ||
    (win.navigator as { standalone?: boolean }).standalone === true,
  mobile,
  mobileweb: (win) => mobile(win) && !hybrid(win),
  desktop: (win) => !mobile(win),
  hybrid,
  browser: (win) => !electron(win) && (!mobile(win) || !hybrid(win)),
  explorer: agentHas(/msie\s|trident\//i),
};

/**
 * Whether the window runs on the named platform. The first question settles the answers for the page's whole life and
 * marks the document with a class `plt-…` for each platform.
 */
export function testPlatform(name: string): boolean;
export function testPlatform(win: Window | undefined, name: string): boolean;
export function testPlatform(winOrName: Window | string | undefined, name?: string): boolean {
  if (typeof winOrName === 'string') return platformsOf(window).includes(winOrName);
  return platformsOf(winOrName ?? window).includes(name ?? '');
}

function platformsOf(win: PlatformWindow): string[] {
  // A list: the id of an element on the page makes a property of the window too.
  if (!Array.isArray(win.platforms)) {
    win.platforms = Object.keys(platforms).filter((name) => platforms[name]?.(win));
    win.document.documentElement.classList.add(...win.platforms.map((name) => `plt-${name}`));
  }
  return win.platforms;
}

/** Names that a page doesn't give are in its own language. */
export const pageLanguage = (): string => document.documentElement.lang || 'en';
