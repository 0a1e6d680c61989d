import type { Locator, Page } from '@playwright/test';
import { test as base } from '../fixtures.ts';

/**
 * The library's tests take turns on one page for each worker, which saves most of their time. What outlives a document
 * would reach the next test: who sets the clock takes `test` from the other tests' fixtures.
 */
export const test = base.extend<object, { shared: Page }>({
  shared: [
    async ({ browser, server }, use, { project }) => {
      const context = await browser.newContext({ ...project.use, baseURL: server.url });
      const page = await context.newPage();
      const refuse = () => {
        throw new Error('This page is shared: take `test` from fixtures.ts to set the clock.');
      };
      await use(Object.defineProperty(page, 'clock', { get: refuse }));
      await context.close();
    },
    { scope: 'worker' },
  ],
  page: async ({ shared, viewport }, use) => {
    if (viewport) await shared.setViewportSize(viewport);
    await use(shared);
    await shared.unrouteAll();
  },
});

export { expect } from '@playwright/test';

interface Placed {
  element: Locator;
  set(properties: Record<string, unknown>): Promise<void>;
  call(method: string): Promise<unknown>;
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
    ([name, values, names]) => {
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
    set: (values) => element.evaluate((placed, given) => void Object.assign(placed, given), values),
    call: (method) =>
      element.evaluate(
        (placed, name) => (placed as unknown as Record<string, () => unknown>)[name]?.(),
        method,
      ),
    raised: () => element.evaluate((placed) => (placed as unknown as { raised: [string, unknown][] }).raised),
  };
}
