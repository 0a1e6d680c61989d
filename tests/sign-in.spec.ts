import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { goTo, pause, sendCredentials, signIn } from './steps';

const CONFIGURATION = 'login/getConfigurationData';
const LOGIN = 'login/login';

const PHONE = { kind: 'android-phone', screenLock: true, biometrics: 'TOUCH', enrolled: true };

/** Starts the app on a device that may keep things from before; a reload leaves it as it is. */
async function start(page: Page, state: object = { screenLock: true }, kept: Record<string, string> = {}) {
  await page.addInitScript(
    ([device, entries]) => {
      Object.assign(window, { device });
      if (!sessionStorage['isSetUp']) Object.assign(localStorage, entries);
      sessionStorage['isSetUp'] = true;
    },
    [state, { 'device:values:isFirstInstall': 'false', ...kept }] as const,
  );
  await page.goto('/');
}

/** What a device keeps of a user who signs in by finger or face. */
const enrolled = (user: string, lastUser = user) => ({
  'device:values:biometricValidation': 'true',
  'device:secure:orlinda:loginUser': lastUser,
  'device:secure:orlinda:loginPassword': 'Agente2026',
  [`device:passwords:${user}`]: 'Agente2026',
});

const kept = (page: Page, key: string) => page.evaluate((name) => localStorage[`device:${name}`], key);
const dialog = (page: Page, text: string) => page.locator('ion-alert').filter({ hasText: text });
const userCode = (page: Page) => page.getByLabel('Usuario', { exact: true });

test('the form can be sent only with a whole user code and a password', async ({ page }) => {
  await start(page);
  const next = page.getByRole('button', { name: 'Siguiente' });
  await page.getByLabel('Contraseña', { exact: true }).fill('Agente2026');
  await userCode(page).fill('AGT001');
  await expect(next).toBeHidden();
  await userCode(page).fill('AGT0001');
  await expect(next).toBeVisible();
});

test('the first tap counts, however early a password manager fills the form in', async ({
  page,
  backend,
}) => {
  await page.addInitScript(() => {
    const fillAndTap = () => {
      const next = document.getElementById('login_continue');
      if (next?.checkVisibility({ visibilityProperty: true })) {
        next.click();
        return;
      }
      for (const [index, field] of document.querySelectorAll('input').entries()) {
        field.value = ['AGT0002', 'Agente2026'][index];
        field.dispatchEvent(new Event('input'));
      }
      requestAnimationFrame(fillAndTap);
    };
    fillAndTap();
  });
  await start(page);
  await expect.poll(() => backend.posted(LOGIN)).toHaveLength(1);
});

for (const { user, password, permission, says } of [
  { user: 'AGT0001', password: 'Agente2025', says: 'USUARIO O CONTRASEÑA INCORRECTOS' },
  { user: 'NOP0001', password: 'Agente2026', says: 'no tiene la operativa correcta' },
  { user: 'AGT0002', password: 'Agente2026', permission: {}, says: 'no tiene la operativa correcta' },
]) {
  test(`${user} with ${password} stays on the screen and reads "${says}"`, async ({ page, backend }) => {
    if (permission) await backend.answer('operationAllowed', { body: permission });
    await start(page);
    await sendCredentials(page, user, password);
    await expect(dialog(page, says)).toBeVisible();
    await dialog(page, says).getByRole('button', { name: 'Aceptar' }).click();
    await expect(dialog(page, says)).toHaveCount(0);
    await expect(page).toHaveURL(/\/login$/);
    await expect(userCode(page)).toHaveValue(user);
  });
}

test('a version that is too old is told to update at every attempt, and signs nobody in', async ({
  page,
  backend,
}) => {
  await backend.answer(CONFIGURATION, { body: { version: '1.10.0' } });
  await start(page, PHONE);
  const update = dialog(page, 'no dispones de la última versión');
  await update.getByRole('button', { name: 'Cerrar' }).click();
  await expect(update).toHaveCount(0);
  await sendCredentials(page, 'AGT0001');
  await update.getByRole('button', { name: 'Actualizar' }).click();
  await expect
    .poll(() => page.evaluate(() => window.device.opened))
    .toEqual([{ with: 'store', what: 'com.velmora.agentes' }]);
  expect(await backend.posted(LOGIN)).toEqual([]);
});

test('after a failed configuration call the next attempt asks again and signs in', async ({
  page,
  backend,
}) => {
  await backend.answer(CONFIGURATION, { status: 500 });
  await start(page);
  await dialog(page, 'Ha habido un problema').getByRole('button', { name: 'Aceptar' }).click();
  await sendCredentials(page, 'AGT0001');
  await expect(page).toHaveURL(/\/agent-code$/);
});

test('a late configuration leaves the code that is being typed, and nobody has to wait for it', async ({
  page,
  backend,
}) => {
  await backend.answer(CONFIGURATION, { delay: 4000 });
  const configured = page.waitForResponse(/getConfigurationData/);
  await start(page, PHONE, enrolled('AGT0001'));
  await userCode(page).fill('EMP');
  await expect(page.getByRole('button', { name: 'Touch ID' })).toBeVisible();
  await configured;
  await page.waitForTimeout(500);
  await expect(userCode(page)).toHaveValue('EMP');
  expect(await backend.posted(LOGIN)).toEqual([]);
});

test('a refused sign-in call can be tried again, and the console learns neither password nor token', async ({
  page,
  backend,
}) => {
  const lines: string[] = [];
  page.on('console', (message) => lines.push(message.text()));
  await start(page);
  await backend.answer(LOGIN, { status: 7 });
  await sendCredentials(page, 'AGT0001');
  await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await page.getByRole('button', { name: 'Siguiente' }).click();
  await expect(page).toHaveURL(/\/agent-code$/);

  const [profile] = await backend.posted('login/getAgentProfile');
  const token = String(profile.headers['authorization']).replace('Bearer ', '');
  expect(token).toMatch(/^AGT0001-[\w-]{36}$/);
  expect(lines.join('\n')).not.toMatch(new RegExp(`Agente2026|${token}`));
});

test('a phone offers to sign in by finger; who accepts is signed in by it the next time', async ({
  page,
  backend,
}) => {
  await start(page, PHONE);
  await sendCredentials(page, 'AGT0001');
  await dialog(page, '¿Quieres usar Touch ID?').getByRole('button', { name: 'Aceptar' }).click();
  await expect(page).toHaveURL(/\/agent-code$/);
  expect(await kept(page, 'values:biometricValidation')).toBe('true');

  await page.goto('/');
  await expect(page).toHaveURL(/\/agent-code$/);
  expect(await backend.posted(LOGIN)).toHaveLength(2);
});

test('who signs out stays out, and reads nothing of a client before signing in again', async ({
  page,
  backend,
}) => {
  await backend.answer('checkNotificationsStatusHandler', { body: { notificationStatus: '1' }, times: 9 });
  await start(page, PHONE, enrolled('AGT0002'));
  await page.getByRole('button', { name: 'Entrar' }).click();
  await page.locator('#burger_menu:visible').click();
  const notice = page.getByRole('alert').filter({ hasText: 'Ana Gil' });
  const deliver = () => page.evaluate(() => window.device.deliver({ title: 'Ana Gil', message: 'Visita' }));
  await expect(async () => {
    await deliver();
    await expect(notice).toBeVisible({ timeout: 500 });
  }).toPass();

  await page.getByText('Cerrar sesión').click();
  await expect(userCode(page)).toHaveValue('AGT0002');
  await deliver();
  await page.waitForTimeout(500);
  await expect(notice).toHaveCount(0);
  await expect(page).toHaveURL(/\/login$/);
  expect(await backend.posted(LOGIN)).toHaveLength(1);

  await sendCredentials(page, 'AGT0002', 'Agente2025');
  await dialog(page, 'CONTRASEÑA').getByRole('button', { name: 'Aceptar' }).click();
  await page.getByRole('button', { name: 'Touch ID' }).click();
  await expect(page).toHaveURL(/\/tasks$/);
  await expect(notice).toBeVisible();
});

for (const { lasted, checks } of [
  { lasted: '00:20', checks: 1 },
  { lasted: '02:00', checks: 2 },
]) {
  test(`a session that is refused after ${lasted} is the last of ${checks} begun by finger`, async ({
    page,
    backend,
  }) => {
    await page.clock.install();
    await start(page, PHONE, enrolled('AGT0002'));
    await expect(page).toHaveURL(/\/landing$/);
    await page.clock.fastForward(lasted);
    await backend.answer('getMediatorData', { status: 403 });
    await page.getByRole('button', { name: 'Entrar' }).click();
    await expect.poll(() => backend.posted(LOGIN)).toHaveLength(checks);
    if (checks > 1) return;
    const finger = page.getByRole('button', { name: 'Touch ID' });
    await expect(finger).toBeVisible();
    await page.waitForTimeout(1000);
    expect(await backend.posted(LOGIN)).toHaveLength(1);
    await finger.click();
    await expect(page).toHaveURL(/\/tasks$/);
  });
}

for (const operation of [LOGIN, 'operationAllowed', 'getAgentProfile']) {
  test(`who is kept out by a 401 of ${operation} is told so, and can try again`, async ({
    page,
    backend,
  }) => {
    await backend.answer(operation, { status: 401 });
    await start(page);
    await sendCredentials(page, 'AGT0001');
    const refusal = dialog(page, 'no es posible realizar la operación');
    await refusal.getByRole('button', { name: 'Aceptar' }).click();
    await expect(refusal).toHaveCount(0);
    await page.getByRole('button', { name: 'Siguiente' }).click();
    await expect(page).toHaveURL(/\/agent-code$/);
  });
}

for (const { user, operation } of [
  { user: 'NOP0001' },
  { user: 'AGT0001', operation: 'operationAllowed' },
  { user: 'AGT0001', operation: 'getAgentProfile' },
]) {
  test(`${user}, kept out by ${operation ?? 'a missing right'}, opens nothing of the last user's`, async ({
    page,
    backend,
  }) => {
    await signIn(page, 'AGT0002');
    await goTo(page, '/main/task-detail/500001/OP/true');
    await goTo(page, '/login');

    if (operation) await backend.answer(operation, { status: 500 });
    await sendCredentials(page, user);
    await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
    await expect(page.locator('ion-alert')).toHaveCount(0);
    const before = (await backend.posted('getDetailTask')).length;
    await page.goBack();
    await page.waitForTimeout(1000);
    await expect(page).toHaveURL(/\/login$/);
    expect(await backend.posted('getDetailTask')).toHaveLength(before);
  });
}

test('who declines the offer is not asked again', async ({ page }) => {
  await start(page, { ...PHONE, kind: 'iphone', biometrics: 'FACE' });
  await sendCredentials(page, 'AGT0001');
  await dialog(page, '¿Quieres usar Face ID?').getByRole('button', { name: 'Cancelar' }).click();
  await expect(page).toHaveURL(/\/agent-code$/);

  await page.goto('/');
  await expect(userCode(page)).toHaveValue('AGT0001');
  await expect(page.getByRole('button', { name: 'Face ID' })).toHaveCount(0);
  await sendCredentials(page, 'AGT0001');
  await expect(page).toHaveURL(/\/agent-code$/);
});

test('an enrolment that fails says why, goes on, and leaves no button behind', async ({ page }) => {
  await start(page, { ...PHONE, enrolled: false });
  await sendCredentials(page, 'AGT0001');
  await dialog(page, '¿Quieres usar Touch ID?').getByRole('button', { name: 'Aceptar' }).click();
  for (const says of ['No ha sido posible la autentificación', 'no tiene ninguna huella registrada']) {
    await pause(page);
    await dialog(page, says).getByRole('button', { name: 'Aceptar' }).click();
  }
  await expect(page).toHaveURL(/\/agent-code$/);
  expect(await kept(page, 'values:biometricValidation')).toBe('false');
});

test('on a new phone, which got the settings but no password, the offer comes again in place of a button', async ({
  page,
}) => {
  await start(page, PHONE, { 'device:values:biometricValidation': 'true' });
  await sendCredentials(page, 'AGT0001');
  await expect(page.getByRole('button', { name: 'Touch ID' })).toHaveCount(0);
  await dialog(page, '¿Quieres usar Touch ID?').getByRole('button', { name: 'Aceptar' }).click();
  await expect(page).toHaveURL(/\/agent-code$/);
  await page.goto('/');
  await expect(page).toHaveURL(/\/agent-code$/);
});

test('a refused check leaves the form to type in, and its button asks for another', async ({ page }) => {
  await start(page, { ...PHONE, passesCheck: false }, enrolled('AGT0001'));
  await expect(userCode(page)).toHaveValue('AGT0001');
  await expect(page).toHaveURL(/\/login$/);
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await page.evaluate(() => window.device.set({ passesCheck: true }));
  await page.getByRole('button', { name: 'Touch ID' }).click();
  await expect(page).toHaveURL(/\/agent-code$/);
});

test("another user's finger sends that user's own password, and switches the biometric sign-in off", async ({
  page,
  backend,
}) => {
  await start(
    page,
    { ...PHONE, passesCheck: false },
    {
      ...enrolled('AGT0002', 'AGT0001'),
      'device:passwords:AGT0001': 'OfTheFirst1',
      'device:secure:orlinda:loginPassword': 'OfTheFirst1',
    },
  );
  await expect(userCode(page)).toHaveValue('AGT0001');
  await userCode(page).fill('AGT0002');
  await page.evaluate(() => window.device.set({ passesCheck: true }));
  await page.getByRole('button', { name: 'Touch ID' }).click();
  await expect(page).not.toHaveURL(/\/login$/);
  const [{ body }] = await backend.posted(LOGIN);
  expect(body).toMatchObject({ user: 'AGT0002', password: 'Agente2026' });
  expect(await kept(page, 'values:biometricValidation')).toBe('false');
});

test('a tablet is offered nothing', async ({ page }) => {
  await start(page, { ...PHONE, kind: 'android-tablet' });
  await sendCredentials(page, 'AGT0001');
  await expect(page).toHaveURL(/\/agent-code$/);
  await expect(page.locator('ion-alert')).toHaveCount(0);
  expect(await kept(page, 'values:biometricValidation')).toBeUndefined();
});

test('a phone without a screen lock is warned once and keeps no credentials', async ({ page }) => {
  await start(page, { kind: 'android-phone' });
  await sendCredentials(page, 'AGT0001');
  await dialog(page, 'no tiene activado código').getByRole('button', { name: 'Aceptar' }).click();
  await expect(page).toHaveURL(/\/agent-code$/);
  await signIn(page, 'AGT0001');
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('Agente2026');
});

test('the information menu opens outside pages and offers emergency calls', async ({ page }) => {
  await start(page, PHONE);
  await page.locator('#login_menu').click();
  const opened = () => page.evaluate(() => window.device.opened.map(({ what }) => what));
  await page.getByRole('button', { name: 'Guías' }).click();
  await page.getByRole('button', { name: 'Guía de talleres' }).click();
  await expect.poll(opened).toEqual([expect.stringMatching(/garages$/)]);

  await page.getByRole('button', { name: 'Servicios' }).click();
  await page.getByRole('button', { name: 'Teléfonos de emergencia' }).click();
  await page.getByRole('button', { name: 'Policía' }).click();
  await page.getByRole('button', { name: 'Llamar' }).click();
  await expect.poll(opened).toEqual([expect.stringMatching(/garages$/), '091']);
});
