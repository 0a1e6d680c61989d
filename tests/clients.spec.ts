import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answerOf, chooseAgent, goTo, screen, signIn } from './steps';

const search = (page: Page) => page.locator('app-client-search');
const profile = (page: Page) => page.locator('app-client-profile');
const dialog = (page: Page) => page.locator('ion-alert');

async function openSearch(page: Page): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await goTo(page, '/main/home/tasks');
  await page.getByRole('button', { name: 'Cliente', exact: true }).click();
}

async function find(page: Page, words: string, kind = 'Tomador'): Promise<void> {
  await search(page).getByRole('button', { name: kind, exact: true }).click();
  await search(page).getByPlaceholder('Introduzca términos de búsqueda').fill(words);
  await search(page).getByRole('button', { name: 'Buscar' }).click();
}

const row = (page: Page, name: string) => search(page).getByRole('button', { name });

async function openProfile(page: Page, name: string, kind?: string): Promise<void> {
  await openSearch(page);
  await find(page, name, kind);
  await row(page, name).click();
  await expect(profile(page).getByRole('heading', { name, level: 1 })).toBeVisible();
}

const back = (page: Page) => screen(page).getByRole('button', { name: 'Volver' }).click();

test('a search leads to a client and back, but not to one whom the agent may not see', async ({
  page,
  backend,
}) => {
  await openSearch(page);
  await find(page, 'rez');
  const restricted = search(page).getByText('CLIENTE CON VISUALIZACIÓN RESTRINGIDA');
  await restricted.click();
  await expect(page).toHaveURL(/clientSearch$/);
  expect((await backend.posted('portalapc/search')).map(({ body }) => body)).toMatchObject([
    {
      parametroBusqueda: 'rez',
      tipoBusqueda: 1,
      scopeList: [{ mediatorCode: '01234' }, { mediatorCode: '05678' }],
    },
  ]);

  await row(page, 'María de los Ángeles').click();
  await expect(page).toHaveURL('/main/client-profile/0010000007/null');
  await expect(profile(page).getByRole('heading', { level: 1 })).toBeVisible();
  await back(page);
  await expect(restricted).toBeVisible();

  await backend.answer('portalapc/search', { status: 500 });
  await find(page, 'nadie');
  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await expect(search(page).getByText('Tenemos problemas técnicos')).toBeVisible();
  await expect(search(page).getByPlaceholder('Introduzca')).toHaveValue('nadie');
});

test('a late answer shows no clients of another kind', async ({ page, backend }) => {
  await openSearch(page);
  await backend.answer('portalapc/search', { delay: 1000 });
  const answered = answerOf(page, 'portalapc/search');
  await find(page, 'Carmen');
  // Under the loader, which another call that fails may take away.
  await search(page).getByRole('button', { name: 'Potencial' }).dispatchEvent('click');
  await answered;
  await expect(row(page, 'Carmen Navarro')).toHaveCount(0);
});

test('a profile shows all that could be loaded, and tells once that the rest could not', async ({
  page,
  backend,
}) => {
  for (const failing of ['getCustomerNotes', 'getClaims', 'getNBP']) {
    await backend.answer(failing, { status: 500, delay: 300 });
  }
  await backend.answer('getClientProjects', { delay: 5000 });
  await openProfile(page, 'Carmen Navarro');
  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await expect(dialog(page)).toHaveCount(0);
  await expect(profile(page).getByRole('button', { name: 'Pólizas' })).toHaveText(/3$/);
  await expect(profile(page).getByRole('button', { name: 'Siniestros' })).toHaveText(/0$/);
  await expect(profile(page).getByText('Venta cruzada hogar')).toBeVisible();
  // The history doesn't wait for the slow projects above it.
  await expect(profile(page).getByText('Llamada al servicio de atención')).toBeVisible({ timeout: 4000 });
  await expect(profile(page).getByText('Vida Riesgo')).toBeVisible();
});

test('nothing that can be seen moves while the answers come', async ({ page, backend }) => {
  await openSearch(page);
  await find(page, 'Carmen Navarro');
  const calls = ['getClaims', 'getNBP', 'getOPALAVClient', 'getFinancialPosition', 'getTimelineClient'];
  for (const [turn, call] of calls.entries()) await backend.answer(call, { delay: 200 * turn });
  await row(page, 'Carmen Navarro').click();
  const name = profile(page).getByRole('heading', { level: 1 });
  await expect(name).toBeVisible();
  const moved = await page.evaluate(async () => {
    const shown = new Map<Element, number>();
    const moved = new Set<string>();
    const end = performance.now() + 2500;
    while (performance.now() < end) {
      for (const text of document.querySelectorAll('app-client-profile :is(h1, h2, b, .slide)')) {
        if (!text.checkVisibility({ visibilityProperty: true })) continue;
        const { top } = text.getBoundingClientRect();
        if (Math.abs((shown.get(text) ?? top) - top) > 1) moved.add(text.textContent);
        shown.set(text, top);
      }
      await new Promise(requestAnimationFrame);
    }
    return { moved: [...moved], shown: shown.size };
  });
  expect(moved).toMatchObject({ moved: [] });
  expect(moved.shown).toBeGreaterThan(10);
});

test('a profile leads to a new search, behind which no old one lies', async ({ page }) => {
  await openProfile(page, 'Gemma Arnau', 'Potencial');
  await profile(page).locator('tw-smart-menu').getByRole('button').click();
  await profile(page).getByText('Buscar cliente').click();
  await expect(search(page).getByPlaceholder('Introduzca')).toHaveValue('');
  await expect(row(page, 'Gemma Arnau')).toHaveCount(0);

  await find(page, 'Carmen');
  await row(page, 'Carmen Navarro').click();
  await expect(profile(page).getByRole('heading', { name: 'Carmen Navarro' })).toBeVisible();
  await back(page);
  await expect(row(page, 'Carmen Navarro')).toBeVisible();
  await back(page);
  await expect(page).toHaveURL('/main/home/tasks');
});

test('from a task of a client to that client and the client’s data, each step leads back', async ({
  page,
}) => {
  await openProfile(page, 'Carmen Navarro');
  await screen(page).locator('app-slides button', { hasText: 'Venta cruzada' }).click();
  await expect(page).toHaveURL(/task-detail/);
  await screen(page).getByRole('button', { name: 'Carmen Navarro' }).click();
  await expect(page).toHaveURL(/client-profile/);
  await screen(page).getByRole('button', { name: 'Ver info' }).click();
  // Until then, "Volver" would be that of the screen which is being covered.
  await expect(screen(page).getByText('Datos de cliente')).toBeVisible();
  for (const address of [/client-data/, /client-profile/, /task-detail/, /client-profile/, /clientSearch/]) {
    await expect(page).toHaveURL(address);
    await back(page);
  }
});

test('a task of a client opens with its dates, and is gone from the profile once it is reported', async ({
  page,
}) => {
  await openProfile(page, 'Omar El Amrani');
  const tasks = profile(page).locator('app-slides button');
  const freeTask = tasks.filter({ hasText: 'Tarea libre' }).first();
  await freeTask.click();
  const count = await tasks.count();
  await expect(page).toHaveURL(/\/null\/0010000008\/(\d\d-\d\d-20\d\d_00:00\/){2}false$/);
  await screen(page).getByRole('button', { name: 'Finalizar' }).click();
  await expect(screen(page).getByText('Se ha reportado satisfactoriamente.')).toBeVisible();
  await back(page);
  await expect(tasks).toHaveCount(count - 1);
});

test('what is missing about a client, a document or a task costs no more than its own line', async ({
  page,
}) => {
  await openProfile(page, 'Teresa Aguilar');
  const texts: string[] = [];
  const read = async (awaited: string) => {
    await expect(screen(page).getByText(awaited).first()).toBeVisible();
    texts.push(await screen(page).innerText());
  };
  await read('Renovación de la póliza de hogar');
  for (const [button, awaited] of [
    ['Pólizas', 'Vivienda habitual'],
    ['Prima', 'Cobrado'],
    ['Siniestros', 'Vivienda habitual'],
    ['Ver info', 'Eduard'],
  ]) {
    await screen(page).getByRole('button', { name: button }).click();
    await read(awaited);
    if (button !== 'Ver info') await back(page);
  }
  for (const panel of await screen(page).locator('app-panel [panelHeading]').all()) await panel.click();
  await read('Número de tarjeta');
  await screen(page).getByRole('button', { name: 'Condiciones particulares vigentes' }).click();
  await read('Tipo de documento');

  await goTo(page, '/main/home/tasks');
  await page.locator('app-sliding').last().click();
  await read('Historial');
  expect(texts.join('\n')).not.toMatch(/null|undefined|NaN|[A-Z]_[A-Z]+\./);
});

test('nothing shows of a client who has unsubscribed, and a failed call leaves a way back', async ({
  page,
  backend,
}) => {
  await openSearch(page);
  await find(page, 'Marc Figueras', 'Potencial');
  await row(page, 'Marc Figueras').click();
  await expect(dialog(page)).toContainText('Cliente dado de baja no consultable');
  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await expect(profile(page).getByRole('heading', { level: 1 })).toHaveCount(0);
  await expect(profile(page).getByRole('button', { name: 'Ver info' })).toHaveCount(0);
  await back(page);

  await backend.answer('getPersonalDataClient', { drop: true });
  await row(page, 'Marc Figueras').click();
  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await back(page);
  await expect(row(page, 'Marc Figueras')).toBeVisible();
});
