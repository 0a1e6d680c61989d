import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { chooseAgent, goTo, screen, signIn } from './steps';
import { flick, slide, swipe } from './swipe';

const REPORT = 'reporting/reportTask';
const PRIORITY_TASKS = 'getPriorityTasksByMediatorService';

const task = (page: Page, client: string) => page.locator('app-sliding', { hasText: client });
const modal = (page: Page) => page.locator('ion-modal.show-modal');

async function openTasks(page: Page, agent: string): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, agent);
  await goTo(page, '/main/home/tasks');
}

async function choose(page: Page, field: string, option: string | RegExp): Promise<void> {
  await modal(page).getByRole('combobox', { name: field }).click();
  await modal(page).getByRole('option', { name: option }).first().click();
}

test('two swipes within four seconds send two reports, each for its own task', async ({ page, backend }) => {
  await openTasks(page, '01234');
  await expect(page.getByText('3 / 12')).toBeVisible();
  for (const [kind, color] of [
    ['Oportunidad', 'rgb(114, 205, 185)'],
    ['Alarma', 'rgb(241, 100, 74)'],
    ['Tarea libre', 'rgb(123, 152, 177)'],
  ]) {
    await expect(page.getByText(kind, { exact: true }).first()).toHaveCSS('background-color', color);
  }

  const [first, second] = [task(page, 'Carmen Navarro'), task(page, 'Andreu Bosch')];
  await swipe(first, 'OK');
  await swipe(second, 'KO');
  expect(await backend.posted(REPORT)).toHaveLength(0);

  await expect(page.getByText('5 / 12')).toBeVisible({ timeout: 10_000 });
  const reports = (await backend.posted(REPORT)).map(({ body }) => body);
  expect(reports).toMatchObject([
    { subtaskId: '500001', accion: 'OK', fastReport: true, mediatorCode: '01234' },
    { subtaskId: '500002', accion: 'KO', fastReport: true, mediatorCode: '01234' },
  ]);
  await expect(first.getByAltText('Con éxito')).toBeVisible();
  await expect(second.getByAltText('Sin éxito')).toBeVisible();
});

test('a swipe can become a report in full; abandoned, it sends the quick one after all', async ({
  page,
  backend,
}) => {
  await openTasks(page, '01234');
  await swipe(task(page, 'Carmen Navarro'), 'OK');
  await page.getByText('Acceder al reporte avanzado.').click();
  await expect(modal(page).getByText('Tarea marcada como realizada')).toBeVisible();
  await page.waitForTimeout(4500);
  expect(await backend.posted(REPORT)).toHaveLength(0);

  await modal(page).getByRole('button', { name: 'Cancelar' }).click();
  await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
  await expect(modal(page).getByText('¡Has enviado correctamente tu reporte!')).toBeVisible();
  await modal(page).getByRole('button', { name: 'Volver a mis tareas' }).click();
  await expect(page.getByText('4 / 12')).toBeVisible();
  expect(await backend.posted(REPORT)).toHaveLength(1);
});

for (const { name, action, fill, refusal, success, result } of [
  {
    name: 'success',
    action: 'OK',
    fill: (page: Page) => choose(page, 'Motivo', /./),
    refusal: 'No se ha podido enviar el reporte',
    success: '¡Has enviado correctamente tu reporte!',
    result: ['Con éxito'],
  },
  {
    name: 'failure',
    action: 'KO',
    fill: (page: Page) => choose(page, 'Motivo', /./),
    refusal: 'No se ha podido enviar el reporte',
    success: '¡Has enviado correctamente tu reporte!',
    result: ['Sin éxito'],
  },
  {
    name: 'reschedule',
    action: 'RE',
    fill: async (page: Page) => {
      await modal(page).getByRole('combobox', { name: 'Fecha' }).fill('14/02/2030');
      await modal(page).getByRole('combobox', { name: 'Hora' }).fill('9:30');
    },
    refusal: 'No se ha podido replanificar la tarea.',
    success: '¡Tu tarea se ha replanificado correctamente!',
    result: [],
  },
]) {
  test(`a refused ${name} changes nothing, and can be sent again as it was filled in`, async ({
    page,
    backend,
  }) => {
    // This agent reports every task in full.
    await openTasks(page, '05678');
    await expect(page.getByText('0 / 5')).toBeVisible();
    const reported = page.locator('app-sliding').first();
    await backend.answer(REPORT, { body: { status: 'ERROR', message: 'Fuera de plazo' } });

    for (const [outcome, done] of [
      [refusal, 0],
      [success, 1],
    ] as const) {
      await swipe(reported, action);
      if (!done) {
        await modal(page).getByRole('radio', { name: 'LL' }).check();
        await fill(page);
      }
      await modal(page)
        .getByRole('button', { name: action === 'RE' ? 'Replanificar' : 'Reportar' })
        .last()
        .click();
      await expect(modal(page).getByText(outcome)).toBeVisible();
      await modal(page).getByRole('button', { name: 'Volver a mis tareas' }).click();
      await expect(modal(page)).toHaveCount(0);
      await expect(page.getByText(`${done} / 5`)).toBeVisible();
    }
    expect(
      await reported
        .getByRole('img')
        .evaluateAll((icons) => icons.map((icon) => (icon as HTMLImageElement).alt)),
    ).toEqual(result);
  });
}

test('a reason belongs to its form, and an abandoned form of an agent who must report in full sends nothing', async ({
  page,
  backend,
}) => {
  await openTasks(page, '05678');
  await swipe(page.locator('app-sliding').first(), 'OK');
  await modal(page).getByRole('radio', { name: 'VI' }).check();
  await choose(page, 'Motivo', /./);
  await modal(page).getByRole('button', { name: 'Sin éxito' }).click();
  await modal(page).getByRole('button', { name: 'Reportar' }).click();
  await expect(modal(page).getByText('Seleccione un motivo.')).toBeVisible();

  await modal(page).getByRole('button', { name: 'Cancelar' }).click();
  await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
  await expect(modal(page)).toHaveCount(0);
  expect(await backend.posted(REPORT)).toHaveLength(0);
  // A role that is found is one that screen readers find again, too.
  await expect(page.getByRole('progressbar')).toBeVisible();
});

test('reasons that failed to load come when the agent wants to choose one', async ({ page, backend }) => {
  await openTasks(page, '05678');
  await backend.answer('reporting/getReportTask', { status: 500 });
  await swipe(page.locator('app-sliding').first(), 'OK');
  await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
  await modal(page).getByRole('radio', { name: 'LL' }).check();
  await choose(page, 'Motivo', /./);
  await modal(page).getByRole('button', { name: 'Reportar' }).last().click();
  await expect(modal(page).getByText('¡Has enviado correctamente tu reporte!')).toBeVisible();
});

test('a list that never loads keeps nobody from choosing out of another', async ({ page, backend }) => {
  await openTasks(page, '05678');
  await backend.answer('loadListClusters', { status: 500, times: 9 });
  await swipe(page.locator('app-sliding').first(), 'OK');
  await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
  await modal(page).getByRole('combobox', { name: 'Motivo' }).click();
  await page.waitForTimeout(500);
  await modal(page).getByRole('option').first().click();
  await expect(modal(page).getByRole('combobox', { name: 'Motivo' })).not.toHaveValue('');
});

test('a task that is rescheduled again keeps its employee and note, however late they load', async ({
  page,
  backend,
}) => {
  await openTasks(page, '05678');
  const stored = { commentReplan: 'Por la tarde', employee: 'EMP01' };
  const replan = { ...stored, date: '14/02/2020 10:00' };
  await backend.answer('reporting/getReportTask', { status: 500 });
  await backend.answer('reporting/getReportTask', {
    body: { actionsMonitoring: { status: 'E', accionRealizada: 'VI', actionMonitoringReplan: replan } },
  });
  const accept = () => page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
  const send = () => modal(page).locator('ion-footer').getByRole('button', { name: 'Replanificar' }).click();

  await swipe(page.locator('app-sliding').first(), 'RE');
  await accept();
  await modal(page).getByRole('radio', { name: 'LL' }).check();
  await modal(page).getByRole('combobox', { name: 'Fecha' }).fill('14/02/2030');
  await modal(page).getByRole('combobox', { name: 'Hora' }).fill('9:30');
  await send();
  await accept();
  await expect(modal(page).getByText('¡Tu tarea se ha replanificado correctamente!')).toBeVisible();
  const [{ body }] = await backend.posted(REPORT);
  expect(body).toMatchObject({
    accionRealizada: 'LL',
    actionMonitoringReplan: { ...stored, date: '14/02/2030 09:30' },
  });
});

test('the last reschedule fills in the next one alone, and a note taken out of it stays out, also when refused', async ({
  page,
  backend,
}) => {
  await openTasks(page, '05678');
  const replan = { commentReplan: 'Por la tarde', employee: null, date: '14/02/2030 10:00' };
  await backend.answer('reporting/getReportTask', {
    body: { actionsMonitoring: { status: 'E', accionRealizada: 'VI', actionMonitoringReplan: replan } },
    times: 2,
  });
  await backend.answer(REPORT, { body: { status: 'ERROR' } });
  const form = (name: string) => modal(page).getByRole('button', { name }).first();
  const send = modal(page).locator('ion-footer').getByRole('button', { name: 'Replanificar' });
  const note = modal(page).getByRole('textbox', { name: 'nota' });
  const visit = modal(page).getByRole('radio', { name: 'VI' });

  await swipe(page.locator('app-sliding').first(), 'OK');
  await form('Replanificar').click();
  await expect(note).toHaveValue('Por la tarde');
  await form('Con éxito').click();
  await expect(note).toHaveValue('');
  // A note of the agent's own, begun and given up, is none taken out of the reschedule.
  await note.fill('Ha');
  await note.fill('');
  await form('Replanificar').click();
  await expect(note).toHaveValue('Por la tarde');
  await note.fill('');
  await send.click();
  await modal(page).getByRole('button', { name: 'Volver a mis tareas' }).click();

  await swipe(page.locator('app-sliding').first(), 'OK');
  await expect(visit).not.toBeChecked();
  await form('Replanificar').click();
  await expect(visit).toBeChecked();
  await send.click();
  // A note would have been asked about first.
  await expect(modal(page).getByText('¡Tu tarea se ha replanificado correctamente!')).toBeVisible();
});

test('a tap right after a quick swipe counts', async ({ page, backend }) => {
  await openTasks(page, '01234');
  // Below the notice that appears with the first report.
  for (const client of ['Andreu Bosch', 'Núria Casanovas', 'Laia Serrat']) await flick(task(page, client));
  await expect(page.getByText('6 / 12')).toBeVisible({ timeout: 10_000 });
  expect(await backend.posted(REPORT)).toHaveLength(3);
});

test('hundreds of tasks are drawn as they come near, and never jump, though some are higher than others', async ({
  page,
  backend,
}) => {
  const listTasks = Array.from({ length: 300 }, (_, index) => ({
    subtaskId: `${index}`,
    codigoTipoTarea: 'OP',
    codigoEstadoTarea: 'P',
    customerName: `${index} ${'María de los Ángeles '.repeat(index % 3)}`,
    planName: 'Hogar',
  }));
  await backend.answer(PRIORITY_TASKS, { body: { data: [{ mediatorCode: '01234', listTasks }] } });
  await signIn(page, 'AGT0001');
  await page.addStyleTag({ content: 'html { font-size: 32px }' });
  await chooseAgent(page, '01234');
  await goTo(page, '/main/home/tasks');
  await expect(page.getByText('0 / 300')).toBeVisible();
  const rows = page.locator('app-sliding');
  expect(await rows.count()).toBeLessThan(30);

  const jumps = await screen(page)
    .locator('ion-content')
    .evaluate(async (content: HTMLElement & { getScrollElement(): Promise<HTMLElement> }) => {
      const area = await content.getScrollElement();
      // Not every phone's browser holds the visible rows in their place by itself.
      area.style.overflowAnchor = 'none';
      const found: string[] = [];
      for (const way of [...Array(40).fill(500), ...Array(40).fill(-500)] as number[]) {
        const drawn = [...content.querySelectorAll<HTMLElement>('app-sliding')];
        const tops = new Map(drawn.map((row) => [row.dataset['key'], row.getBoundingClientRect().top]));
        const from = area.scrollTop;
        area.scrollTop += way;
        const scrolled = area.scrollTop - from;
        await new Promise((resolve) => setTimeout(resolve, 50));
        for (const row of content.querySelectorAll<HTMLElement>('app-sliding')) {
          const before = tops.get(row.dataset['key']);
          const moved = before === undefined ? scrolled : before - row.getBoundingClientRect().top;
          if (Math.abs(moved - scrolled) > 1) found.push(`${row.dataset['key']}: ${moved - scrolled}`);
        }
      }
      area.scrollTop = area.scrollHeight;
      return found;
    });
  expect(jumps).toEqual([]);
  await expect(task(page, '299 María')).toBeInViewport();
});

test('an impatient second tap on a report does nothing more', async ({ page, backend }) => {
  await openTasks(page, '01234');
  // The notice with its link appears over this task, and the card slides back over the buttons.
  const first = page.locator('app-sliding').first();
  await slide(first, 'OK');
  const { x, y, width } = (await first.getByRole('button', { name: 'OK', exact: true }).boundingBox())!;
  await page.mouse.dblclick(x + width / 2, y + 30);
  await expect(page.getByText('4 / 12')).toBeVisible({ timeout: 10_000 });
  await expect(page).toHaveURL(/tasks$/);
  expect(await backend.posted(REPORT)).toHaveLength(1);
});

test('offline, a swipe sends nothing and says so, and can be repeated later', async ({
  page,
  context,
  backend,
}) => {
  await openTasks(page, '01234');
  const free = task(page, 'Omar El Amrani');
  await expect(free).toBeVisible();
  await context.setOffline(true);
  await swipe(free, 'FS');
  await expect(page.getByText('¡No hay conexión, no se ha podido reportar la tarea!')).toBeVisible();
  expect(await backend.posted(REPORT)).toHaveLength(0);

  await context.setOffline(false);
  await swipe(free, 'FS');
  await expect(modal(page).getByText('¡Has enviado correctamente tu reporte!')).toBeVisible();
  await modal(page).getByRole('button', { name: 'Volver a mis tareas' }).click();
  const mark = free.getByAltText('Finalizada');
  await expect(mark).toBeVisible();
  // A line, whose inside stays free.
  const inside = await mark.evaluate((picture: HTMLImageElement) => {
    const context = new OffscreenCanvas(100, 100).getContext('2d')!;
    context.drawImage(picture, 0, 0, 100, 100);
    return context.getImageData(46, 52, 1, 1).data[3];
  });
  expect(inside).toBe(0);
  await expect(page.getByText('4 / 12')).toBeVisible();
});

for (const [whereabouts, go] of [
  ['on another tab', (page: Page) => page.getByText('Mi Agenda').click()],
  ['on the screen of all tasks', (page: Page) => page.getByText('Ver todas').click()],
  ['in a menu', (page: Page) => page.locator('tw-smart-menu').getByRole('button').click()],
  ['in the form of another task', (page: Page) => swipe(task(page, 'Núria Casanovas'), 'RE')],
] as const) {
  test(`a refusal that finds the agent ${whereabouts} is told all the same`, async ({ page, backend }) => {
    await openTasks(page, '01234');
    await backend.answer(REPORT, { body: { status: 'ERROR', message: 'Fuera de plazo' } });
    await swipe(task(page, 'Carmen Navarro'), 'OK');
    await go(page);
    await expect(page.locator('ion-alert')).toContainText('Fuera de plazo');
  });
}

test('the whole calendar shows above the keyboard of a small phone', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await openTasks(page, '01234');
  await swipe(task(page, 'Carmen Navarro'), 'RE');
  await modal(page).getByRole('combobox', { name: 'Fecha' }).click();
  await page.setViewportSize({ width: 360, height: 370 });
  await page.evaluate(() => window.device.set({ keyboard: true }));
  await expect(modal(page).getByRole('dialog', { name: 'Fecha' })).toBeInViewport({ ratio: 1 });
});

test('a notice that comes again has its whole time again', async ({ page }) => {
  await openTasks(page, '05678');
  await swipe(page.locator('app-sliding').first(), 'OK');
  const report = modal(page).getByRole('button', { name: 'Reportar' });
  await report.click();
  await page.waitForTimeout(2500);
  await report.click();
  await page.waitForTimeout(2500);
  await expect(modal(page).getByText('Seleccione una acción.')).toBeVisible();
});

test('a report that still waits goes out with the session when the user signs out', async ({
  page,
  backend,
}) => {
  await openTasks(page, '01234');
  await swipe(task(page, 'Carmen Navarro'), 'OK');
  await goTo(page, '/login');
  await expect.poll(() => backend.posted(REPORT)).toHaveLength(1);
  const [{ headers }] = await backend.posted(REPORT);
  expect(headers['authorization']).toMatch(/^Bearer ./);
});

test('a failed list offers to load again; only a true empty answer is congratulated', async ({
  page,
  backend,
}) => {
  await backend.answer(PRIORITY_TASKS, { status: 500 });
  await openTasks(page, '01234');
  await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
  await expect(page.getByText('Enhorabuena')).toHaveCount(0);

  await backend.answer(PRIORITY_TASKS, { body: { data: [] } });
  await screen(page).getByRole('button', { name: 'Reintentar' }).click();
  await expect(page.getByText('Enhorabuena')).toBeVisible();
  await expect(page.getByText('0 / 0')).toBeVisible();

  await screen(page).getByRole('button', { name: 'Ver más tareas' }).click();
  await expect(page.getByText('3 / 12')).toBeVisible();
});

test('a session that ends behind an open report leads to the sign-in screen, with nothing over it', async ({
  page,
  backend,
}) => {
  await openTasks(page, '05678');
  await backend.answer('reporting/getReportTask', { status: 403 });
  await swipe(page.locator('app-sliding').first(), 'OK');
  await expect(page).toHaveURL(/\/login$/);
  await expect(modal(page)).toHaveCount(0);
});
