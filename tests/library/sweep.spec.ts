import type { Page } from '@playwright/test';
import { expect, test } from './bench.ts';
import { attack, drawBare, findFaults, findTooWide, listen, removeAndReturn, watch } from './in-page.ts';
import { samplesOf, tags } from '../../components/showcase/samples.ts';
import { propertiesOf } from '../../components/showcase/registry.ts';

/** The page stays open from tag to tag, unless something of the last one is still there. */
test.beforeEach(async ({ page }) => {
  const isClean = await page.evaluate(async () => {
    document.querySelector('main')?.replaceChildren();
    await new Promise(requestAnimationFrame);
    return (
      'axe' in window && window.running.size === 0 && document.body.lastElementChild?.localName === 'script'
    );
  });
  if (!isClean) {
    await page.goto('/showcase?tag=none');
    await page.evaluate(watch);
    await page.addScriptTag({ path: 'node_modules/axe-core/axe.min.js' });
  }
  await Promise.all([page.clearConsoleMessages(), page.clearPageErrors()]);
});

for (const { tag } of tags()) {
  test(tag, async ({ page }) => {
    const samples = await samplesOf(tag);
    const properties = propertiesOf(tag);
    await page.evaluate(async (name) => {
      await navigation.navigate(`?tag=${name}`, { info: 'sweep' }).finished;
      await window.atRest();
    }, tag);

    await test.step('is accessible', async () => {
      const faults = await page.evaluate(findFaults);
      for (const [index, { title, knownFaults = {} }] of samples.entries()) {
        const unknown = faults.filter(({ frame, id }) => frame === index && !knownFaults[id]);
        expect.soft(unknown, title).toEqual([]);
      }
    });

    // These two never break their text.
    if (tag !== 'tw-badge' && tag !== 'tw-primary-button') {
      await test.step('is no wider than a grid', async () => {
        expect.soft(await page.evaluate(findTooWide)).toEqual([]);
      });
    }

    await test.step('raises its events', async () => {
      for (const [index, { title, taps = [] }] of samples.entries()) {
        const frame = page.locator('.frame').nth(index);
        for (const { on, raises, detail } of taps) {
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
      await page.evaluate(drawBare, { tag, names: properties.map(([name]) => name) });
      expect.soft(await errorsOf(page)).toEqual([]);
    });

    await test.step('runs nothing that a text brings along', async () => {
      const given = samples.map((sample) => sample.properties ?? {});
      expect(await page.evaluate(attack, { tag, properties, given })).toEqual([]);
    });
  });
}

/** What went wrong so far. Pictures that the attack on an earlier tag broke may fail only now. */
async function errorsOf(page: Page): Promise<string[]> {
  const messages = (await page.consoleMessages()).filter(
    (message) => message.type() === 'error' && !message.location().url.includes('attacked'),
  );
  return [
    ...(await page.pageErrors()).map(({ message }) => message),
    ...messages.map((message) => `${message.text()} ${message.location().url}`),
  ];
}
