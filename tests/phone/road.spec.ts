import { screen, sendCredentials } from '../steps';
import { expect, test } from './phone';

for (const platform of ['android', 'ios'] as const)
  test.describe(platform, () => {
    test.use({ platform });

    test('signs in, and on to the web tools in a hidden page', async ({ phone, page }) => {
      const gateway = page.context().waitForEvent('response', (answer) => /authEai/.test(answer.url()));
      await phone.start();
      await sendCredentials(page, 'AGT0002');
      await page.locator('ion-alert').getByRole('button', { name: 'Cancelar' }).click();
      expect((await gateway).status()).toBe(200);
      await screen(page).getByRole('button', { name: 'Entrar' }).click();
      await expect(page).toHaveURL(/\/tasks$/);
    });
  });
