import type { Page } from '@playwright/test';
import { fromToday, spanishDay } from '../backend/dates.ts';
import { expect, test } from './fixtures';
import { answerOf, chooseAgent, goTo, openNotice, pause, screen, signIn } from './steps';

const ADD_TASK = 'task/addTask';
const LOOK_UP = 'getPersonalDataClient';

/** The back end counts its days on this machine. */
test.use({ timezoneId: Intl.DateTimeFormat().resolvedOptions().timeZone });

const clientName = (page: Page) => screen(page).getByRole('combobox', { name: 'Nombre del cliente' });
const field = (page: Page, name: string) => screen(page).getByLabel(name, { exact: true });
const modal = (page: Page) => page.locator('ion-modal.show-modal');
const create = (page: Page) => screen(page).getByRole('button', { name: 'Crear tarea' }).tap();

async function open(page: Page, query = ''): Promise<void> {
  await signIn(page, 'AGT0001');
  await chooseAgent(page, '01234');
  await goTo(page, '/main/home/tasks');
  await goTo(page, `/main/create-task${query}`);
}

async function choose(page: Page, list: string, option: string): Promise<void> {
  await screen(page).getByRole('combobox', { name: list, exact: true }).tap();
  await screen(page).getByRole('option', { name: option, exact: true }).tap();
}

async function pickClient(page: Page, search: string, name: string): Promise<void> {
  await clientName(page).fill(search);
  await screen(page).getByRole('button', { name: 'Nombre del cliente' }).tap();
  await screen(page).getByRole('option', { name }).tap();
  await expect(field(page, 'Correo electrónico')).not.toHaveValue('');
}

/** Says yes to the question that offers this refusal. */
async function accept(page: Page, refusal: string): Promise<void> {
  const question = page.locator('ion-alert').filter({ has: page.getByRole('button', { name: refusal }) });
  await pause(page);
  await question.getByRole('button', { name: 'Aceptar' }).tap();
}

async function attach(page: Page, source: string, name: string, type: string): Promise<void> {
  await page.evaluate(([name, type]) => window.device.answerWith(new File(['hola'], name, { type })), [
    name,
    type,
  ] as const);
  await screen(page).getByRole('button', { name: 'Adjuntar documentación' }).tap();
  await page.locator('ion-action-sheet').getByRole('button', { name: source }).tap();
  await expect(screen(page).getByRole('button', { name: `Eliminar ${name}` })).toBeVisible();
}

async function fillMoment(page: Page, day = spanishDay(fromToday(1)), hour = '9:30'): Promise<void> {
  await screen(page)
    .getByRole('combobox', { name: /^Fecha/ })
    .fill(day);
  await screen(page).getByRole('combobox', { name: 'Hora' }).fill(hour);
}

/** A task for nobody asks for the least. */
async function fillForNobody(page: Page): Promise<void> {
  await choose(page, 'Tipo de cliente', 'Otros');
  await choose(page, 'Tipo de tarea', 'Reunión con empleados');
  await fillMoment(page);
}

for (const { category, fill, questions, task } of [
  {
    category: 'Cliente',
    fill: (page: Page) => pickClient(page, 'nav', 'Carmen Navarro Ibáñez'),
    questions: ['Volver a la nota'],
    task: { taskCategory: 'CLI', taskType: 'LLACLI', customerId: '0010000001', cellphone: '630410222' },
  },
  {
    category: 'Cliente potencial',
    fill: (page: Page) => pickClient(page, 'arn', 'Gemma Arnau Coll'),
    questions: ['Volver a la nota'],
    task: { taskCategory: 'POT', taskType: 'LLAPOT', customerId: '0090000001' },
  },
  {
    category: 'No cliente',
    fill: async (page: Page) => {
      await field(page, 'Nombre').fill('Olga');
      await field(page, 'Primer apellido').fill('Prat');
      await field(page, 'Teléfono').fill('630410222');
    },
    questions: ['Volver a la nota', 'Cancelar'],
    task: { taskCategory: 'NCL', taskType: 'LLANCL', potentialName: 'Olga', customerId: '' },
  },
]) {
  test(`a task for a "${category}" is sent once, and stands among those of its day`, async ({
    page,
    backend,
  }) => {
    await open(page);
    await choose(page, 'Tipo de cliente', category);
    await fill(page);
    await choose(page, 'Tipo de tarea', 'Llamada');
    await field(page, 'Añadir comentario').fill('Renovar el seguro');
    await fillMoment(page, spanishDay(new Date()), '23:59');
    await create(page);
    for (const refusal of questions) await accept(page, refusal);
    await modal(page).getByRole('button', { name: 'Ir a Mis Tareas' }).tap();
    await expect(screen(page).getByText('3 / 13')).toBeVisible();
    expect((await backend.posted(ADD_TASK)).map(({ body }) => body)).toMatchObject([task]);
  });
}

test('a task that could not be created keeps its values and files, and is sent again as it was', async ({
  page,
  backend,
}) => {
  await page.addInitScript(() => Object.assign(window, { device: { kind: 'android-phone' } }));
  await open(page, '?cli=10000001&pot=false');
  await expect(clientName(page)).toHaveValue('Carmen Navarro Ibáñez');
  await choose(page, 'Tipo de tarea', 'Email');
  await fillMoment(page);
  await attach(page, 'Cámara', 'fachada.jpg', 'image/jpeg');
  await attach(page, 'Fotos desde galería', 'gato.jpg', 'image/jpeg');
  await attach(page, 'Documento', 'poliza.2030.pdf', 'application/pdf');
  await screen(page).getByRole('button', { name: 'Eliminar gato.jpg' }).tap();

  await backend.answer(ADD_TASK, { body: { status: 'KO' } });
  await backend.answer(ADD_TASK, { status: 500 });
  for (const hasDialog of [false, true]) {
    await create(page);
    if (hasDialog) await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).tap();
    await expect(modal(page).getByText('La tarea no se ha podido crear')).toBeVisible();
    await modal(page).getByRole('button', { name: 'Ir a la tarea' }).tap();
    await expect(modal(page)).toHaveCount(0);
  }
  await create(page);
  await modal(page).getByRole('button', { name: 'Ir al Calendario' }).tap();
  await expect(page).toHaveURL(/schedule/);

  const [first, ...others] = (await backend.posted(ADD_TASK)).map(({ body }) => body);
  expect(first).toMatchObject({
    customerId: '0010000001',
    documentListFreeTask: [{ filename: 'fachada.jpg' }, { filename: 'poliza.pdf' }],
  });
  expect(others).toEqual([first, first]);
});

test('files of one client never go out with the task of another', async ({ page, backend }) => {
  await open(page);
  await attach(page, 'Documento', 'dni.pdf', 'application/pdf');
  await fillForNobody(page);
  await create(page);
  await expect(modal(page).getByText('¡Acabas de crear una tarea!')).toBeVisible();
  expect((await backend.posted(ADD_TASK))[0].body).toMatchObject({
    taskCategory: 'OTR',
    documentListFreeTask: [],
    documentListDueDate: [],
  });
});

test('a task that is half filled in outlives another one, begun from a notice', async ({ page }) => {
  await open(page);
  await field(page, 'Añadir comentario').fill('Renovar el seguro');
  await openNotice(page, '500001');
  await screen(page).locator('tw-smart-menu').getByRole('button').tap();
  await screen(page).getByText('Añadir tarea / cliente').tap();
  await expect(clientName(page)).toHaveValue('Carmen Navarro Ibáñez');
  await page.goBack();
  await expect(screen(page).getByText('Historial')).toBeVisible();
  await page.goBack();
  await expect(field(page, 'Añadir comentario')).toHaveValue('Renovar el seguro');
});

test('only a client who was looked up counts, and whom the agent may see', async ({ page, backend }) => {
  await open(page, '?cli=90000006&pot=true');
  await expect(screen(page).getByText('Cliente dado de baja no consultable')).toBeVisible();

  // Francisco Javier Gutiérrez is a client of another agent.
  await choose(page, 'Tipo de cliente', 'Cliente');
  await clientName(page).fill('gutiérrez');
  await clientName(page).press('Enter');
  await expect(screen(page).getByText('No se han encontrado datos')).toBeVisible();

  await pickClient(page, 'nav', 'Carmen Navarro Ibáñez');
  await clientName(page).fill('Carmen Navarro');
  await create(page);
  await expect(screen(page).getByText('Debe realizar la búsqueda de cliente.')).toBeVisible();

  // This answer comes after the name was edited.
  await field(page, 'Correo electrónico').fill('');
  await backend.answer(LOOK_UP, { delay: 1500 });
  const answered = answerOf(page, LOOK_UP);
  await screen(page).getByRole('button', { name: 'Nombre del cliente' }).tap();
  await screen(page).getByRole('option').first().tap();
  await expect.poll(() => backend.posted(LOOK_UP)).toHaveLength(3);
  await clientName(page).fill('Andreu');
  await answered;
  await expect(field(page, 'Correo electrónico')).toHaveValue('');
});

test('a field tells what is wrong with it while the agent types', async ({ page }) => {
  await open(page);
  await field(page, 'Correo electrónico').fill('a');
  await expect(screen(page).getByText('Email no válido')).toBeVisible();
});

test('only types about policies that fall due are offered where the agent comes for one', async ({
  page,
  backend,
}) => {
  await backend.answer('getListaTiposPorCategoria', { status: 500 });
  await open(page, '?cli=10000001&pot=false&vr=true');
  await page.getByRole('button', { name: 'Aceptar' }).tap();
  // The list that failed is asked for again.
  await screen(page).getByRole('combobox', { name: 'Tipo de tarea' }).tap();
  await expect(screen(page).getByRole('option')).toHaveText([
    'Llamada vencimiento',
    'Visita vencimiento',
    'Email vencimiento',
  ]);
});

test('a task begun at a potential client is for that one', async ({ page, backend }) => {
  await open(page);
  await goTo(page, '/main/client-profile/null/0090000005');
  await screen(page).getByRole('button', { name: 'Crear' }).first().tap();
  await expect(clientName(page)).toHaveValue('Beatriz Olmedo Sáez');
  await screen(page).getByRole('combobox', { name: 'Tipo de tarea' }).tap();
  await expect(screen(page).getByRole('option')).toHaveCount(3);
  await screen(page).getByRole('option', { name: 'Llamada vencimiento' }).tap();
  await choose(page, 'Ramo', 'Hogar');
  await fillMoment(page);
  await create(page);
  await expect(modal(page).getByText('¡Acabas de crear una tarea!')).toBeVisible();
  expect((await backend.posted(ADD_TASK))[0].body).toMatchObject({
    taskCategory: 'POT',
    taskType: 'LVRPOT',
    customerId: '0090000005',
  });
});

test('a session that ends with the creation leads to the sign-in screen, with nothing over it', async ({
  page,
  backend,
}) => {
  await open(page);
  await fillForNobody(page);
  await backend.answer(ADD_TASK, { status: 403 });
  await create(page);
  await expect(field(page, 'Usuario')).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(page.locator('ion-modal')).toHaveCount(0);
});

test('the field in use and both buttons can be reached above the keyboard of a small phone', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await open(page);
  for (const name of ['Correo electrónico', 'Añadir comentario']) {
    await field(page, name).tap();
    // A slow phone shows it late.
    await page.waitForTimeout(800);
    await page.setViewportSize({ width: 360, height: 370 });
    await page.evaluate(() => window.device.set({ keyboard: true }));
    await expect(field(page, name)).toBeInViewport({ ratio: 1 });
    for (const button of ['Crear tarea', 'Cancelar'])
      await screen(page).getByRole('button', { name: button }).tap({ trial: true });
    await page.setViewportSize({ width: 360, height: 640 });
    await page.evaluate(() => window.device.set({ keyboard: false }));
  }
});
