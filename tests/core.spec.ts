import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { chooseAgent, goTo, loseCode, sendCredentials, signIn } from './steps';

const IPHONE = { kind: 'iphone', model: 'iPhone14,5', screenLock: true } as const;

/** Starts the app on a phone that already keeps these things. */
async function phone(page: Page, state: object, kept: Record<string, string> = {}) {
  await page.addInitScript(
    ([device, entries]) => {
      Object.assign(window, { device });
      if (!sessionStorage['isSetUp']) Object.assign(localStorage, entries);
      sessionStorage['isSetUp'] = true;
    },
    [state, kept] as const,
  );
}

const dialog = (page: Page) => page.locator('ion-alert');

for (const { answer, text } of [
  { answer: { status: 7 }, text: 'Accion no valida, debe ser ‘OK’, ‘KO’ o ‘RE’' },
  { answer: { status: 500 }, text: 'Ha habido un problema en el servidor' },
  { answer: { status: 404 }, text: 'Parece que no es posible realizar la operación solicitada' },
  // A browser repeats a dropped call by itself.
  { answer: { drop: true, times: 9 }, text: 'Tenemos problemas de conexión, revise el estado de la red' },
]) {
  test(`a call answered with ${JSON.stringify(answer)} says "${text}", and the app goes on`, async ({
    page,
    backend,
  }) => {
    await signIn(page, 'AGT0001');
    await chooseAgent(page, '01234');
    await backend.answer('loadEnabledQuotes', answer);
    await goTo(page, '/main/quotes');
    await expect(dialog(page).getByText(text)).toBeVisible();
    await page.touchscreen.tap(5, 5);
    await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
    await expect(dialog(page)).toHaveCount(0);
    await expect(page.locator('tw-modal .modal')).toHaveCount(0);
  });
}

test('a call that the session no longer allows returns to the sign-in screen without a dialog', async ({
  page,
  backend,
}) => {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await backend.answer('loadEnabledQuotes', { status: 403 });
  await goTo(page, '/main/quotes');
  await expect(page).toHaveURL(/\/login$/);
  await expect(dialog(page)).toHaveCount(0);
});

test('a screen whose code can not be loaded says so, and opens once it can', async ({ page, backend }) => {
  await backend.answer('checkNotificationsStatusHandler', { body: { notificationStatus: '1' }, times: 9 });
  await loseCode(page, 'app-settings');
  await signIn(page, 'AGT0002');
  await goTo(page, '/main/home/portfolio');
  const openSettings = async () => {
    await page.locator('#burger_menu:visible').click();
    await page.getByText('Mi Configuración').click();
  };
  await openSettings();
  await expect(dialog(page)).toContainText('Parece que no es posible realizar la operación solicitada');
  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await page.unrouteAll({ behavior: 'wait' });
  await openSettings();
  await expect(page).toHaveURL('/main/settings');
});

test('library tags that can not be loaded at the start come later', async ({ page }) => {
  await loseCode(page, 'defineCustomElements');
  const isLost = page.waitForEvent('requestfailed');
  await page.goto('/');
  await isLost;
  await page.unrouteAll({ behavior: 'wait' });
  await page.waitForFunction(() => customElements.get('tw-badge'));
});

test('the app starts without its texts', async ({ page, backend }) => {
  await backend.answer('i18n/es.json', { status: 500, times: 9 });
  await page.goto('/');
  await expect(page).toHaveURL(/\/login$/);
  await expect(page.getByLabel('LOGIN.USER')).toBeVisible();
});

test('a slow call blocks taps until it has ended', async ({ page, backend }) => {
  await backend.answer('login/login', { delay: 1500 });
  await page.goto('/');
  await sendCredentials(page, 'AGT0001');
  await expect(page.locator('tw-modal .modal')).toBeVisible();
  await expect(page.locator('tw-modal .modal')).toHaveCount(0);
});

test('nothing remote stands before the first screen', async ({ page, baseURL }) => {
  const remote: string[] = [];
  page.on('request', (request) => request.url().startsWith(baseURL!) || remote.push(request.url()));
  await page.goto('/');
  await expect(page.getByLabel('Usuario', { exact: true })).toBeVisible();
  await page.waitForLoadState('networkidle');
  expect(remote).toEqual([]);
});

test('the first start clears the credentials of an earlier installation, however slow the secure store', async ({
  page,
}) => {
  await phone(page, { ...IPHONE, secureStore: 'held' }, { 'device:secure:orlinda:loginUser': 'AGT0001' });
  await page.goto('/');
  await expect(page).toHaveURL(/\/login$/);
  const kept = () => page.evaluate(() => Object.keys(localStorage).filter((key) => key !== 'device:state'));
  expect(await kept()).toContain('device:secure:orlinda:loginUser');

  await page.evaluate(() => window.device.set({ secureStore: 'works' }));
  await expect.poll(kept).toHaveLength(2);
  expect((await kept()).join()).toMatch(/isFirstInstall/);
});
