import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answerOf, chooseAgent, goTo, signIn } from './steps';
import { swipe } from './swipe';

const PAGE = 'task/getAgendaTasksPaginable';
const MARKS = 'task/getCalendarMarks';
const REPORT = 'reporting/reportTask';

const rows = (page: Page) => page.locator('app-schedule app-sliding');
const task = (page: Page, client: string) => rows(page).filter({ hasText: client }).first();
const openTab = (page: Page, name: string) => page.getByRole('button', { name }).click();
const day = (page: Page) => page.locator('.day-heading h2');

async function startAgent(page: Page): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await goTo(page, '/main/home/tasks');
}

async function openAgenda(page: Page): Promise<void> {
  await startAgent(page);
  await page.evaluate(() => (localStorage['device:values:scheduleInfoRead'] = 'true'));
  await openTab(page, 'Mi Agenda');
  await expect(rows(page).first()).toBeVisible();
}

async function drag(part: Locator, x: number, y: number): Promise<void> {
  const box = (await part.boundingBox())!;
  const [left, top] = [box.x + box.width / 2, box.y + box.height / 2];
  const { mouse } = part.page();
  await mouse.move(left, top);
  await mouse.down();
  await mouse.move(left + x, top + y, { steps: 4 });
  await mouse.up();
}

/** An answer with one task, of the given client. */
const oneTask = (customerName: string) => ({
  listaTasksFecha: [
    { fecha: '2030-01-02', listaTareas: [{ subtaskId: customerName, codigoTipoTarea: 'OP', customerName }] },
  ],
  lastPage: true,
});

test('the first look shows the help, and each later one the agenda', async ({ page }) => {
  await startAgent(page);
  await openTab(page, 'Mi Agenda');
  await expect(page.getByText('Tarea sin visualizar')).toBeVisible();
  for (const title of ['Leyenda de colores', 'Interfaces']) {
    // A slide that still moves takes no second swipe, and swings back after a slow one.
    await expect(async () => {
      await drag(page.locator('app-help-carousel'), -150, 0);
      await page.waitForTimeout(500);
      await expect(page.getByText(title)).toBeInViewport({ timeout: 100 });
    }).toPass();
  }
  await page.getByRole('button', { name: 'Continuar' }).click();
  await expect(rows(page).first()).toBeVisible();

  await startAgent(page);
  await openTab(page, 'Mi Agenda');
  await expect(rows(page).first()).toBeVisible();
});

test('scrolled to its end, the agenda has shown every task once and each day under one heading', async ({
  page,
}) => {
  const sent = new Set<string>();
  page.on('response', async (response) => {
    if (!response.url().endsWith(PAGE)) return;
    const answer = (await response.json()) as { listaTasksFecha: { listaTareas: { subtaskId: string }[] }[] };
    for (const { listaTareas } of answer.listaTasksFecha) {
      for (const { subtaskId } of listaTareas) sent.add(subtaskId);
    }
  });
  await openAgenda(page);
  const shown = new Set<string>();
  await expect(async () => {
    const keys = await page
      .locator('app-schedule [data-key]')
      .evaluateAll((parts) => parts.map((part) => (part as HTMLElement).dataset['key']!));
    keys.forEach((key) => shown.add(key));
    expect(new Set(keys).size).toBe(keys.length);
    await page.locator('app-schedule [data-key]').last().scrollIntoViewIfNeeded();
    await expect(page.locator('app-schedule ion-spinner')).toHaveCount(0, { timeout: 100 });
    expect([...shown].filter((key) => !key.includes('-')).sort()).toEqual([...sent].sort());
  }).toPass();
  expect(sent.size).toBeGreaterThan(20);
});

test('a report shows in the agenda and on the day; a refused one leaves the task open', async ({
  page,
  backend,
}) => {
  await openAgenda(page);
  await backend.answer(REPORT, { body: { status: 'ERROR', validationMessages: ['Fuera de plazo'] } });
  const reported = task(page, 'Omar El Amrani');
  await swipe(reported, 'FS');
  await expect(page.getByText('Fuera de plazo')).toBeVisible();
  await swipe(reported, 'FS');
  await expect(page.getByText('Tarea reportada correctamente')).toBeVisible();
  await expect(reported.getByAltText('Finalizada')).toBeVisible();
  await openTab(page, 'Mis Tareas');
  await expect(page.getByText('4 / 12')).toBeVisible();
});

test('the calendar shows the day that was chosen last, and is as it was after a look at another tab', async ({
  page,
  backend,
}) => {
  await openAgenda(page);
  await page.getByRole('button', { name: 'Ver calendario' }).click();
  await expect(day(page)).toContainText('Hoy');
  await expect(page.locator('.cell')).not.toHaveCount(7);
  expect(await backend.posted(MARKS)).toHaveLength(1);

  const month = page.locator('app-schedule h1');
  const current = (await month.textContent())!;
  await drag(page.locator('app-calendar'), -150, 0);
  await expect(month).not.toHaveText(current);
  await drag(page.locator('app-calendar'), 150, 0);
  await expect(month).toHaveText(current);

  await backend.answer(PAGE, { body: oneTask('Primera'), delay: 2000 });
  const answered = answerOf(page, PAGE);
  await backend.answer(PAGE, { body: oneTask('Segunda') });
  const asked = (await backend.posted(PAGE)).length;
  for (const count of [1, 2]) {
    // At once, whatever lies over it.
    await page.getByRole('button', { name: 'Día siguiente' }).tap({ force: true });
    await expect.poll(async () => (await backend.posted(PAGE)).length).toBe(asked + count);
  }
  await expect(rows(page)).toContainText(['Segunda']);
  await answered;
  await expect(rows(page)).toHaveText([/Segunda/]);
  const chosen = await day(page).textContent();

  await drag(page.locator('.handle'), 0, -60);
  await expect(page.locator('.cell')).toHaveCount(7);
  await openTab(page, 'Mis Tareas');
  await expect(page.getByText('Tareas completadas')).toBeVisible();
  await openTab(page, 'Mi Agenda');
  await expect(day(page)).toHaveText(chosen!);
  await expect(page.locator('.cell')).toHaveCount(7);
  await expect(page.locator('.cell.selected')).toHaveCount(1);
});

test('on a small phone, the calendar is in sight when it opens, and the arrow stays under the finger', async ({
  page,
  backend,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openAgenda(page);
  const area = page.locator('app-schedule ion-content .inner-scroll');
  const scroll = () => area.evaluate((part) => part.scrollBy(0, 200));
  await scroll();
  await page.getByRole('button', { name: 'Ver calendario' }).tap();
  await expect(task(page, 'Carmen Navarro')).toBeVisible();
  await expect(page.locator('app-calendar')).toBeInViewport({ ratio: 0.9 });

  await scroll();
  const next = page.getByRole('button', { name: 'Día siguiente' });
  const place = await next.boundingBox();
  for (const body of [oneTask('Primera'), { listaTasksFecha: [], lastPage: true }]) {
    await backend.answer(PAGE, { body, delay: 500 });
    const answered = answerOf(page, PAGE);
    await next.tap();
    await expect(rows(page)).toHaveCount(0);
    expect(await next.boundingBox()).toEqual(place);
    await answered;
    expect(await next.boundingBox()).toEqual(place);
  }
});

test('a day that could not be loaded says so, without the tasks of another, and loads when asked again', async ({
  page,
  backend,
}) => {
  await openAgenda(page);
  await backend.answer(PAGE, { status: 500 });
  // Without its marks, the calendar still shows the tasks.
  await backend.answer(MARKS, { body: { listaMarksFecha: null } });
  await page.getByRole('button', { name: 'Ver calendario' }).click();
  await page.locator('ion-alert').getByRole('button').click();
  await expect(page.getByText('No se han podido cargar las tareas.')).toBeVisible();
  await expect(rows(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'Reintentar' }).click();
  await expect(task(page, 'Carmen Navarro')).toBeVisible();
});
