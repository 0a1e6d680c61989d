import { expect, place, test } from './bench.ts';

test('of two tags with the same text the one that was tapped goes', async ({ page }) => {
  const elementsList = ['Auto', 'Vida', 'Auto'].map((tag, id) => ({ tag, id }));
  const { element } = await place(page, 'tw-tag', { elementsList });
  await element.evaluate((row: HTMLElement & { elementsList: unknown[] }) => {
    row.addEventListener('update', ({ detail }: CustomEventInit) => {
      row.elementsList = row.elementsList.filter((tag) => tag !== detail);
    });
  });
  const tags = element.getByRole('button');
  await tags.last().click();
  await expect(tags).toHaveText([/Auto/, /Vida/]);
  await tags.first().click();
  await expect(tags).toHaveText([/Vida/]);
});
