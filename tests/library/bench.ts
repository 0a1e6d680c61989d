import type { Locator, Page } from '@playwright/test';
import { test as base } from '../fixtures.ts';

const ownPageNeeded = 'This page is shared. Take `test` from fixtures.ts to set the clock or the user agent.';

/**
 * The library's tests take turns on one page for each worker, which saves most of their time. Nothing may outlive the
 * document that it shows, or it would reach the next test.
 */
export const test = base.extend<object, { shared: Page }>({
  shared: [
    async ({ browser, server }, use, { project }) => {
      const context = await browser.newContext({ ...project.use, baseURL: server.url });
      const get = () => {
        throw new Error(ownPageNeeded);
      };
      await use(Object.defineProperty(await context.newPage(), 'clock', { get }));
      await context.close();
    },
    { scope: 'worker' },
  ],
  page: async ({ shared, viewport, userAgent }, use) => {
    if (userAgent) throw new Error(ownPageNeeded);
    if (viewport) await shared.setViewportSize(viewport);
    await use(shared);
    await shared.unrouteAll();
  },
});

export { expect } from '@playwright/test';

interface Placed {
  element: Locator;
  /** Settles once the tag is drawn anew. */
  set(properties: Record<string, unknown>): Promise<void>;
  get(property: string): Promise<unknown>;
  call(method: string, ...values: unknown[]): Promise<unknown>;
  /** What the element has raised so far, each event with its detail. */
  raised(): Promise<[event: string, detail: unknown][]>;
}

/** Puts one tag on an empty page of the showcase, with its properties set and its events noted from the start. */
export async function place(
  page: Page,
  tag: string,
  properties: Record<string, unknown> = {},
  events: string[] = [],
): Promise<Placed> {
  await page.goto('/showcase?tag=none');
  await page.evaluate(
    async ([name, values, names]) => {
      // One that came later would move what a test measures or taps.
      await Promise.all([...document.fonts].map((face) => face.load()));
      const element = Object.assign(document.createElement(name), values, { raised: [] as unknown[] });
      for (const event of names) {
        element.addEventListener(event, ({ detail }: CustomEventInit) => {
          element.raised.push([event, detail instanceof Event ? 'the tap' : detail]);
        });
      }
      document.querySelector('main')?.append(element);
    },
    [tag, properties, events] as const,
  );
  const element = page.locator(`${tag}.hydrated`);
  await element.waitFor({ state: 'attached' });
  return {
    element,
    set: (values) =>
      element.evaluate(async (placed, given) => {
        Object.assign(placed, given);
        await new Promise(requestAnimationFrame);
      }, values),
    get: (property) => element.evaluate((placed, name) => placed[name as keyof typeof placed], property),
    call: (method, ...values) =>
      element.evaluate(
        (placed, [name, given]) =>
          (placed as unknown as Record<string, (...given: unknown[]) => unknown>)[name]?.(...given),
        [method, values] as const,
      ),
    raised: () => element.evaluate((placed) => (placed as unknown as { raised: [string, unknown][] }).raised),
  };
}

/** Taps one after the other as on a busy page, which draws nothing in between. */
export async function tapAtOnce(...parts: Locator[]): Promise<void> {
  const elements = await Promise.all(parts.map((part) => part.elementHandle()));
  await parts[0]
    ?.page()
    .evaluate((tapped) => tapped.forEach((part) => (part as HTMLElement).click()), elements);
}
