import type { Page } from '@playwright/test';
import { expect, test } from './bench.ts';

test('the showcase root shows the page of each address, and follows links and the way back', async ({
  page,
}) => {
  const shown = () => page.locator('tw-app.hydrated').evaluate((root) => root.firstElementChild?.localName);
  for (const [path, tag] of [
    ['test-page', 'test-page'],
    ['test-page/below', 'test-page'],
    ['ui-showcase/list-items-2', 'list-items-2-page'],
    ['ui-showcase/cards/7', 'cards-page'],
    ['ui-showcase/cards-3', undefined],
    ['ui-showcase', undefined],
  ] as const) {
    await page.goto(`/library/${path}`);
    expect(await shown(), path).toBe(tag);
  }

  await page.evaluate(() => {
    document.body.insertAdjacentHTML('beforeend', '<a href="/library/ui-showcase/maps?zoom=8">Maps</a>');
  });
  await page.getByText('Maps').click();
  await expect.poll(shown).toBe('map-page');
  const given = await page.locator('map-page').evaluate((element) => Object.assign({}, element));
  expect(given).toMatchObject({ history: { location: { query: { zoom: '8' } } }, match: { isExact: true } });
  await page.goBack();
  await expect.poll(shown).toBe(undefined);
  await expect(page.getByText('Maps')).toBeVisible();
  await page.evaluate(() => history.pushState(null, '', '/library/ui-showcase/inputs'));
  await expect.poll(shown).toBe('inputs-page');
});

test('the test page writes the chosen range to the console', async ({ page }) => {
  await page.goto('/library/test-page');
  await page.getByRole('button', { name: 'Date' }).click();
  const days = page.locator('tw-date').getByRole('button', { name: /^1[25]\b/ });
  await days.first().click();
  await days.last().click();
  const line = page.waitForEvent('console');
  await page.getByRole('button', { name: 'Confirm' }).click();
  expect((await line).text()).toMatch(/^event check: /);
  const [, event] = (await line).args();
  const { start, end } = await event.evaluate(({ detail }) => detail);
  expect([start, end]).toEqual([expect.stringMatching(/^12\//), expect.stringMatching(/^15\//)]);
});

/** Opens the document that the address names, from a table with this one alone. */
async function read(page: Page, md: string, id = 'poliza') {
  await page.goto(`/showcase?tag=none&id=${id}`);
  await page.evaluate(
    async ([library, source]) => {
      const { documents } = await import(library);
      documents.set('poliza', { name: 'Póliza', md: source });
      document.querySelector('main')?.append(document.createElement('markdown-reader'));
    },
    ['/showcase/library/index.esm.js', md] as const,
  );
  const reader = page.locator('markdown-reader.hydrated');
  await reader.waitFor();
  return { name: reader.getByRole('heading', { level: 1 }), section: reader.locator('section') };
}

test('a document shows as formatted text, with a figure in place of each diagram', async ({ page }) => {
  const diagram = (text: string) => `\`\`\`mermaid\n${text}\n\`\`\``;
  const { name, section } = await read(
    page,
    [
      '## Coberturas <img src="/none" onerror="document.title=\'attacked\'">',
      diagram('flowchart LR\n  Aviso --> Perito'),
      diagram('flowchart LR\n  Aviso -->'),
      '<div class="mermaid">pie\n  "Auto" : 3</div>',
    ].join('\n\n'),
  );
  await expect(name).toHaveText('Póliza');
  await expect(section.getByRole('heading', { name: 'Coberturas' })).toBeVisible();
  await expect(section.locator('.language-mermaid, div.mermaid').locator('> svg')).toHaveCount(2);
  await expect(section.locator('code').first()).toContainText('Perito');
  await expect(section.getByText('Aviso -->')).toBeVisible();
  const ids = await section
    .locator('[id^=graph-]:not(svg)')
    .evaluateAll((blocks) => blocks.map(({ id }) => id));
  const start = Number(ids[0]?.replace('graph-', ''));
  expect(ids).toEqual([0, 1, 2].map((position) => `graph-${start + position}`));
  await expect(page).not.toHaveTitle('attacked');

  // As when the page has loaded later than the document.
  await page.evaluate(async (name) => (await import(name)).default.run(), 'mermaid');
  await expect(section.locator('div.mermaid')).toContainText('Auto');
});

test('a document can be read without the figures, and an unknown one is empty', async ({ page }) => {
  await page.route('**/mermaid.*', (route) => route.abort());
  const text = '```mermaid\npie\n```';
  await expect((await read(page, text)).section).toHaveText('pie');
  const { name, section } = await read(page, text, 'constructor');
  await expect(name).toBeEmpty();
  await expect(section).toBeEmpty();
});
