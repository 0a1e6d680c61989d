import { expect, test } from 'vitest';
import { testPlatform, type PlatformWindow } from './platform.ts';

const iphone = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X)';
const androidTablet = 'Mozilla/5.0 (Linux; Android 15; SM-X200)';

function windowOf(agent: string, touch: boolean, size = [390, 844], more: Partial<PlatformWindow> = {}) {
  const classes: string[] = [];
  const win = {
    navigator: { userAgent: agent },
    innerWidth: size[0],
    innerHeight: size[1],
    matchMedia: (query: string) => ({ matches: touch && query.includes('coarse') }),
    document: { documentElement: { classList: { add: (...names: string[]) => classes.push(...names) } } },
    ...more,
  } as unknown as PlatformWindow;
  return { win, classes };
}

const native = { Capacitor: { isNativePlatform: () => true } };

test.each([
  {
    where: 'the app on a phone',
    made: windowOf(iphone, true, [390, 844], native),
    is: 'iphone ios capacitor mobile hybrid',
  },
  { where: "a phone's own browser", made: windowOf(iphone, true), is: 'iphone ios mobile mobileweb browser' },
  { where: 'a desktop browser', made: windowOf('X11; Linux', false, [1920, 1080]), is: 'desktop browser' },
  {
    where: 'a small Android tablet',
    made: windowOf(androidTablet, true, [300, 400]),
    is: 'android tablet mobile mobileweb browser',
  },
  {
    where: 'a window of 500 by 700',
    made: windowOf('X11', false, [500, 700]),
    is: 'phablet desktop browser',
  },
  {
    where: 'a page with an element of the id "platforms"',
    made: windowOf('X11; Linux', false, [1920, 1080], { platforms: {} as string[] }),
    is: 'desktop browser',
  },
])('$where is $is', ({ made: { win, classes }, is }) => {
  expect(testPlatform(win, 'none')).toBe(false);
  expect(win.platforms).toEqual(is.split(' '));
  expect(classes).toEqual(is.split(' ').map((name) => `plt-${name}`));
});

test('a list that stands already answers, whatever the window is', () => {
  const { win, classes } = windowOf(iphone, true, [390, 844], { platforms: ['electron'] });
  expect([testPlatform(win, 'electron'), testPlatform(win, 'ios')]).toEqual([true, false]);
  expect(classes).toEqual([]);
});
