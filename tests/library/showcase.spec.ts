import { expect, test } from './bench.ts';

test('the showcase finds a tag by its purpose, and loads the code of what is opened alone', async ({
  page,
}) => {
  const loaded: string[] = [];
  const note = (request: { url(): string }) => loaded.push(request.url());
  page.on('request', note);
  await page.goto('/showcase');
  await page.getByRole('searchbox').fill('small pill');
  await expect(page.getByRole('link', { name: 'tw-' })).toHaveCount(1);
  expect(loaded.filter((address) => address.endsWith('.js'))).toEqual([]);

  await page.getByRole('link', { name: 'tw-badge' }).click();
  await expect(page.getByText('Vencida')).toBeVisible();
  expect(loaded.filter((address) => address.endsWith('.entry.js'))).toHaveLength(1);

  await page.goBack();
  await expect(page.getByText('Vencida')).toBeHidden();
  await expect(page.getByRole('searchbox')).toHaveValue('small pill');
  page.off('request', note);
});
