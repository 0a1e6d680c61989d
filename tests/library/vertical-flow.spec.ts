import { expect, place, test } from './bench.ts';

const line = 'Una línea del texto.\n';
const links = { readMore: true, readMoreString: 'Leer más', readLessString: 'Leer menos' };

test('only a long text that may be opened gets a link, which opens and closes it', async ({ page }) => {
  const { element, set } = await place(page, 'tw-vertical-flow', {
    allowEscapeForText: true,
    claimTracking: [
      { label: 'Sin texto', ...links },
      { text: line.repeat(12), ...links },
      { text: line.repeat(12), ...links, readMore: false },
      { text: line, ...links },
    ],
  });
  const more = element.getByRole('button');
  const text = element.locator('.text').first();
  const height = async () => (await text.boundingBox())?.height ?? 0;
  await expect(more).toHaveText(['Leer más']);
  const closed = await height();
  await more.click();
  await expect(more).toHaveText('Leer menos');
  expect((await height()) / closed).toBeCloseTo(8 / 3);
  await more.click();
  await expect(more).toHaveText('Leer más');
  expect(await height()).toBe(closed);

  await more.click();
  await set({ claimTracking: [{ text: line.repeat(12), ...links, readLessString: '' }] });
  await expect(more).toHaveText('Leer más');
  await more.click();
  await expect(more).toHaveText('less');
});

for (const { properties, width, card } of [
  { properties: {}, width: 390, card: false },
  { properties: { cardActive: true }, width: 390, card: true },
  { properties: {}, width: 992, card: true },
  { properties: { cardActive: true, lockFullWidth: true }, width: 992, card: false },
]) {
  test(`two steps are ${card ? '' : 'not '}a card at ${width} px with ${JSON.stringify(properties)}`, async ({
    page,
  }) => {
    await page.setViewportSize({ width, height: 800 });
    const { element, set } = await place(page, 'tw-vertical-flow', {
      claimTracking: [{ label: 'Una' }, { label: 'Dos' }],
      ...properties,
    });
    await expect(element.locator('.card')).toHaveCount(card ? 1 : 0);
    await set({ claimTracking: [{ label: 'Una' }, { label: 'Dos' }, { label: 'Tres' }] });
    await expect(element.locator('.card')).toHaveCount(0);
  });
}
