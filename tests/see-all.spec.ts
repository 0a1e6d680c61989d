import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { chooseAgent, goTo, screen, signIn } from './steps';
import { swipe, swipeFromEdge } from './swipe';

const PAGE = 'task/getTasksPaginable';
const REPORT = 'reporting/reportTask';

const list = (page: Page) => page.locator('app-see-all');
const rows = (page: Page) => list(page).locator('app-sliding');
const tags = (page: Page) => screen(page).locator('app-filter-tags .text');
const panel = (page: Page, title: string) => screen(page).locator('summary', { hasText: title });
const box = (page: Page, name: string) => screen(page).getByRole('combobox', { name });
const button = (page: Page, name: string) => screen(page).getByRole('button', { name, exact: true });

async function openTasks(page: Page): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await goTo(page, '/main/home/tasks');
}

async function openList(page: Page): Promise<void> {
  await openTasks(page);
  await page.getByText('Ver todas').click();
  await expect(rows(page).first()).toBeVisible();
}

async function openFilters(page: Page): Promise<void> {
  await screen(page).getByRole('button', { name: 'Filtros' }).click();
  await expect(page.getByText('Aplicar filtros')).toBeVisible();
}

async function choose(page: Page, filter: string, option: string): Promise<void> {
  await box(page, filter).click();
  await page.getByRole('option', { name: option }).click();
}

/** The filters of the latest request for tasks, but for the kind. */
async function sentFilters(backend: { posted(name: string): Promise<{ body: unknown }[]> }) {
  const { filtros } = (await backend.posted(PAGE)).at(-1)!.body as { filtros: { value: string[] }[] };
  return filtros.slice(0, -1).map(({ value }) => value);
}

test('scrolled to its end, the list has shown every open task once, although some were reported on the way', async ({
  page,
}) => {
  const firstCall = page.waitForRequest(new RegExp(PAGE));
  await openList(page);
  const keys = () =>
    list(page)
      .locator('[data-key]')
      .evaluateAll((parts) => parts.map((part) => (part as HTMLElement).dataset['key']!));
  const reportable = rows(page).filter({ hasText: /Oportunidad|Alarma/ });
  const reported: string[] = [];
  for (const index of [0, 1, 2]) {
    reported.push((await reportable.nth(index).getAttribute('data-key'))!);
    await swipe(reportable.nth(index), 'OK');
  }
  for (const key of reported) await expect(list(page).locator(`[data-key="${key}"]`)).toHaveCount(0);

  const call = await firstCall;
  const answer = await page.request.post(call.url(), {
    headers: { ...(await call.allHeaders()), 'content-length': '' },
    data: { ...(call.postDataJSON() as object), limit: 9999 },
  });
  const { listaTasksFecha } = (await answer.json()) as {
    listaTasksFecha: { fecha: string; listaTareas: { subtaskId: string }[] }[];
  };
  const open = listaTasksFecha.flatMap(({ fecha, listaTareas }) => [
    fecha,
    ...listaTareas.map(({ subtaskId }) => subtaskId),
  ]);
  expect(open.length).toBeGreaterThan(30);

  const shown = new Set<string>();
  await expect(async () => {
    const drawn = await keys();
    expect(new Set(drawn).size).toBe(drawn.length);
    drawn.forEach((key) => shown.add(key));
    await list(page).locator('[data-key]').last().scrollIntoViewIfNeeded();
    expect(open.filter((key) => !shown.has(key))).toEqual([]);
  }).toPass();
});

test('a swipe from the edge lets the list load on', async ({ page, backend }) => {
  await openList(page);
  await backend.answer(PAGE, { delay: 1000 });
  const loadMore = async (pages: number) => {
    await rows(page).last().scrollIntoViewIfNeeded();
    expect((await backend.posted(PAGE)).length).toBeGreaterThanOrEqual(pages);
  };
  await expect(() => loadMore(2)).toPass();
  await swipeFromEdge(page);
  await expect(() => loadMore(3)).toPass();
});

test('a task reported here is done on the day too; a refused report leaves it open', async ({
  page,
  backend,
}) => {
  await openList(page);
  await button(page, 'Tareas Libres').click();
  const task = rows(page).filter({ hasText: 'Omar El Amrani' }).first();
  await backend.answer(REPORT, { body: { status: 'ERROR', validationMessages: ['Fuera de plazo'] } });
  await swipe(task, 'FS');
  await expect(page.getByText('Fuera de plazo')).toBeVisible();
  const key = await task.getAttribute('data-key');
  await swipe(task, 'FS');
  await expect(page.getByText('Tarea reportada correctamente')).toBeVisible();
  await expect(page.locator(`app-see-all [data-key="${key}"]`)).toHaveCount(0);
  await page.getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByText('4 / 12')).toBeVisible();
});

test('the tags say what was chosen, each that is closed loads anew, and the form opens as it was left', async ({
  page,
  backend,
}) => {
  await openList(page);
  await expect(tags(page)).toHaveCount(0);
  await openFilters(page);
  await panel(page, 'Estado tarea').click();
  await page.getByRole('checkbox', { name: 'Replanificada' }).uncheck();
  await panel(page, 'F. actuación').click();
  await choose(page, 'F. actuación', 'Rango de fechas');
  const [first, last] = [
    await box(page, 'Fecha desde').inputValue(),
    await box(page, 'Fecha hasta').inputValue(),
  ];
  await box(page, 'Fecha desde').fill(last);
  await box(page, 'Fecha hasta').fill(first);
  await expect(page.getByText('La fecha final debe ser posterior a la inicial')).toBeVisible();
  await expect(button(page, 'Aplicar filtros')).toBeDisabled();
  await box(page, 'Fecha desde').fill(first);
  await box(page, 'Fecha hasta').fill(last);
  await panel(page, 'Cliente').click();
  await box(page, 'Cliente').fill('Navarro');
  await page.getByRole('option', { name: 'Carmen Navarro' }).click();
  await button(page, 'Aplicar filtros').click();

  const range = `${first}-${last}`;
  const chosen = ['En Curso', 'Nueva', 'No leídas', range, /^Carmen Navarro/];
  await expect(tags(page)).toHaveText(chosen);
  await expect(page.getByText('(5)')).toBeVisible();
  await expect(rows(page).filter({ hasNotText: 'Carmen Navarro' })).toHaveCount(0);

  await openFilters(page);
  await expect(panel(page, 'Estado tarea')).toContainText('(3)');
  await expect(panel(page, 'F. actuación')).toContainText(`(${range})`);
  await expect(panel(page, 'Cliente')).toContainText('(Carmen Navarro');
  await button(page, 'Cerrar').click();

  // Only its button takes a tag away.
  await tags(page).last().click();
  const sent = [[], [1], [2], [3], [3, 2]];
  for (const left of [4, 3, 2, 1, 0]) {
    await button(page, `Quitar ${await tags(page).last().textContent()}`).click();
    await expect(tags(page)).toHaveCount(left);
    await expect(rows(page).first()).toBeVisible();
    expect((await sentFilters(backend)).map(({ length }) => length)).toEqual(sent.pop());
  }
});

test('each kind has filters of its own, and the released operations end with a tap on all kinds', async ({
  page,
  backend,
}) => {
  await openTasks(page);
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByText('Mis Operaciones liberadas').click();
  await expect(rows(page).first()).toBeVisible();
  await expect(rows(page).filter({ hasNotText: 'Operación liberada' })).toHaveCount(0);
  await expect(button(page, 'Avisos')).toHaveAttribute('aria-pressed', 'true');

  await openFilters(page);
  await expect(panel(page, 'Tipo')).toContainText('(Operación liberada)');
  await button(page, 'Oportunidades').click();
  await expect(panel(page, 'Tipo')).not.toContainText('(');
  await button(page, 'Cerrar').click();
  await expect(tags(page)).toHaveText(['Operación liberada']);

  await button(page, 'Todas').click();
  await expect(tags(page)).toHaveText(['En Curso', 'Nueva', 'Replanificada', 'No leídas']);
  await expect(rows(page).filter({ hasText: 'Oportunidad' }).first()).toBeVisible();
  expect(await sentFilters(backend)).toEqual([['E', 'P', 'R', 'X']]);

  // Their list is open already.
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByText('Mis Operaciones liberadas').click();
  await expect(tags(page)).toHaveText(['Operación liberada']);

  // A kind without filters can be chosen too.
  await openFilters(page);
  await backend.answer('task/getTaskFilters', { body: { filters: [] } });
  await button(page, 'Alarmas').click();
  await expect(panel(page, 'Tipo')).toHaveCount(0);
  await button(page, 'Aplicar filtros').click();
  await expect(rows(page).filter({ hasText: 'Alarma' }).first()).toBeVisible();
});

test('a list that could not be loaded says so, shows no tasks of another filter, and loads when asked again', async ({
  page,
  backend,
}) => {
  await openList(page);
  await backend.answer(PAGE, { status: 500 });
  await button(page, 'Alarmas').click();
  await page.locator('ion-alert').getByRole('button').click();
  await expect(page.getByText('No se han podido cargar las tareas.')).toBeVisible();
  await expect(rows(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await expect(rows(page).first()).toContainText('Alarma');
});

test('another agent sees nothing of the last one’s tasks, also when the first call fails', async ({
  page,
  backend,
}) => {
  await openList(page);
  await page.getByRole('button', { name: 'Menú' }).click();
  await page.getByRole('button', { name: 'Cambiar de agente' }).click();
  await box(page, 'Introducir código').fill('05678');
  await button(page, 'Aceptar').click();
  await backend.answer(PAGE, { status: 500 });
  await page.getByText('Ver todas').click();
  await page.locator('ion-alert').getByRole('button').click();
  await expect(page.getByText('No se han podido cargar las tareas.')).toBeVisible();
  await expect(rows(page)).toHaveCount(0);
});

test('the agenda’s filters start with the coming year, and apply to the agenda only', async ({ page }) => {
  await openTasks(page);
  await page.evaluate(() => (localStorage['device:values:scheduleInfoRead'] = 'true'));
  await page.getByRole('button', { name: 'Mi Agenda' }).click();
  await openFilters(page);
  await panel(page, 'F. actuación').click();
  await expect(box(page, 'F. actuación')).toHaveValue('A futuro');
  await choose(page, 'F. actuación', 'Dos días');
  await button(page, 'Aplicar filtros').click();
  await expect(tags(page)).toHaveText(['Oportunidad', 'Alarma', 'Tarea libre', /^\S{10}-\S{10}$/]);
});
