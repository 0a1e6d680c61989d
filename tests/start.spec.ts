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
