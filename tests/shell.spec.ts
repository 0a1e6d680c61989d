import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { chooseAgent, goTo, loseCode, screen, sendCredentials, signIn } from './steps';

const PHONE = { kind: 'iphone', model: 'iPhone14,5', screenLock: true } as const;
const STATUS = 'checkNotificationsStatusHandler';
const REGISTRATION = 'registerDeviceHandler';
const CONFIGURATION = 'login/getConfigurationData';
const configuration = {
  version: '1.0.0',
  showMiCorvanta: false,
  showWellgrid: false,
  showTarjetaVisita: true,
};

/** Signs a user in on a phone and goes on to the tasks tab. */
async function enter(page: Page, user: string, agent?: string, phone: object = PHONE): Promise<void> {
  await page.addInitScript((device) => Object.assign(window, { device }), phone);
  await signIn(page, user);
  if (user.startsWith('EMP')) await page.getByRole('button', { name: 'Selección código' }).click();
  if (agent) await chooseAgent(page, agent);
  await screen(page).getByRole('button', { name: 'Entrar' }).click();
  await expect(page).toHaveURL('/main/home/tasks');
}

const sideMenu = (page: Page) => page.locator('ion-menu');
const smartMenu = (page: Page) => page.locator('tw-smart-menu');
const tabs = (page: Page) => page.locator('tw-bottom-navigation-bar');

async function openSideMenu(page: Page): Promise<void> {
  await page.locator('#burger_menu:visible').click();
  await expect(sideMenu(page)).toHaveClass(/show-menu/);
}

const lastOpened = (page: Page) => page.evaluate(() => window.device.opened.at(-1));

test.describe('with a decision about notifications', () => {
  test.beforeEach(({ backend }) => backend.answer(STATUS, { body: { notificationStatus: '1' }, times: 99 }));

  const CARD = 'Tarjeta de visita';
  const CREATE = 'Añadir tarea / cliente';
  const PERFORMANCE = 'Mis Objetivos';
  for (const { user, agent, type, offers } of [
    { user: 'AGT0001', agent: '05678', type: 'an agent', offers: [CARD, CREATE, PERFORMANCE, 'change'] },
    { user: 'AGT0002', type: 'an agent with one code', offers: [CARD, CREATE, PERFORMANCE] },
    { user: 'EMP0001', agent: '04321', type: 'staff', offers: [PERFORMANCE, 'change'] },
    { user: 'OFI0001', type: 'an office', offers: [CREATE] },
  ]) {
    test(`${type} is offered what the user type allows`, async ({ page, backend }) => {
      await backend.answer(CONFIGURATION, { body: { ...configuration, showTarjetaVisita: false } });
      await enter(page, user, agent);
      const offered = (name: string) => (offers.includes(name) ? [name] : []);

      await expect(tabs(page).getByRole('button')).toHaveText([
        'Mis Tareas',
        'Mi Agenda',
        'Mis Planes',
        ...offered(PERFORMANCE),
      ]);

      await smartMenu(page).getByRole('button').click();
      await expect(smartMenu(page).getByRole('listitem')).toHaveText([
        'Acceso Portal Agente',
        'Cotizadores',
        'Buscar cliente',
        ...offered(CREATE),
        'Gestor Precontractual',
        'Planificador financiero',
      ]);
      await smartMenu(page).getByRole('button').last().click();

      await openSideMenu(page);
      await expect(sideMenu(page).locator('app-menu-option')).toHaveText([
        'Inicio',
        'Mis Operaciones liberadas',
        'Mi Planificador financiero',
        'Mi Gestor precontractual',
        'Mi Configuración',
        'Mis siniestros',
        'OVEX',
        ...offered(CARD),
        'Quillor',
        'Cerrar sesión',
      ]);
      await expect(sideMenu(page).getByText(agent ?? /^0/)).toBeVisible();
      const change = sideMenu(page).getByRole('button', { name: 'Cambiar de agente' });
      await expect(change).toBeVisible({ visible: offers.includes('change') });
    });
  }

  test('web tools open through a link that the back end signs for the agent', async ({
    page,
    backend,
    baseURL,
  }) => {
    await enter(page, 'AGT0002');
    const planner = 'lif_advisorDesignWeb/?om=7d0e3a38.16632605291.-7ff1';
    const projects = 'uwr_commonWeb/?om=dab9647.16632605c3e.-7fe8';
    const portal = 'arq_corvanetPortalFormWeb/MediadorExPortal.po?initWithOpenMenu=true&mediatorCode=04321';
    const report = 'adm_commonWeb/mvc/powerBIEmbeddedReport?idPbi=AGHB&mediatorCode=04321';
    const expected: string[] = [];

    /** The address that was signed last, and opened. */
    async function expectOpened(path: string): Promise<void> {
      expected.push(`${baseURL}/${path}`);
      await expect
        .poll(async () =>
          (await backend.posted('buildUrlWithToken')).map(({ body }) => (body as { url: string }).url),
        )
        .toEqual(expected);
      await expect
        .poll(() => lastOpened(page))
        .toEqual({ with: 'system browser', what: expect.stringMatching(/[?&]token=[\w-]{36}/) });
      await expect(page.locator('tw-modal .modal')).toHaveCount(0);
    }

    for (const [entry, path] of [
      ['Mi Planificador financiero', planner],
      ['Mi Gestor precontractual', projects],
      ['Mis siniestros', 'cla_commercialWeb/mvc/myClaims?mediatorCode=04321'],
      ['Tarjeta de visita', 'webapps/agentCard/#/home/04321'],
    ]) {
      await openSideMenu(page);
      await sideMenu(page).getByText(entry).click();
      await expectOpened(path);
      await expect(sideMenu(page)).not.toHaveClass(/show-menu/);
    }
    for (const [entry, path] of [
      ['Acceso Portal Agente', portal],
      ['Gestor Precontractual', projects],
      ['Planificador financiero', planner],
    ]) {
      await smartMenu(page).getByRole('button').click();
      await smartMenu(page).getByText(entry).click();
      await expectOpened(path);
    }
    await tabs(page).getByText('Mis Objetivos').click();
    await expectOpened(report);
    await expect(page).toHaveURL('/main/home/tasks');
  });

  test('the menus lead to the other screens, and their way back to the tasks', async ({ page }) => {
    await enter(page, 'AGT0002');
    for (const [entry, path] of [
      ['Cotizadores', '/main/quotes'],
      ['Buscar cliente', '/main/clientSearch'],
      ['Añadir tarea / cliente', '/main/create-task'],
    ]) {
      await smartMenu(page).getByRole('button').click();
      await smartMenu(page).getByText(entry).click();
      await expect(page).toHaveURL(path);
      await expect(smartMenu(page)).toHaveCount(0);
      // An impatient second tap must not leave the tasks too.
      await page.getByRole('button', { name: 'Volver' }).dblclick();
      await expect(page).toHaveURL('/main/home/tasks');
      await expect(page.locator('#main-container > .ion-page')).toHaveCount(1);
    }

    await openSideMenu(page);
    await sideMenu(page).getByText('Mis Operaciones liberadas').click();
    await expect(page).toHaveURL('/main/home/see-all/true');
    await expect(tabs(page)).toHaveCount(0);
    await expect(page.locator('#search_client')).toHaveCount(0);
    await openSideMenu(page);
    await expect(sideMenu(page).locator('.lit')).toHaveText(['Inicio', 'Mis Operaciones liberadas']);
    await sideMenu(page).getByRole('button', { name: 'Cerrar menú' }).click();
    await expect(sideMenu(page)).not.toHaveClass(/show-menu/);
    await page.locator('app-home #return').click();
    await expect(page).toHaveURL('/main/home/tasks');

    await openSideMenu(page);
    await sideMenu(page).getByText('Mi Configuración').click();
    await expect(page).toHaveURL('/main/settings');
  });

  test('steps to and fro that overtake each other end in front of the tasks', async ({ page }) => {
    await enter(page, 'AGT0002');
    // All steps fall into the first one's animation, on a screen that is drawn anew in every frame.
    const animations = await page.context().newCDPSession(page);
    await animations.send('Animation.enable');
    await animations.send('Animation.setPlaybackRate', { playbackRate: 0.1 });
    await page.locator('#burger_menu').evaluate((button: HTMLButtonElement) => {
      const redraw = () => {
        button.disabled = !button.disabled;
        requestAnimationFrame(redraw);
      };
      redraw();
    });
    for (let step = 0; step < 4; step++) {
      await sideMenu(page).getByText('Mi Configuración').dispatchEvent('click');
      await page.waitForURL('/main/settings');
      await page.goBack();
    }
    await animations.send('Animation.setPlaybackRate', { playbackRate: 5 });
    await expect(page.locator('#main-container > .ion-page')).toHaveCount(1);
    await expect(tabs(page).getByText('Mis Tareas')).toBeVisible();
  });

  test('another app opens where it is installed, else its page in the store', async ({ page }) => {
    await enter(page, 'AGT0002', undefined, { ...PHONE, installedApps: ['ovex://'] });
    for (const [entry, opened] of [
      ['OVEX', { with: 'app', what: 'ovex://' }],
      ['Quillor', { with: 'store', what: '1500000003' }],
    ] as const) {
      await openSideMenu(page);
      await sideMenu(page).getByText(entry).click();
      await expect.poll(() => lastOpened(page)).toEqual(opened);
      await expect(sideMenu(page)).not.toHaveClass(/show-menu/);
    }
  });

  test('the agenda opens once its help has been read', async ({ page }) => {
    await enter(page, 'AGT0002');
    await tabs(page).getByText('Mi Agenda').click();
    await expect(page).toHaveURL('/main/home/schedule-info');

    await page.evaluate(() => (localStorage['device:values:scheduleInfoRead'] = 'true'));
    await goTo(page, '/main/home/portfolio');
    await tabs(page).getByText('Mi Agenda').click();
    await expect(page).toHaveURL('/main/home/schedule');
    await expect(page.locator('app-home').getByText('Mi agenda', { exact: true }).first()).toBeVisible();
  });

  test('the bar marks the tab that is open, whatever led there', async ({ page }) => {
    await loseCode(page, 'app-portfolio');
    await enter(page, 'AGT0002');
    const marked = tabs(page).locator('[aria-current]');
    await tabs(page).getByText('Mis Planes').click();
    await page.locator('ion-alert').getByRole('button', { name: 'Aceptar' }).click();
    await expect(marked).toHaveText('Mis Tareas');

    await page.unrouteAll({ behavior: 'wait' });
    await tabs(page).getByText('Mis Planes').click();
    await expect(page).toHaveURL('/main/home/portfolio');
    await expect(marked).toHaveText('Mis Planes');
    await openSideMenu(page);
    await sideMenu(page).getByText('Inicio').click();
    await expect(marked).toHaveText('Mis Tareas');
  });

  test('no request carries a token after signing out', async ({ page, backend }) => {
    await enter(page, 'AGT0002');
    await openSideMenu(page);
    const before = (await backend.posted()).length;
    await sideMenu(page).getByText('Cerrar sesión').click();
    await expect(page).toHaveURL('/login');
    await expect(page.locator('app-main')).toHaveCount(0);

    await sendCredentials(page, 'AGT0002', 'wrong');
    await page.getByRole('button', { name: 'Aceptar' }).click();
    const later = (await backend.posted()).slice(before);
    expect(later.map(({ operation }) => operation).join()).toContain('login/login');
    expect(later.filter(({ headers }) => headers['authorization'])).toEqual([]);
  });

  test('the quoting tools stand in their own order and open for the agent', async ({
    page,
    backend,
    baseURL,
  }) => {
    await backend.answer('loadEnabledQuotes', {
      body: { enabledQuotesList: ['RISK', 'HEALTH', 'accident'] },
    });
    await enter(page, 'AGT0002');
    await goTo(page, '/main/quotes');
    const tiles = page.locator('app-quotes .tiles button');
    await expect(tiles).toHaveText(['Salud', 'Vida riesgo']);
    await tiles.last().click();
    await expect
      .poll(async () => (await backend.posted('buildUrlWithToken')).map(({ body }) => body))
      .toMatchObject([{ url: `${baseURL}/dsi_halvaneWeb/#/landing/life/risk?brokerId=04321&origin=QRV` }]);
  });

  for (const viewport of [
    { width: 390, height: 844 },
    { width: 820, height: 1180 },
  ]) {
    test(`nothing moves when late answers arrive, ${viewport.width} px wide`, async ({ page, backend }) => {
      await page.setViewportSize(viewport);
      for (const operation of ['getMediatorData', 'userHasPermission', 'getPriorityTasksByMediatorService'])
        await backend.answer(operation, { delay: 1000 });
      await enter(page, 'AGT0001', '01234');
      await expect(tabs(page).getByText('Mis Tareas')).toBeVisible();
      await page.evaluate(() => {
        const moved: unknown[] = [];
        Object.assign(window, { moved });
        new PerformanceObserver((list) => {
          for (const { value, sources } of list.getEntries() as (PerformanceEntry & {
            value: number;
            sources: { node?: Node }[];
          })[])
            if (value > 0.001) moved.push([value, ...sources.map(({ node }) => node?.textContent)]);
        }).observe({ type: 'layout-shift' });
      });
      await expect(page.locator('ion-menu .avatar')).toHaveAttribute('src', /^http:.*agent\.svg$/);
      await page.waitForTimeout(300);
      expect(await page.evaluate(() => (window as unknown as { moved: unknown[] }).moved)).toEqual([]);
    });
  }
});

test('the configuration can give the business card to everybody', async ({ page, backend }) => {
  await backend.answer(CONFIGURATION, { body: configuration });
  await backend.answer(STATUS, { body: { notificationStatus: '1' }, times: 9 });
  await enter(page, 'OFI0001');
  await openSideMenu(page);
  await expect(sideMenu(page).getByText('Tarjeta de visita')).toBeVisible();
  expect(await backend.posted('userHasPermission')).toEqual([]);
});

for (const { status, answer, registered, isOn } of [
  { status: null, answer: 'Permitir', registered: ['1'], isOn: 'true' },
  { status: null, answer: 'Denegar', registered: ['0'], isOn: 'false' },
  { status: '1', registered: ['1', '1'], isOn: 'true' },
  { status: '2', registered: ['2', '2'], isOn: 'false' },
]) {
  test(`notifications: status ${status}, answer ${answer ?? 'not asked'}, are on: ${isOn}`, async ({
    page,
    backend,
  }) => {
    await backend.answer(STATUS, { body: { notificationStatus: status }, times: 2 });
    await enter(page, 'AGT0002');
    if (answer) await page.getByRole('button', { name: answer }).click();
    await expect
      .poll(() => page.evaluate(() => localStorage['device:values:notificationsPush'] as string))
      .toBe(isOn);
    await expect
      .poll(async () => (await backend.posted(REGISTRATION)).map(({ body }) => body))
      .toMatchObject(registered.map((code) => ({ status: code, userId: 'AGT0002', numag: '04321' })));
    expect((await backend.posted(STATUS)).map(({ body }) => body)).toEqual(
      Array(2).fill({ nameApp: 'APPVELMORA', imei: 'played-iphone', userId: 'AGT0002', numag: '04321' }),
    );
  });
}

test('who signs out before the status is known is not asked about notifications', async ({
  page,
  backend,
}) => {
  await backend.answer(STATUS, { body: { notificationStatus: null }, delay: 9000, times: 2 });
  await enter(page, 'AGT0002');
  await openSideMenu(page);
  const givenUp: string[] = [];
  page.on('requestfailed', (request) => givenUp.push(request.url()));
  await sideMenu(page).getByText('Cerrar sesión').click();
  await expect.poll(() => givenUp.filter((url) => url.endsWith(STATUS))).toHaveLength(2);
});

test('without an answer about notifications the user is told, and nothing is kept', async ({
  page,
  backend,
}) => {
  await backend.answer(STATUS, { status: 500, times: 2 });
  await enter(page, 'AGT0002');
  await expect(page.getByText('No es posible activar las notificaciones en su dispositivo')).toBeVisible();
  await page.getByRole('button', { name: 'Aceptar' }).click();
  expect(await backend.posted(REGISTRATION)).toEqual([]);
});
