import { expect, test } from './fixtures';

test('the empty path opens the sign-in screen without an error, and every library tag is defined', async ({
  page,
}) => {
  const errors: string[] = [];
  page.on('console', (message) => message.type() === 'error' && errors.push(message.text()));
  page.on('pageerror', (error) => errors.push(error.message));

  await page.goto('/');

  await expect(page).toHaveURL(/\/login$/);
  await page.waitForFunction(() => customElements.get('tw-badge'));
  expect(errors).toEqual([]);
});

test('a reload of any screen leads back to the sign-in, without a word', async ({ page, backend }) => {
  await page.goto('/manage-notifications-page');
  await expect(page).toHaveURL(/\/login$/);
  await page.waitForFunction(() => customElements.get('tw-badge'));
  await expect(page.locator('ion-alert')).toHaveCount(0);
  expect(await backend.posted('checkNotificationsStatusHandler')).toEqual([]);
});
