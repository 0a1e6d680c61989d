import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { chooseAgent, goTo, screen, signIn } from './steps';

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
  await page.mouse.move(5, 400);
  await page.mouse.down();
  await page.mouse.move(350, 400, { steps: 10 });
  await page.mouse.up();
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
  expect(updates[2]!.body).toEqual({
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

  await button(page, 'Editar').click();
  await field(page, 'Email').fill('nobody@example.org');
  await button(page, 'Volver').click();
  await dialog(page).getByRole('button', { name: 'Salir' }).click();
  await expect(page).toHaveURL(CARMEN);
  expect(await backend.posted(UPDATE)).toHaveLength(1);
});

test('staff without the permission read what they can not change', async ({ page }) => {
  await start(page, 'EMP0002');
  await openData(page, CARMEN);
  await button(page, 'Editar').click();
  await expect(screen(page).getByRole('textbox')).toHaveCount(0);
});
