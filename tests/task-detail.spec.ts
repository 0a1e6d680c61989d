import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { chooseAgent, goTo, screen, signIn } from './steps';
import { swipe } from './swipe';

const REPORT = 'reporting/reportTask';

const row = (page: Page, client: string) => page.locator('app-sliding', { hasText: client });
const detail = (page: Page) => page.locator('app-task-detail');
const modal = (page: Page) => page.locator('ion-modal.show-modal');
const dialog = (page: Page) => page.locator('ion-alert');
const options = (page: Page) => detail(page).locator('app-options-bar');
const menu = (page: Page) => detail(page).locator('tw-smart-menu');

async function openTasks(page: Page): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await goTo(page, '/main/home/tasks');
}

async function openTask(page: Page, client: string): Promise<void> {
  await row(page, client).click();
  await expect(detail(page).getByText('Historial')).toBeVisible();
}

async function goBack(page: Page): Promise<void> {
  await detail(page).getByRole('button', { name: 'Volver' }).click();
  await expect(detail(page)).toHaveCount(0);
}

/** Reports the open task in full, as done with success. */
async function reportSuccess(page: Page): Promise<void> {
  await options(page).getByRole('button', { name: 'Con éxito' }).click();
  await modal(page).getByRole('radio', { name: 'LL' }).check();
  await modal(page).getByRole('combobox', { name: 'Motivo' }).click();
  await modal(page).getByRole('option').first().click();
  await modal(page).getByRole('button', { name: 'Reportar' }).click();
}

const greyed = (bar: Locator) => bar.locator('.disable').allTextContents();

test('a report changes the task everywhere once it is accepted, and nothing before', async ({
  page,
  backend,
}) => {
  await openTasks(page);
  await openTask(page, 'Carmen Navarro');
  await backend.answer(REPORT, { body: { status: 'ERROR', message: 'Fuera de plazo' } });
  await reportSuccess(page);
  await expect(modal(page).getByText('No se ha podido enviar el reporte')).toBeVisible();
  expect(await greyed(options(page))).toEqual([]);
  await modal(page).getByRole('button', { name: 'Volver a mis tareas' }).click();
  await expect(page.getByText('3 / 12')).toBeVisible();

  await openTask(page, 'Carmen Navarro');
  await backend.answer(REPORT, { delay: 1500 });
  await reportSuccess(page);
  await expect.poll(() => backend.posted(REPORT)).toHaveLength(2);
  expect(await greyed(options(page))).toEqual([]);
  await expect(modal(page).getByText('¡Has enviado correctamente tu reporte!')).toBeVisible();
  expect((await greyed(options(page))).map((text) => text.trim())).toEqual(['Sin éxito', 'Replanificar']);
  await modal(page).getByRole('button', { name: 'Volver a mis tareas' }).click();
  await expect(page.getByText('4 / 12')).toBeVisible();
  await expect(row(page, 'Carmen Navarro').getByAltText('Con éxito')).toBeVisible();
});

test('a report that lacks its line of business is not sent, and marks the field', async ({
  page,
  backend,
}) => {
  await openTasks(page);
  await openTask(page, 'Laia Serrat');
  await reportSuccess(page);
  const business = modal(page).getByRole('combobox', { name: 'Ramos' });
  await expect(business).toHaveAttribute('aria-invalid', 'true');
  expect(await backend.posted(REPORT)).toEqual([]);
  await business.click();
  await modal(page).getByRole('option').first().click();
  await modal(page).getByRole('button', { name: 'Reportar' }).click();
  await expect(modal(page).getByText('¡Has enviado correctamente tu reporte!')).toBeVisible();
});

test('a free task is finished with one tap, however impatient', async ({ page, backend }) => {
  await openTasks(page);
  await openTask(page, 'Omar El Amrani');
  const finish = options(page).getByRole('button', { name: 'Finalizar' });
  await backend.answer(REPORT, { body: { status: 'ERROR' } });
  await finish.click();
  await expect(detail(page).getByText('Ha habido un problema reportando esta tarea.')).toBeVisible();
  expect(await greyed(options(page))).toEqual([]);

  await backend.answer(REPORT, { delay: 500 });
  await finish.dblclick();
  await expect(detail(page).getByText('Se ha reportado satisfactoriamente.')).toBeVisible();
  expect(await greyed(options(page))).toHaveLength(1);
  expect(await backend.posted(REPORT)).toHaveLength(2);
  await goBack(page);
  await expect(row(page, 'Omar El Amrani').getByAltText('Finalizada')).toBeVisible();
});

test('a task whose quick report still waits opens at once, but takes no other', async ({ page, backend }) => {
  await openTasks(page);
  await backend.answer(REPORT, { body: { status: 'ERROR', message: 'Fuera de plazo' }, delay: 5000 });
  await swipe(row(page, 'Carmen Navarro'), 'OK');
  // Sooner, the tap would be taken for an impatient second one on the button.
  await page.waitForTimeout(500);
  await openTask(page, 'Carmen Navarro');
  await options(page).getByRole('button', { name: 'Sin éxito' }).click();
  await expect(dialog(page)).toContainText('Fuera de plazo');
  await expect(modal(page)).toHaveCount(0);
  expect(await backend.posted(REPORT)).toHaveLength(1);

  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await options(page).getByRole('button', { name: 'Sin éxito' }).click();
  await expect(modal(page).getByText('Tarea marcada como realizada')).toBeVisible();
});

test('a note is shown as stored only once it is', async ({ page, backend }) => {
  await openTasks(page);
  await openTask(page, 'Carmen Navarro');
  const note = detail(page).locator('app-task-note');
  const stored = 'Prefiere que le llamemos a partir de las cinco.';
  const save = async () => {
    await note.getByRole('button', { name: 'Guardar' }).dblclick();
    await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  };
  const acceptFailure = async () => {
    // Nobody is so quick that the last dialog still fades.
    await expect(dialog(page)).toHaveCount(1);
    await dialog(page).filter({ hasText: 'ERROR' }).getByRole('button', { name: 'Aceptar' }).click();
    await expect(dialog(page)).toHaveCount(0);
  };

  await note.getByRole('button', { name: 'Editar' }).click();
  await note.getByRole('textbox').fill('Tiene un teléfono nuevo.');
  for (const refusal of [{ status: 500 }, { body: { status: 'ERROR' } }]) {
    await backend.answer('modTaskNote', refusal);
    await save();
    await acceptFailure();
    await expect(note.getByRole('textbox')).toHaveValue('Tiene un teléfono nuevo.');
  }
  await note.getByRole('button', { name: 'Cancelar' }).click();
  await expect(note).toContainText(stored);

  await note.getByRole('button', { name: 'Editar' }).click();
  await note.getByRole('textbox').fill('  ');
  await note.getByRole('button', { name: 'Guardar' }).click();
  await note.getByRole('button', { name: 'Crear' }).click();
  await note.getByRole('textbox').fill('Tiene un teléfono nuevo.');
  await backend.answer('addTaskNote', { body: {} });
  await save();
  await acceptFailure();
  await expect(note.getByRole('textbox')).toHaveValue('Tiene un teléfono nuevo.');
  await save();
  await expect(note.getByRole('button', { name: 'Editar' })).toBeVisible();
  expect(await backend.posted('addTaskNote')).toHaveLength(2);

  await goBack(page);
  await openTask(page, 'Carmen Navarro');
  await expect(note).toContainText('Tiene un teléfono nuevo.');
});

test('what is typed for a note outlives a look at the client', async ({ page }) => {
  await openTasks(page);
  await openTask(page, 'Andreu Bosch');
  const note = detail(page).locator('app-task-note');
  await note.getByRole('button', { name: 'Crear' }).click();
  await note.getByRole('textbox').fill('Llamar a');
  const reloaded = page.waitForResponse(/getDetailTask/);
  await detail(page).getByRole('button', { name: 'Andreu Bosch' }).click();
  await expect(page).toHaveURL('/main/client-profile/0010000002/null');
  await page.goBack();
  await reloaded;
  await expect(note.getByRole('textbox')).toHaveValue('Llamar a');
});

test('a task that lies below itself does not save the note that it had before', async ({ page, backend }) => {
  await openTasks(page);
  await openTask(page, 'Carmen Navarro');
  const note = screen(page).locator('app-task-note');
  const save = async () => {
    await note.getByRole('button', { name: 'Guardar' }).click();
    await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
    await expect(note.getByRole('button', { name: 'Editar' })).toBeVisible();
  };
  await note.getByRole('button', { name: 'Editar' }).click();
  await screen(page).getByRole('button', { name: 'Carmen Navarro' }).click();
  await screen(page).getByRole('button', { name: 'Venta cruzada hogar' }).click();
  await note.getByRole('button', { name: 'Editar' }).click();
  await note.getByRole('textbox').fill('Tiene un teléfono nuevo.');
  await save();
  for (const address of [/client-profile/, /task-detail/]) {
    await screen(page).getByRole('button', { name: 'Volver' }).click();
    await expect(page).toHaveURL(address);
  }
  await save();
  const saved = (await backend.posted('modTaskNote')).map(({ body }) => (body as { note: string }).note);
  expect(saved).toEqual(['Tiene un teléfono nuevo.', 'Tiene un teléfono nuevo.']);
});

for (const { kind, opened } of [
  { kind: 'iphone', opened: { with: 'system browser', what: /documentId=/ } },
  { kind: 'android-phone', opened: { with: 'viewer', what: /Contrato\.pdf as application\/pdf$/ } },
]) {
  test(`papers are attached, opened and removed on ${kind}`, async ({ page, backend }) => {
    await page.addInitScript((device) => Object.assign(window, { device }), { kind });
    await openTasks(page);
    await openTask(page, 'Andreu Bosch');
    const papers = detail(page).locator('app-task-documents');
    const files = papers.getByRole('button', { name: 'Abrir' });
    const attach = async (source: string, name: string, type: string) => {
      await page.evaluate(
        ([content, ...file]) => window.device.answerWith(new File([content], file[0], { type: file[1] })),
        [type === 'image/jpeg' ? '\xff\xd8' : '%PDF-1.4', name, type],
      );
      await papers.getByRole('button', { name: 'Adjuntar documentación' }).click();
      await page.locator('ion-action-sheet').getByRole('button', { name: source }).click();
    };
    await expect(papers).toContainText('No hay documentos adjuntos');
    await papers.getByRole('button', { name: 'Editar' }).click();

    await backend.answer('addDocumentTask', { body: { status: 'ERROR', documents: null } });
    await attach('Cámara', 'Foto.jpg', 'image/jpeg');
    await expect(dialog(page)).toContainText('No se ha obtenido respuesta del servicio');
    await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
    await expect(papers).toContainText('No hay documentos adjuntos');

    await attach('Fotos desde galería', 'Fachada_norte.jpg', 'image/jpeg');
    await expect(files).toHaveCount(1);
    await attach('Documento', 'Contrato.pdf', 'application/pdf');
    await expect(files).toHaveCount(2);
    const sent = (await backend.posted('addDocumentTask')).slice(1).map(({ body }) => body);
    expect(sent).toMatchObject([
      { codMediador: 1234, codCia: 'Q', customerId: '0010000002', documents: [{ filename: 'a_norte.jpg' }] },
      { potentialCustomer: false, documents: [{ filename: 'Contrato.pdf' }] },
    ]);

    await papers.getByRole('button', { name: 'Cerrar' }).click();
    await files.last().click();
    if (kind === 'android-phone') await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
    await expect
      .poll(() => page.evaluate(() => window.device.opened.at(-1)))
      .toEqual({ with: opened.with, what: expect.stringMatching(opened.what) });

    await papers.getByRole('button', { name: 'Editar' }).click();
    await backend.answer('deleteDocumentTask', { body: { status: 'ERROR' } });
    const remove = papers.getByRole('button', { name: 'Eliminar' }).last();
    await remove.click();
    await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
    await expect(files).toHaveCount(2);
    await remove.click();
    await expect(files).toHaveCount(1);

    await goBack(page);
    await openTask(page, 'Andreu Bosch');
    await expect(files).toHaveCount(1);
  });
}

test('from a task its papers, its client and a new task are a tap away', async ({
  page,
  backend,
  baseURL,
}) => {
  await page.addInitScript(() => Object.assign(window, { device: { kind: 'iphone' } }));
  await openTasks(page);
  await openTask(page, 'Carmen Navarro');
  await detail(page).getByText('Soportes comerciales').click();
  await expect(detail(page).getByText('Argumentario de venta')).toBeVisible();
  await detail(page).getByRole('button', { name: 'Ir a la póliza' }).click();
  await expect
    .poll(async () => (await backend.posted('buildUrlWithToken')).map(({ body }) => body))
    .toMatchObject([{ url: expect.stringMatching(`^${baseURL}/\\w+`) }]);

  await menu(page).getByRole('button').click();
  await menu(page).getByText('Añadir tarea / cliente').click();
  await expect(page).toHaveURL('/main/create-task?cli=0010000001&pot=false');
  await page.goBack();
  await goBack(page);

  await openTask(page, 'Núria Casanovas');
  await detail(page).getByRole('button', { name: 'Llamar cliente' }).click();
  await dialog(page).getByRole('button', { name: 'Llamar' }).click();
  await expect
    .poll(() => page.evaluate(() => window.device.opened.at(-1)))
    .toEqual({ with: 'dialler', what: expect.stringMatching(/\d{9}/) });
});

test('a notification leads to the same task', async ({ page }) => {
  await openTasks(page);
  for (const [client, kind] of [
    ['Carmen Navarro', 'OP'],
    ['Beatriz Olmedo', 'OP'],
    ['Inés Carrasco', 'AL'],
    ['Omar El Amrani', 'NA'],
  ]) {
    const look = async () => {
      await menu(page).getByRole('button').click();
      await expect(menu(page).getByRole('listitem').first()).toBeVisible();
      const texts = await Promise.all([
        detail(page).locator('.column').innerText(),
        menu(page).getByRole('listitem').allInnerTexts(),
        greyed(options(page)),
      ]);
      await menu(page).getByRole('button').last().click();
      return texts;
    };
    await openTask(page, client);
    const fromList = await look();
    const id = page.url().split('/').at(5)!;
    await goBack(page);

    await page.evaluate(
      ([taskid, codTypeTask]) =>
        window.device.deliver({
          title: 'Aviso',
          message: 'Tarea',
          additionalData: { taskid, codTypeTask, titleBackground: 'Aviso', messageBackground: 'Tarea' },
        }),
      [id, kind],
    );
    await page.getByRole('alert').getByText('Aviso').click();
    await expect(detail(page).getByText('Historial')).toBeVisible();
    expect(await look()).toEqual(fromList);
    await goBack(page);
  }
});
