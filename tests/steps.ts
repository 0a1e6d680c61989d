import type { Page, Route } from '@playwright/test';
import { expect } from './fixtures';

const SAMPLE_PASSWORD = 'Agente2026';

/** The screen in front; the ones that were left stay mounted under it. */
export function screen(page: Page) {
  return page.locator('.ion-page:not(.ion-page-hidden, .ion-page-invisible)').last();
}

/** Fills in the sign-in form and sends it. */
export async function sendCredentials(page: Page, user: string, password = SAMPLE_PASSWORD): Promise<void> {
  await page.getByLabel('Usuario', { exact: true }).fill(user);
  await page.getByLabel('Contraseña', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Siguiente' }).click();
}

/** Starts the app and signs a sample user in, who then chooses an agent code or is greeted. */
export async function signIn(page: Page, user: string): Promise<void> {
  // The browser has no screen lock: this user has read the warning about that before.
  await page.addInitScript(() => (localStorage['device:values:showNoSecureDevice'] ??= 'false'));
  await page.goto('/');
  await sendCredentials(page, user);
  await expect(page).not.toHaveURL(/\/login$/);
}

/** Chooses one of the agent codes that the user may work for. */
export async function chooseAgent(page: Page, code: string): Promise<void> {
  await screen(page).getByRole('combobox', { name: 'Introducir código' }).fill(code);
  await screen(page).getByRole('button', { name: 'Continuar' }).click();
  await expect(page).toHaveURL(/\/landing$/);
}

/** Lets a notice about an opportunity arrive, and taps it. */
export async function openNotice(page: Page, taskid: string, isCovered = false): Promise<void> {
  const additionalData = { taskid, codTypeTask: 'OP' };
  await page.evaluate(
    (data) => window.device.deliver({ title: 'Aviso', message: '', additionalData: data }),
    additionalData,
  );
  const notice = page.locator('app-sticky-box').getByText('Aviso');
  // As if tapped just before a loader covered it.
  await (isCovered ? notice.dispatchEvent('click') : notice.click());
}

/** Right after a tap, another one in the same place would be half of a double tap, which no new dialog takes. */
export async function pause(page: Page): Promise<void> {
  await page.waitForTimeout(400);
}

/** Settles once the next call of an operation has been answered and the screen could show it, or the app gave it up. */
export async function answerOf(page: Page, operation: string): Promise<void> {
  const call = await page.waitForRequest((request) => request.url().endsWith(operation));
  await call.response();
  await page.waitForTimeout(300);
}

/** Keeps the calls of an operation waiting: for a status, for 0, as if the network died, or else for their own answer. */
export async function hold(page: Page, operation: string) {
  const { promise: chosen, resolve: answer } = Promise.withResolvers<number | void>();
  let isHeld = false;
  await page.route(`**/${operation}`, async (route) => {
    isHeld = true;
    const status = await chosen;
    if (status) await route.fulfill({ status, json: {} });
    else if (status === 0) await route.abort();
    else await route.continue();
  });
  return { answer, arrived: () => expect.poll(() => isHeld).toBe(true) };
}

/** Keeps the next answer of an operation back, which then tells how things were before. */
export async function holdAnswer(page: Page, operation: string): Promise<() => void> {
  const { promise: sent, resolve: send } = Promise.withResolvers<void>();
  const answerLate = async (route: Route) => {
    const response = await route.fetch();
    await sent;
    await route.fulfill({ response });
  };
  await page.route(`**/${operation}`, answerLate, { times: 1 });
  return send;
}

/** Lets the files of the app's code that hold a text fail to load. */
export async function loseCode(page: Page, text: string): Promise<void> {
  await page.route('**/chunk-*.js', async (route) => {
    const response = await route.fetch();
    if ((await response.text()).includes(text)) await route.abort();
    else await route.fulfill({ response });
  });
}

/** Opens a screen by its address without a reload, which would end the session. */
export async function goTo(page: Page, path: string): Promise<void> {
  await page.evaluate((address) => {
    history.pushState(null, '', address);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);
  await expect(page).toHaveURL(path);
  // A tap misses what is still sliding in over the last screen.
  const shown = '.ion-page:not(.ion-page-hidden)';
  await expect(page.locator(`ion-router-outlet > ${shown} ~ ${shown}`)).toHaveCount(0);
}
