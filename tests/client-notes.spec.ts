import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answerOf, chooseAgent, goTo, hold, holdAnswer, openNotice, pause, screen, signIn } from './steps';

const BY_CATEGORY = 'customerNotes/getCustomerNotesByCategory';
const INSERT = 'insertCustomerNoteRequest';
const UPDATE = 'customerNotes/updateCustomerNote';

/** What every note is asked about before it is saved. */
const WORDS = 'categorías especiales';

const CARMEN = '/main/client-profile/0010000001/null';

const button = (page: Page, name: string) => screen(page).getByRole('button', { name, exact: true });
const dialog = (page: Page, says: string) => page.locator('ion-alert', { hasText: says });
const note = (page: Page) => screen(page).locator('ion-item-sliding');
const text = (page: Page) => screen(page).getByRole('textbox', { name: 'Nota' });

async function openClient(page: Page): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await goTo(page, CARMEN);
}

async function choose(page: Page, field: string, option: string): Promise<void> {
  await screen(page).getByRole('combobox', { name: field, exact: true }).tap();
  await screen(page).getByRole('option', { name: option, exact: true }).tap();
}

async function answer(page: Page, says: string, name = 'Aceptar'): Promise<void> {
  await dialog(page, says).getByRole('button', { name, exact: true }).tap();
  await expect(dialog(page, says)).toHaveCount(0);
}

async function writeNote(page: Page, words: string): Promise<void> {
  await choose(page, 'Categoría', 'Familia');
  await choose(page, 'Subcategoría', 'Pareja');
  await text(page).fill(words);
}

test('a late answer to the visit before doesn’t take a new note away', async ({ page }) => {
  const sendOldNotes = await holdAnswer(page, 'getCustomerNotes');
  await openClient(page);
  await button(page, 'Añadir').tap();
  await writeNote(page, 'Se casa en mayo.');
  await button(page, 'Crear nota').tap();
  await answer(page, WORDS);
  const newNote = screen(page).getByRole('button', { name: 'Se casa en mayo.' });
  await expect(newNote).toBeVisible();
  sendOldNotes();
  await page.waitForTimeout(300);
  await expect(newNote).toBeVisible();
});

test('a note is written, changed and deleted; what is refused can be tried again', async ({
  page,
  backend,
}) => {
  await openClient(page);
  await button(page, 'Añadir').tap();
  await writeNote(page, 'Se casa en mayo.');
  await button(page, 'Crear nota').tap();
  await answer(page, WORDS, 'Volver a la nota');
  await expect(text(page)).toHaveValue('Se casa en mayo.');
  expect(await backend.posted(INSERT)).toHaveLength(0);
  await button(page, 'Crear nota').tap();
  await answer(page, WORDS);

  await screen(page).getByRole('button', { name: 'Se casa en mayo.' }).tap();
  await expect(screen(page)).toContainText('Familia');
  await expect(note(page)).toHaveText(/Se casa en mayo\./);
  expect((await backend.posted(INSERT))[0].body).toMatchObject({
    customerId: 10_000_001,
    potentialCustomerId: null,
    origin: 'PER',
    category: 'FA',
    subCategory: 'FA02',
    mediatorCode: '01234',
  });

  await note(page).tap();
  await expect(button(page, 'Guardar nota')).toBeDisabled();
  await text(page).fill('Se casa en junio.');
  await backend.answer(UPDATE, { body: { status: 'KO' } });
  await button(page, 'Guardar nota').tap();
  await answer(page, WORDS);
  await answer(page, 'Revise los datos');
  await expect(text(page)).toHaveValue('Se casa en junio.');
  await button(page, 'Guardar nota').tap();
  await answer(page, WORDS);
  await expect(note(page)).toHaveText(/Se casa en junio\./);

  await note(page).tap();
  await button(page, 'Borrar').tap();
  await answer(page, 'borrar esta nota');
  await expect(screen(page)).toContainText('Necesidades');
});

test('a note that lies below itself keeps what was typed there, and takes over the rest', async ({
  page,
  backend,
}) => {
  await openClient(page);
  await goTo(page, `${CARMEN}/notes/700004`);
  await choose(page, 'Categoría', 'Familia');
  await choose(page, 'Subcategoría', 'Pareja');
  await openNotice(page, '500001');
  await screen(page).getByRole('button', { name: 'Carmen Navarro' }).tap();
  await screen(page).getByRole('button', { name: 'cobertura del hogar' }).tap();
  await note(page).tap();
  await text(page).fill('Se casa en junio.');
  await button(page, 'Guardar nota').tap();
  await answer(page, WORDS);
  for (const address of [/client-profile/, /task-detail/, /notes\/700004$/]) {
    await button(page, 'Volver').tap();
    await expect(page).toHaveURL(address);
  }
  await button(page, 'Guardar nota').tap();
  await answer(page, WORDS);
  await expect.poll(() => backend.posted(UPDATE)).toHaveLength(2);
  const changed = { category: 'FA', subCategory: 'FA02', text: 'Se casa en junio.' };
  expect((await backend.posted(UPDATE))[1].body).toMatchObject(changed);
});

test('an answer that comes after the user has left takes no other step back', async ({ page }) => {
  await openClient(page);
  await screen(page).getByRole('button', { name: 'cobertura del hogar' }).tap();
  await button(page, 'Nueva nota').tap();
  await writeNote(page, 'Se casa en mayo.');
  const insertion = await hold(page, INSERT);
  const answered = answerOf(page, INSERT);
  await button(page, 'Crear nota').tap();
  await answer(page, WORDS);
  await insertion.arrived();
  await page.goBack();
  await expect(page).toHaveURL(/\/notes\?back=1&category=NE$/);
  insertion.answer();
  await answered;
  await expect(page).toHaveURL(/\/notes\?back=1&category=NE$/);
});

test('notes that can’t be loaded are neither called missing nor overwritten', async ({ page, backend }) => {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  for (const [screenOf, sign] of [
    ['notes', 'No se han podido cargar las notas'],
    ['notes/700004', 'No se ha podido cargar la nota'],
  ] as const) {
    await backend.answer(BY_CATEGORY, { status: 500 });
    await goTo(page, `${CARMEN}/${screenOf}`);
    await answer(page, 'Datos erroneos');
    await pause(page);
    await answer(page, 'Ha habido un problema en el servidor');
    await expect(screen(page).getByRole('img', { name: sign })).toBeVisible();
    await expect(screen(page)).not.toContainText('No hay notas');
    await expect(screen(page).getByRole('button', { name: /Guardar|Borrar/ })).toHaveCount(0);
  }
});

test('staff without the permission for notes only read them', async ({ page }) => {
  await signIn(page, 'EMP0002');
  await goTo(page, `${CARMEN}/notes?category=NE`);
  await expect(button(page, 'Nueva nota')).toHaveCount(0);
  await note(page).tap();
  await answer(page, 'No dispone de los permisos');
  await expect(screen(page)).toContainText('Quiere ampliar la cobertura');
  await expect(screen(page).getByRole('textbox')).toHaveCount(0);
  await expect(button(page, 'Guardar nota')).toHaveCount(0);
  await expect(button(page, 'Borrar')).toHaveCount(0);
});

test('a note that holds markup reads as text, and loads nothing', async ({ page, backend }) => {
  const text =
    'Ana <ana@pons.example><div>conduce <b>desde mayo</b>.<br>Buscará coche.</div><img src="/spy.png" onerror="alert(1)">';
  const note = { id: 1, text, category: 'NE', customerId: 10000001 };
  await backend.answer('getCustomerNotes', { body: { contactListNotes: [note] } });
  await backend.answer(BY_CATEGORY, {
    body: { contactListNotesByCategory: [{ categoryCode: 'NE', contactListNotes: [note] }] },
  });
  const loaded: string[] = [];
  page.on('request', (request) => loaded.push(request.url()));

  await signIn(page, 'EMP0002');
  await goTo(page, CARMEN);
  const read = screen(page).getByText('Ana <ana@pons.example>\nconduce desde mayo.\nBuscará coche.');
  await expect(read).toBeVisible();
  await goTo(page, `${CARMEN}/notes/1`);
  await answer(page, 'No dispone de los permisos');
  await expect(read).toBeVisible();
  expect(loaded.filter((url) => url.includes('spy.png'))).toEqual([]);
});

test('each premium of a client leads to its receipt', async ({ page, backend }) => {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await backend.answer('getReceiptsClient', {
    body: {
      rows: [
        {
          ramoComun: '04',
          ciaPoliza: 'Q',
          ramoExterno: 'E0',
          numPoliza: '48213401',
          estadoRecibo: 'Pendiente',
          colorTag: '',
          numRecibo: null,
          primaTota: '1.206,18',
          fechaVencimiento: '20300214',
          urlCorvanetRecibo: 'wsgateway/authEai?redirUrl=rec_receiptWeb/receipt?number=7',
        },
      ],
    },
  });
  await goTo(page, '/main/bounty?customerId=0010000001');
  await expect(screen(page).locator('app-card-data')).toHaveText(
    /^\s*Comercios\/Oficinas\s*QE048213401\s*Pendiente\s*Prima: 1\.206,18\s€\s*Vencimiento: 14\.02\.2030\s*$/,
  );
  await button(page, 'Abrir QE048213401').tap();
  await expect
    .poll(async () => (await backend.posted('buildUrlWithToken')).map(({ body }) => body))
    .toMatchObject([{ url: expect.stringMatching(/^http[^?]*\/rec_receiptWeb\/receipt\?number=7$/) }]);
});

for (const { kind, opens } of [
  { kind: 'iphone', opens: ['system browser'] },
  { kind: 'android-phone', opens: ['download', 'viewer'] },
]) {
  test(`a client's policies open their pages and, on an ${kind}, their conditions`, async ({ page }) => {
    await page.addInitScript((played) => Object.assign(window, { device: { kind: played } }), kind);
    await openClient(page);
    await screen(page).getByRole('button', { name: 'Pólizas' }).tap();
    const card = screen(page).locator('app-card-data', { hasText: 'QU048213370' });
    const opened = () => page.evaluate(() => window.device.opened.map((one) => one.with));

    await card.getByRole('button', { name: 'Abrir' }).tap();
    await expect.poll(opened).toEqual(['system browser']);
    await card.getByRole('button', { name: 'Descargar' }).tap();
    if (kind === 'android-phone') await answer(page, 'descarga');
    await expect.poll(opened).toEqual(['system browser', ...opens]);

    await button(page, 'Volver').tap();
    await expect(screen(page).getByRole('heading', { name: 'Carmen Navarro' })).toBeVisible();
  });
}
