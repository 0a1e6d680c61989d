import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { chooseAgent, goTo, hold, openNotice, screen, sendCredentials, signIn } from './steps';
import { swipe, swipeFromEdge } from './swipe';

const dialog = (page: Page) => page.locator('ion-alert');
const modal = (page: Page) => page.locator('ion-modal.show-modal');
const smartMenu = (page: Page) => page.locator('tw-smart-menu');

const pressBack = (page: Page) => page.evaluate(() => window.device.pressBack());
const hasLeft = (page: Page) => page.evaluate(() => window.device.opened.at(-1)?.with === 'home screen');

/** Opens the day's tasks of an agent who reports every task in full. */
async function openTasks(page: Page): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '05678');
  await goTo(page, '/main/home/tasks');
}

async function openSettings(page: Page): Promise<void> {
  await page.locator('#burger_menu:visible').click();
  await page.getByText('Mi Configuración').click();
  await expect(page).toHaveURL('/main/settings');
}

/** Reports the first task in full, as a success. */
async function report(page: Page): Promise<void> {
  await swipe(page.locator('app-sliding').first(), 'OK');
  await modal(page).getByRole('radio', { name: 'LL' }).check();
  await modal(page).getByRole('combobox', { name: 'Motivo' }).click();
  await modal(page).getByRole('option').first().click();
  await modal(page).getByRole('button', { name: 'Reportar' }).last().click();
}

test.beforeEach(({ backend }) =>
  backend.answer('checkNotificationsStatusHandler', { body: { notificationStatus: '1' }, times: 9 }),
);

test('the back key closes what is open, then leads back, and leaves the app where nothing lies behind', async ({
  page,
}) => {
  await page.goto('/');
  await expect(async () => {
    await pressBack(page);
    expect(await hasLeft(page)).toBe(true);
  }).toPass();

  await signIn(page, 'AGT0002');
  await goTo(page, '/main/home/portfolio');
  await page.locator('#burger_menu:visible').click();
  await expect(page.locator('ion-menu')).toHaveClass(/show-menu/);
  // A menu that is still opening stays.
  await expect(async () => {
    await pressBack(page);
    await expect(page.locator('ion-menu')).not.toHaveClass(/show-menu/, { timeout: 1000 });
  }).toPass();

  await openSettings(page);
  await screen(page).getByText('Gestionar notificaciones').click();
  await expect(page).toHaveURL('/manage-notifications-page');
  await pressBack(page);
  await expect(page).toHaveURL('/main/settings');
  await expect(page.locator('app-manage-notifications-page')).toHaveCount(0);
  await pressBack(page);
  await expect(page).toHaveURL('/main/home/tasks');
  await expect(page.locator('app-settings')).toHaveCount(0);

  await smartMenu(page).getByRole('button').click();
  await pressBack(page);
  await expect(smartMenu(page).getByRole('listitem')).toHaveCount(0);
  expect(await hasLeft(page)).toBe(false);
  await pressBack(page);
  await expect.poll(() => hasLeft(page)).toBe(true);
});

test('the back key cancels a form as its button does, and does nothing under a question or the loader', async ({
  page,
  backend,
}) => {
  await openTasks(page);
  await swipe(page.locator('app-sliding').first(), 'OK');
  await expect(modal(page)).toBeVisible();
  for (const answer of ['Cancelar', 'Aceptar']) {
    await pressBack(page);
    await pressBack(page);
    await expect(dialog(page)).toContainText('¿Seguro que deseas cancelar esta operación?');
    await pressBack(page);
    await expect(dialog(page)).toHaveCount(1);
    await expect(modal(page)).toBeVisible();
    await dialog(page).getByRole('button', { name: answer }).click();
    await expect(dialog(page)).toHaveCount(0);
  }
  await expect(modal(page)).toHaveCount(0);

  await goTo(page, '/main/quotes');
  await backend.answer('buildUrlWithToken', { delay: 1500 });
  await screen(page).locator('.tiles button').first().click();
  await pressBack(page);
  await expect(page.locator('tw-modal .modal')).toBeVisible();
  await expect(page.locator('tw-modal .modal')).toHaveCount(0);
  await expect(page).toHaveURL('/main/quotes');
});

test('arrow, back key and swipe lead to the screen below, whichever came before', async ({
  page,
  backend,
}) => {
  const address = (taskid: string) => `/main/task-detail/${taskid}/OP/true`;
  const arrow = () => screen(page).getByRole('button', { name: 'Volver' }).click();
  const swipeBack = async () => {
    const from = page.url();
    // A busy phone may take a finger for one that came too late.
    await expect(async () => {
      await swipeFromEdge(page);
      await expect(page).not.toHaveURL(from, { timeout: 2000 });
    }).toPass();
  };
  await signIn(page, 'AGT0002');
  await goTo(page, '/main/home/tasks');
  await expect.poll(() => backend.posted('registerDeviceHandler')).toHaveLength(2);
  // Each notification puts its task over the last one's.
  for (const taskid of ['500001', '500002', '500003', '500004']) {
    await openNotice(page, taskid);
    await expect(page).toHaveURL(address(taskid));
  }
  for (const [goBack, below] of [
    [() => pressBack(page), address('500003')],
    [arrow, address('500002')],
    [swipeBack, address('500001')],
    [arrow, '/main/home/tasks'],
  ] as const) {
    // A screen that is still sliding in takes no swipe.
    await expect(page.locator('#main-container > .ion-page:not(.ion-page-hidden)')).toHaveCount(1);
    await goBack();
    await expect(page).toHaveURL(below);
  }
});

test('a task that is tapped right after a swipe back opens', async ({ page }) => {
  await openTasks(page);
  const tasks = page.locator('app-sliding');
  await tasks.first().click();
  await expect(page.getByRole('heading', { name: 'Venta cruzada hogar' })).toBeVisible();
  await expect(page.locator('app-home')).toBeHidden();

  // As soon as the list shows, and before the app has left the task.
  await tasks.nth(1).evaluate((task) =>
    document.addEventListener('ionNavDidChange', () => task.querySelector<HTMLElement>('.front')!.click(), {
      capture: true,
      once: true,
    }),
  );
  await swipeFromEdge(page);
  await expect(page.getByRole('heading', { name: 'Recibo devuelto' })).toBeVisible();
  await pressBack(page);
  await expect(page).toHaveURL('/main/home/tasks');
});

test('the side menu closes also when a screen is chosen while it still opens', async ({ page }) => {
  await signIn(page, 'AGT0002');
  await goTo(page, '/main/home/portfolio');
  await page.locator('ion-menu').evaluate((menu) =>
    menu.addEventListener('ionWillOpen', () => {
      const options = [...menu.querySelectorAll<HTMLElement>('button')];
      options.find(({ textContent }) => textContent.includes('Mi Configuración'))!.click();
    }),
  );
  await page.locator('#burger_menu:visible').click();
  await expect(page).toHaveURL('/main/settings');
  await expect(page.locator('ion-menu')).not.toHaveClass(/show-menu/);
});

test('a notification tapped over the side menu shows its task, not the menu', async ({ page }) => {
  await signIn(page, 'AGT0002');
  await goTo(page, '/main/home/tasks');
  await page.locator('#burger_menu:visible').click();
  await expect(page.locator('ion-menu')).toHaveClass(/show-menu/);
  await openNotice(page, '500001');
  await expect(page).toHaveURL('/main/task-detail/500001/OP/true');
  await expect(page.locator('ion-menu')).not.toHaveClass(/show-menu/);
});

test('calls that fail together say so once, and the result of a report waits for that to be read', async ({
  page,
}) => {
  const failing = [await hold(page, 'getMediatorData'), await hold(page, 'checkUserFuncionality')];
  const reported = await hold(page, 'reporting/reportTask');
  await openTasks(page);
  for (const call of failing) await call.arrived();
  await report(page);
  await reported.arrived();
  for (const call of failing) call.answer(500);
  await expect(dialog(page)).toContainText('Ha habido un problema en el servidor');
  reported.answer(200);
  await page.waitForTimeout(500);
  await expect(dialog(page)).toHaveCount(1);
  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await modal(page).getByRole('button', { name: 'Volver a mis tareas' }).click();
  await expect(modal(page)).toHaveCount(0);
});

test('a report that the network loses is told, whatever else it lost before', async ({ page }) => {
  const other = await hold(page, 'getMediatorData');
  const reported = await hold(page, 'reporting/reportTask');
  await openTasks(page);
  await report(page);
  await reported.arrived();
  for (const call of [other, reported]) {
    call.answer(0);
    await expect(dialog(page)).toContainText('Tenemos problemas de conexión');
    await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
    await expect(dialog(page)).toHaveCount(0);
  }
});

test('the end of a session takes along whatever lies over the screen', async ({ page }) => {
  const late = await hold(page, 'getMediatorData');
  await openTasks(page);
  await late.arrived();
  await swipe(page.locator('app-sliding').first(), 'OK');
  await modal(page).getByRole('button', { name: 'Cancelar' }).click();
  await expect(dialog(page)).toBeVisible();
  late.answer(403);
  await expect(page).toHaveURL(/\/login$/);
  await expect(page.locator('ion-alert, ion-modal')).toHaveCount(0);
  await sendCredentials(page, 'AGT0002');
  await expect(page).toHaveURL(/\/landing$/);
});
