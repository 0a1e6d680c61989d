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
  const { start, end } = await event!.evaluate(({ detail }) => detail);
  expect([start, end]).toEqual([expect.stringMatching(/^12\//), expect.stringMatching(/^15\//)]);
});
