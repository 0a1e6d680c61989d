import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answerOf, chooseAgent, goTo, hold, holdAnswer, openNotice, screen, signIn } from './steps';
import { swipeFromEdge } from './swipe';

const UPDATE = 'updateClientDataUnified';
const CARMEN = '/main/client-profile/0010000001/null';
const GEMMA = '/main/client-profile/null/0090000001';

const dialog = (page: Page) => page.locator('ion-alert');
const button = (page: Page, name: string) => screen(page).getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => screen(page).getByRole('textbox', { name, exact: true });
const pressBack = (page: Page) => page.evaluate(() => window.device.pressBack());

/** From a screen that has slid in. */
async function swipeBack(page: Page, from: string): Promise<void> {
  await expect(page).toHaveURL(from);
  await expect(page.locator('#main-container > .ion-page:not(.ion-page-hidden)')).toHaveCount(1);
  await swipeFromEdge(page);
}

async function start(page: Page, user = 'AGT0001'): Promise<void> {
  await signIn(page, user);
  if (user === 'AGT0001') await chooseAgent(page, '01234');
}

async function openData(page: Page, profile: string): Promise<void> {
  await goTo(page, profile);
  await button(page, 'Ver info').click();
  await expect(screen(page).getByText('Datos personales')).toBeVisible();
}

async function accept(page: Page, message: string): Promise<void> {
  await expect(dialog(page).getByText(message)).toBeVisible();
  await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
  await expect(dialog(page)).toHaveCount(0);
}

test('an agent corrects how to reach a customer, and nothing else', async ({ page, backend }) => {
  await start(page);
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  await expect(field(page, 'Nombre')).toHaveCount(0);
  await field(page, 'Email').fill('carmen@example.org');

  await backend.answer(UPDATE, { status: 500 });
  await button(page, 'Guardar').dblclick();
  await accept(page, 'Ha habido un problema en el servidor');
  await expect(field(page, 'Email')).toHaveValue('carmen@example.org');
  await backend.answer(UPDATE, { body: { status: 'ERROR', validationMessages: [] } });
  await button(page, 'Guardar').click();
  await accept(page, 'Se ha producido un error inesperado');
  await backend.answer(UPDATE, { delay: 300 });
  await button(page, 'Guardar').dblclick();
  await expect(screen(page).getByText('Datos guardados correctamente')).toBeVisible();
  await expect(screen(page).getByText('carmen@example.org')).toBeVisible();

  const updates = await backend.posted(UPDATE);
  expect(updates).toHaveLength(3);
  expect(updates[2].body).toEqual({
    mediatorCode: 1234,
    cia: 'Q',
    customerId: '0010000001',
    potentialId: '',
    data: [
      { key: 'email1', value: 'carmen@example.org' },
      { key: 'cellphone1', value: '630410222' },
      { key: 'telephone1', value: '934120310' },
      { key: 'email2', value: '' },
      { key: 'digitalCustomerComunication', value: 'T' },
      { key: 'preferredContactType', value: 'MV' },
      { key: 'advertisement', value: false },
    ],
  });
  await button(page, 'Editar').click();
  await button(page, 'Guardar').click();
  await expect(button(page, 'Editar')).toBeVisible();
  expect(await backend.posted(UPDATE)).toHaveLength(3);
});

test('a potential client moves only to an address that exists, and loses nothing typed', async ({
  page,
  backend,
}) => {
  await start(page);
  await openData(page, GEMMA);
  await button(page, 'Editar').click();
  await screen(page).getByText('Dirección').click();
  await field(page, 'Código postal').fill('99999');
  await field(page, 'Población').fill('Madrid');
  await button(page, 'Guardar').click();
  await accept(page, 'La dirección introducida no es válida');
  expect(await backend.posted(UPDATE)).toEqual([]);
  await expect(field(page, 'Código postal')).toHaveValue('99999');

  await field(page, 'Código postal').fill('28010');
  await button(page, 'Guardar').click();
  await expect(screen(page).getByText('28010\nMadrid Madrid')).toBeVisible();
});

test('a mistake in a closed part of the form opens it', async ({ page, backend }) => {
  await start(page);
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  const part = screen(page).getByText('Más información de contacto');
  await part.click();
  await field(page, 'Teléfono fijo').fill('12');
  await part.click();
  await expect(field(page, 'Teléfono fijo')).toBeHidden();
  await button(page, 'Guardar').click();
  await accept(page, 'Revise los datos introducidos en el formulario');
  await expect(screen(page).getByText('El teléfono introducido no es válido')).toBeInViewport();
  expect(await backend.posted(UPDATE)).toEqual([]);
});

test('whoever leaves with unsaved changes is asked first', async ({ page, backend }) => {
  await start(page);
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  await field(page, 'Email').fill('carmen@example.org');
  await button(page, 'Añadir').click();
  await swipeBack(page, '/main/add-documentation');
  // From here it leads nowhere.
  await swipeBack(page, '/main/client-data');
  await expect(page).toHaveURL('/main/client-data');
  await pressBack(page);
  await dialog(page).getByRole('button', { name: 'Guardar' }).click();
  await expect(screen(page).getByText('Datos guardados correctamente')).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);

  await button(page, 'Editar').click();
  await field(page, 'Email').fill('nobody@example.org');
  await button(page, 'Volver').click();
  await dialog(page).getByRole('button', { name: 'Salir' }).click();
  await expect(page).toHaveURL(CARMEN);
  expect(await backend.posted(UPDATE)).toHaveLength(1);
});

test("a client's data opens over another's, and leads back to it", async ({ page }) => {
  await start(page);
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  await field(page, 'Email').fill('carmen@example.org');
  await openNotice(page, '500003');
  await screen(page).getByText('Núria Casanovas Vila', { exact: true }).click();
  await expect(page).toHaveURL(/client-profile/);
  // The form for a new note is still on its way when the agent decides otherwise.
  const addNote = await button(page, 'Añadir').elementHandle();
  await button(page, 'Ver info').evaluate((showData: HTMLElement, addNote) => {
    (addNote as HTMLElement).click();
    showData.click();
  }, addNote);
  await expect(screen(page).getByText('nuria.casanovas@example.com')).toBeVisible();

  for (const address of [/client-profile/, /task-detail/, /client-data/]) {
    await button(page, 'Volver').click();
    await expect(page).toHaveURL(address);
  }
  await expect(field(page, 'Email')).toHaveValue('carmen@example.org');
});

test("a client's data that lies below itself keeps what was typed there, and takes over the rest", async ({
  page,
  backend,
}) => {
  await start(page);
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  await field(page, 'Teléfono móvil').fill('600111222');
  await openNotice(page, '500001');
  await screen(page).getByRole('button', { name: 'Carmen Navarro' }).click();
  await expect(page).toHaveURL(/client-profile/);
  await button(page, 'Ver info').click();
  await expect(screen(page).getByText('Datos de cliente')).toBeVisible();
  await button(page, 'Editar').click();
  await field(page, 'Email').fill('nueva@example.org');
  await button(page, 'Guardar').click();
  await expect(screen(page).getByText('Datos guardados correctamente')).toBeVisible();
  for (const address of [/client-profile/, /task-detail/, /client-data/]) {
    await button(page, 'Volver').click();
    await expect(page).toHaveURL(address);
  }
  await expect(field(page, 'Email')).toHaveValue('nueva@example.org');
  await button(page, 'Guardar').click();
  await expect.poll(() => backend.posted(UPDATE)).toHaveLength(2);
  const saved = (await backend.posted(UPDATE)).map(({ body }) => (body as { data: { key: string }[] }).data);
  const mobile = { key: 'cellphone1', value: '600111222' };
  expect(saved[1]).toEqual(saved[0].map((entry) => (entry.key === mobile.key ? mobile : entry)));
});

for (const { status, words } of [
  { status: 500, words: 'Ha habido un problema en el servidor' },
  { status: 200, words: 'Datos erroneos' },
])
  test(`a client whose data can’t be had anew (${status}) opens with none from before`, async ({ page }) => {
    await start(page);
    await openData(page, CARMEN);
    const reload = await hold(page, 'getPersonalDataClient');
    await button(page, 'Volver').click();
    await reload.arrived();
    await button(page, 'Ver info').click();
    reload.answer(status);
    await accept(page, words);
    await expect(button(page, 'Ver info')).toHaveCount(0);
    await expect(page).toHaveURL(CARMEN);

    await page.unrouteAll();
    await button(page, 'Añadir').click();
    await expect(button(page, 'Crear nota')).toBeVisible();
    await button(page, 'Volver').click();
    await button(page, 'Ver info').click();
    await expect(screen(page).getByText('Datos personales')).toBeVisible();
  });

test('a late answer to an earlier visit doesn’t bring back what was changed since', async ({ page }) => {
  await start(page);
  await openData(page, CARMEN);
  const sendOldData = await holdAnswer(page, 'getPersonalDataClient');
  await button(page, 'Volver').click();
  await button(page, 'Añadir').click();
  await expect(button(page, 'Crear nota')).toBeVisible();
  await button(page, 'Volver').click();
  await button(page, 'Ver info').click();
  await button(page, 'Editar').click();
  await field(page, 'Email').fill('carmen@example.org');
  await button(page, 'Guardar').click();
  await expect(screen(page).getByText('Datos guardados correctamente')).toBeVisible();
  const visit = answerOf(page, 'getCustomerNotes');
  await button(page, 'Volver').click();
  await visit;
  sendOldData();
  await page.waitForTimeout(300);
  await button(page, 'Ver info').click();
  await expect(screen(page).getByText('carmen@example.org')).toBeVisible();
});

test('what is typed while a save is on its way is still to be saved', async ({ page, backend }) => {
  await start(page);
  const documents = await hold(page, 'getDocumentsClient');
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  await field(page, 'Email').fill('carmen@example.org');
  const update = await hold(page, UPDATE);
  await button(page, 'Guardar').click();
  await update.arrived();
  // Another call that fails takes the loader away.
  documents.answer(500);
  await accept(page, 'Ha habido un problema en el servidor');
  await field(page, 'Teléfono móvil').fill('600111222');
  update.answer();
  await expect(screen(page).getByText('Datos guardados correctamente')).toBeVisible();
  await button(page, 'Guardar').click();
  await expect.poll(() => backend.posted(UPDATE)).toHaveLength(2);
  await expect(button(page, 'Editar')).toBeVisible();
});

test('an address that is typed while another is checked is the one to be saved', async ({ page }) => {
  await start(page);
  const documents = await hold(page, 'getDocumentsClient');
  await openData(page, GEMMA);
  await button(page, 'Editar').click();
  await screen(page).getByText('Dirección').click();
  await field(page, 'Código postal').fill('28010');
  await field(page, 'Población').fill('Madrid');
  const check = await hold(page, 'checkClientAddress');
  await button(page, 'Guardar').click();
  await check.arrived();
  documents.answer(500);
  await accept(page, 'Ha habido un problema en el servidor');
  await field(page, 'Población').fill('Getafe');
  check.answer();
  await expect(screen(page).getByText('28010\nGetafe Madrid')).toBeVisible();
});

test('staff without the permission read what they can not change', async ({ page }) => {
  await start(page, 'EMP0002');
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  await expect(screen(page).getByRole('textbox')).toHaveCount(0);
});

test.describe('documents', () => {
  const UPLOAD = 'addDocumentClient';
  const pdf = { name: 'mi informe.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };

  test('a document is added, however often that fails first, and deleted', async ({ page, backend }) => {
    await start(page);
    await openData(page, CARMEN);
    await backend.answer('loadListAliasDocuments', { status: 500 });
    await button(page, 'Añadir').click();
    await accept(page, 'problema en el servidor');
    await button(page, 'Añadir Documento').click();
    await expect(screen(page).getByText('Debes seleccionar un tipo de documento')).toBeVisible();

    await screen(page).getByRole('combobox', { name: 'Tipo de documento' }).click();
    await screen(page).getByRole('option', { name: 'Informe médico' }).click();
    await button(page, 'Adjuntar documentación').click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Documento', exact: true }).click();
    await (await chooser).setFiles(pdf);
    await expect(field(page, 'Nombre documento')).toHaveValue('mi informe.pdf');
    await field(page, 'Descripción').fill('Revisión anual');

    await backend.answer(UPLOAD, { body: { status: 'KO' } });
    await button(page, 'Añadir Documento').click();
    await accept(page, 'No es posible adjuntar este documento');
    await backend.answer(UPLOAD, { delay: 300 });
    await button(page, 'Añadir Documento').dblclick();
    await expect(screen(page).getByText('Archivo creado correctamente')).toBeVisible();
    const uploads = await backend.posted(UPLOAD);
    expect(uploads).toHaveLength(2);
    expect(uploads[1].body).toEqual({
      customerId: '0010000001',
      potentialCustomer: false,
      documents: [
        {
          filename: 'informe.pdf',
          titulo: 'Revisión anual',
          description: 'Revisión anual',
          alias: '1269595901458KQQVEWISWVWTIS',
          fichero: pdf.buffer.toString('base64'),
        },
      ],
      codMediador: 1234,
      codCia: 'Q',
    });

    await screen(page).getByRole('button', { name: 'Informe médico' }).click();
    await expect(screen(page).getByText('Revisión anual')).toBeVisible();
    await button(page, 'Borrar').click();
    await accept(page, '¿Estás seguro/a de que quieres borrar este documento?');
    await expect(screen(page).getByText('Documento borrado correctamente')).toBeVisible();
    await expect(screen(page).getByRole('button', { name: 'Informe médico' })).toHaveCount(0);
  });

  test("an answer that comes after the agent has opened another screen doesn't close that one", async ({
    page,
  }) => {
    await start(page);
    await openData(page, CARMEN);
    await screen(page).getByRole('button', { name: 'Fotos' }).click();
    const deletion = await hold(page, 'deleteDocumentClient');
    await button(page, 'Borrar').click();
    await dialog(page).getByRole('button', { name: 'Aceptar' }).click();
    await openNotice(page, '500001', true);
    await expect(page).toHaveURL(/task-detail/);
    deletion.answer();
    await expect(page.locator('tw-modal .modal')).toHaveCount(0);
    await expect(screen(page).getByText('Detalle de tarea')).toBeVisible();
    await expect(page).toHaveURL(/task-detail/);
    await button(page, 'Volver').click();
    await expect(screen(page).getByText('Documento borrado correctamente')).toBeVisible();
  });
});
