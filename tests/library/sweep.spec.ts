import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import { samplesByTag } from '../../components/showcase/samples.ts';
import type { Sample } from '../../components/showcase/samples.ts';

/** What the checks note in the page, from before its first script. */
declare global {
  interface Window {
    running: Set<string>;
    raised: unknown[];
    attacked?: boolean;
  }
}

const samples = await samplesByTag();

for (const [tag, uses] of Object.entries(samples)) {
  test(tag, async ({ page }) => {
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
    });
    await page.addInitScript(watchResources);
    await page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' });

    await page.goto(`/showcase?tag=${tag}`);
    await drawn(page, tag);
    const frames = page.locator('.frame');

    await test.step('is accessible', async () => {
      for (const [index, { title, knownFaults = {} }] of uses.entries()) {
        const faults = await frames.nth(index).evaluate(findFaults);
        const unknown = faults.filter(({ id }) => !knownFaults[id]);
        expect.soft(unknown, title).toEqual([]);
      }
    });

    await test.step('raises its events', async () => {
      for (const [index, { title, taps = [] }] of uses.entries()) {
        for (const { on, raises, detail } of taps) {
          const frame = frames.nth(index);
          await frame.locator(tag).evaluate(listen, raises);
          await frame.locator(on).first().click();
          const raised = await page.evaluate(() => window.raised);
          expect.soft(raised, `${title}: ${raises}`).toHaveLength(1);
          if (detail !== undefined) expect.soft(raised[0], `${title}: ${raises}`).toEqual(detail);
        }
      }
    });

    await test.step('leaves nothing behind and returns as it was', async () => {
      const { left, before, after } = await page.evaluate(removeAndReturn);
      expect.soft(left).toEqual([]);
      expect.soft(after).toEqual(before);
    });

    await test.step('draws without any property, and with none that has its value yet', async () => {
      const names = uses.flatMap(({ properties = {} }) => Object.keys(properties));
      await page.evaluate(
        ([name, properties]) => {
          const waiting = Object.assign(document.createElement(name), properties);
          document.querySelector('main')?.append(document.createElement(name), waiting);
        },
        [tag, Object.fromEntries(names.map((name) => [name, null]))] as const,
      );
      await drawn(page, tag);
    });
    expect.soft(errors).toEqual([]);

    await test.step('runs nothing that a text brings along', async () => {
      for (const attack of [
        '<img src="data:," onerror="attacked = true">',
        'javascript:void(attacked = true)',
      ]) {
        await page.evaluate(inject, { tag, attack });
        expect(await page.evaluate(() => window.attacked)).toBeUndefined();
      }
    });
  });
}

async function drawn(page: Page, tag: string): Promise<void> {
  await page.waitForFunction((name) => {
    const elements = [...document.querySelectorAll(`main ${name}`)];
    return elements.length > 0 && elements.every((element) => element.classList.contains('hydrated'));
  }, tag);
}

async function findFaults(frame: Element) {
  const { axe } = window as unknown as { axe: typeof import('axe-core') };
  const { violations } = await axe.run(frame, { resultTypes: ['violations'] });
  return violations.map(({ id, help, nodes }) => ({ id, help, html: nodes[0]?.html }));
}

function listen(element: Element, event: string): void {
  const raised: unknown[] = (window.raised = []);
  element.addEventListener(event, ({ detail }: CustomEventInit) => {
    raised.push(detail instanceof Event ? 'the tap' : detail);
  });
}

async function removeAndReturn() {
  const settled = () => new Promise((resolve) => setTimeout(resolve, 100));
  const main = document.querySelector('main') as HTMLElement;
  const section = main.firstElementChild as HTMLElement;
  const drawing = (root: ParentNode): string =>
    [...root.querySelectorAll('*')]
      .map(
        (element) =>
          `${element.localName}.${element.className}${element.shadowRoot ? drawing(element.shadowRoot) : ''}`,
      )
      .join(' ');

  await settled();
  const before = drawing(section);
  section.remove();
  await settled();
  const left = [...window.running];
  main.append(section);
  await settled();
  main.prepend(section);
  await settled();
  return { left, before, after: drawing(section) };
}

/** Keeps count of the timers and of the listeners on what outlives a tag, as far as the library started them. */
function watchResources(): void {
  const running = (window.running = new Set<string>());
  const ofLibrary = () => new Error().stack?.includes('/showcase/library/');

  for (const [start, stop] of [
    ['setTimeout', 'clearTimeout'],
    ['setInterval', 'clearInterval'],
  ] as const) {
    const [original, clear] = [window[start].bind(window) as typeof setTimeout, window[stop].bind(window)];
    const name = (id: unknown) => `${start} ${id}`;
    Object.assign(window, {
      [start]: (handler: () => void, ...rest: []) => {
        const id = original(
          () => {
            if (start === 'setTimeout') running.delete(name(id));
            handler();
          },
          ...rest,
        );
        if (ofLibrary()) running.add(name(id));
        return id;
      },
      [stop]: (id: number) => {
        running.delete(name(id));
        clear(id);
      },
    });
  }

  const listeners: unknown[] = [];
  const name = (type: string, listener: unknown) => {
    if (!listeners.includes(listener)) listeners.push(listener);
    return `${type} listener ${listeners.indexOf(listener)}`;
  };
  for (const target of [window, document]) {
    const [add, remove] = [target.addEventListener.bind(target), target.removeEventListener.bind(target)];
    Object.assign(target, {
      addEventListener: (type: string, listener: () => void, options?: object) => {
        if (ofLibrary()) running.add(name(type, listener));
        add(type, listener, options);
      },
      removeEventListener: (type: string, listener: () => void, options?: object) => {
        running.delete(name(type, listener));
        remove(type, listener, options);
      },
    });
  }
}

/** Puts the attack into every text that the samples give to the tag, however deep, then follows its links. */
async function inject({ tag, attack }: { tag: string; attack: string }): Promise<void> {
  const poison = (value: unknown): unknown => {
    if (typeof value === 'string') return attack;
    if (Array.isArray(value)) return value.map(poison);
    if (value === null || typeof value !== 'object' || value instanceof Node) return value;
    return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, poison(inner)]));
  };
  const samplesOfTag = (await (await fetch('/showcase/samples.json')).json())[tag] as Sample[];
  const elements = document.querySelectorAll<HTMLElement>(`.frame ${tag}`);
  for (const [index, element] of elements.entries()) {
    for (const [name, value] of Object.entries(samplesOfTag[index]?.properties ?? {})) {
      if (value !== '@frame') (element as unknown as Record<string, unknown>)[name] = poison(value);
    }
  }
  await new Promise((resolve) => setTimeout(resolve, 100));
  const links = (root: ParentNode): HTMLAnchorElement[] =>
    [...root.querySelectorAll('*')].flatMap((element) => [
      ...(element instanceof HTMLAnchorElement ? [element] : []),
      ...(element.shadowRoot ? links(element.shadowRoot) : []),
    ]);
  for (const link of links(document)) if (link.href.startsWith('javascript:')) link.click();
}
