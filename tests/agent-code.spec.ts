import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { answerOf, goTo, hold, screen, sendCredentials, signIn } from './steps';

const SCOPES = 'login/getScopes';

const field = (page: Page, name: string) => screen(page).getByRole('combobox', { name });
const row = (page: Page, name: string | RegExp) => screen(page).getByRole('option', { name });
const button = (page: Page, name: string) => screen(page).getByRole('button', { name });

async function pick(page: Page, level: string, name: string): Promise<void> {
  await field(page, level).tap();
  await row(page, name).tap();
}

/** The agent for whom the landing screen asks its banners. */
async function greetedAgent(page: Page, backend: { posted(name: string): Promise<{ body: unknown }[]> }) {
  await expect(page).toHaveURL(/\/landing$/);
  await expect(screen(page).getByRole('button', { name: /^Banner 1/ })).toBeVisible();
  return (await backend.posted('getBannerImagesUrl')).at(-1)!.body;
}

test('an agent with one code is greeted at once and goes on to the tasks', async ({ page }) => {
  await signIn(page, 'AGT0002');
  await expect(screen(page).getByText('Javier Ortega Ruiz')).toBeVisible();
  await button(page, 'Entrar').tap();
  await expect(page).toHaveURL(/\/main\/home\/tasks$/);
});

test('users without any code are told so', async ({ page, backend }) => {
  const message = 'Tu usuario no tiene asignado ningún código de mediador';
  const profile = (tipo: string, ambitos?: []) => ({ body: { data: { perfil: { tipo }, ambitos } } });
  await backend.answer('login/getAgentProfile', profile('EM', []));
  await signIn(page, 'EMP0001');
  await expect(screen(page).getByText(message)).toBeVisible();

  await backend.answer('login/getAgentProfile', profile('AG', []));
  await signIn(page, 'AGT0002');
  await button(page, 'Entrar').tap();
  await expect(page.locator('app-tasks').getByText(message)).toBeVisible();
  expect(await backend.posted('getPriorityTasksByMediatorService')).toEqual([]);

  await backend.answer('login/getAgentProfile', profile('AG'));
  await page.goto('/');
  await sendCredentials(page, 'AGT0002');
  await expect(page.locator('ion-alert')).toContainText(message);
  await expect(page).toHaveURL(/\/login$/);
});

test('a banner without its picture is left out', async ({ page, backend }) => {
  const bannerImagesUrl = ['banner1-mediador', 'missing', 'banner3-mediador'].map((name) => ({
    image: `assets/img/${name}.png`,
    link: name,
  }));
  await backend.answer('getBannerImagesUrl', { body: { bannerImagesUrl } });
  await signIn(page, 'AGT0002');
  await expect(screen(page).getByRole('img', { name: /^Banner/ })).toHaveCount(2);
});

test('an agent with two codes chooses one of them, and no other', async ({ page, backend }) => {
  await signIn(page, 'AGT0001');
  await expect(row(page, /^\d/)).toHaveText(['01234-Lucía Ferrer Molina', '05678-Ferrer y Asociados']);

  for (const [text, message] of [
    ['', 'Selecciona un código de mediador'],
    ['04321', 'No se ha encontrado ningún agente'],
  ] as const) {
    await field(page, 'Introducir código').fill(text);
    await button(page, 'Continuar').tap();
    await expect(page.locator('ion-alert')).toContainText(message);
    await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).tap();
    await expect(page.locator('ion-alert')).toHaveCount(0);
  }
  expect(await backend.posted(SCOPES)).toEqual([]);

  await field(page, 'Introducir código').fill('');
  await row(page, '01234').tap();
  await field(page, 'Introducir código').tap();
  await page.keyboard.press('Backspace');
  await row(page, '05678').tap();
  await button(page, 'Continuar').tap();
  expect(await greetedAgent(page, backend)).toEqual({ userType: 'APC', mediatorCode: '05678' });
  await expect(screen(page).getByText('Ferrer y Asociados')).toBeVisible();
});

test('staff narrow territory, branch office and commercial, and pick a mediator', async ({
  page,
  backend,
}) => {
  await signIn(page, 'EMP0001');
  await pick(page, 'Territorial', 'Madrid');
  await field(page, 'Territorial').tap();
  await page.keyboard.press('Backspace');
  await row(page, 'Cataluña').tap();
  await pick(page, 'Sucursal', 'Eixample');
  await pick(page, 'Comercial', '302');
  await expect(row(page, /^\d/)).toHaveText(['02245-Montserrat Soler Pla']);
  await row(page, '02245').tap();
  await button(page, 'Continuar').tap();
  expect(await greetedAgent(page, backend)).toEqual({ userType: 'MEDIADOR', mediatorCode: '02245' });
});

test('staff type a code, which is looked up', async ({ page, backend }) => {
  await signIn(page, 'EMP0001');
  await button(page, 'Selección código').tap();
  await field(page, 'Introducir código').fill('99999');
  await field(page, 'Introducir código').press('Enter');
  await expect(page.locator('ion-alert')).toContainText('No se ha encontrado ningún agente');
  await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).tap();

  await field(page, 'Introducir código').fill('08 055');
  await button(page, 'Continuar').tap();
  expect(await greetedAgent(page, backend)).toEqual({ userType: 'APC', mediatorCode: '08055' });
});

test('only the mediators of the area chosen last are offered, however late an earlier answer', async ({
  page,
  backend,
}) => {
  await signIn(page, 'EMP0001');
  await backend.answer(SCOPES, { delay: 1500 });
  const answered = answerOf(page, SCOPES);
  await pick(page, 'Territorial', 'Cataluña');
  await pick(page, 'Sucursal', 'Girona');
  await expect.poll(() => backend.posted(SCOPES)).toHaveLength(1);

  await button(page, 'Selección ámbitos').tap();
  await field(page, 'Territorial').tap();
  await page.keyboard.press('Backspace');
  await row(page, 'Madrid').tap();
  await pick(page, 'Sucursal', 'Alcalá');
  await expect(row(page, /^\d/)).toHaveText(['06120-Beatriz Campos Vega']);
  await answered;
  await expect(row(page, /^\d/)).toHaveText(['06120-Beatriz Campos Vega']);
});

test('a cancelled change of agent changes nothing, a confirmed one changes the agent everywhere', async ({
  page,
  backend,
}) => {
  await signIn(page, 'AGT0001');
  await row(page, '05678').tap();
  await button(page, 'Continuar').tap();
  const before = await greetedAgent(page, backend);

  await button(page, 'Entrar').tap();
  await expect(page).toHaveURL(/\/main\/home\/tasks$/);
  await goTo(page, '/agent-code');
  await row(page, '01234').tap();
  await button(page, 'Cancelar').tap();
  await expect(page).toHaveURL(/\/main\/home\/tasks$/);
  await goTo(page, '/landing');
  expect(await greetedAgent(page, backend)).toEqual(before);

  await goTo(page, '/agent-code');
  await row(page, '01234').tap();
  await button(page, 'Aceptar').tap();
  await expect(page).toHaveURL(/\/main\/home\/tasks$/);
  await expect
    .poll(async () => (await backend.posted('getPriorityTasksByMediatorService')).at(-1)?.body)
    .toEqual({ listMediatorCode: [1234] });
  await goTo(page, '/landing');
  expect(await greetedAgent(page, backend)).toEqual({ userType: 'MEDIADOR', mediatorCode: '01234' });
});

test('a sign-in that the back end ended leaves no agent to the next user', async ({ page, backend }) => {
  await signIn(page, 'AGT0001');
  await backend.answer('login/checkUserFuncionality', { status: 403 });
  const profile = await hold(page, 'login/getAgentProfile');
  const answered = answerOf(page, 'login/getAgentProfile');
  await page.goto('/');
  await sendCredentials(page, 'AGT0001');
  await profile.arrived();
  await expect(button(page, 'Siguiente')).toBeEnabled();
  profile.answer();
  await answered;
  await sendCredentials(page, 'AGT0002');
  expect(await greetedAgent(page, backend)).toMatchObject({ mediatorCode: '04321' });
});
