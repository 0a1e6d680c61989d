import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { goTo, pause, screen, signIn } from './steps';

const CHANGE = 'manageNotificationsHandler';
const STATUS = 'checkNotificationsStatusHandler';

const ANDROID = {
  kind: 'android-phone',
  model: 'SM-S911B',
  screenLock: true,
  biometrics: 'TOUCH',
  enrolled: true,
} as const;
const IPHONE = { ...ANDROID, kind: 'iphone', model: 'iPhone14,5' } as const;

/** Signs an agent in on a phone that keeps these flags, and opens a screen. */
async function open(page: Page, path: string, phone: object = ANDROID, kept: Record<string, string> = {}) {
  const flags = {
    isFirstInstall: 'false',
    showNoSecureDevice: 'false',
    biometricValidation: 'false',
    ...kept,
  };
  await page.addInitScript(
    ([device, values]) => {
      Object.assign(window, { device });
      for (const [key, value] of Object.entries(values)) localStorage[`device:values:${key}`] = value;
    },
    [phone, flags] as const,
  );
  await signIn(page, 'AGT0002');
  await goTo(page, path);
}

const toggle = (page: Page, name: string) => screen(page).locator('ion-toggle', { hasText: name });
const kept = (page: Page, key: string) =>
  page.evaluate((name) => localStorage[`device:values:${name}`] as string, key);

test.describe('notifications', () => {
  const SWITCH = 'Permitir notificaciones';

  test('nothing can be changed, and nothing is sent, before the status is known', async ({
    page,
    backend,
  }) => {
    await backend.answer(STATUS, { delay: 2000, body: { notificationStatus: '3' } });
    await open(page, '/manage-notifications-page');
    await expect(toggle(page, SWITCH)).toBeDisabled();
    await toggle(page, SWITCH).tap({ force: true });
    await expect(toggle(page, SWITCH)).toBeEnabled();
    await expect(toggle(page, SWITCH)).toBeChecked();
    expect(await backend.posted(CHANGE)).toEqual([]);

    await toggle(page, SWITCH).tap();
    await expect.poll(() => backend.posted(CHANGE)).toHaveLength(1);
    expect((await backend.posted(CHANGE))[0].body).toMatchObject({
      userId: 'AGT0002',
      numag: '04321',
      status: '0',
    });
  });

  test('in a plain browser the agent is asked once, and can change the answer', async ({ page, backend }) => {
    const question = page.getByText('desea enviarte notificaciones');
    await signIn(page, 'AGT0002');
    await goTo(page, '/main/home/tasks');
    await expect(question).toBeVisible();
    await page.getByRole('button', { name: 'Permitir' }).tap();
    await expect.poll(() => kept(page, 'notificationsPush')).toBe('true');
    await goTo(page, '/manage-notifications-page');
    await expect(toggle(page, SWITCH)).toBeChecked();
    await toggle(page, SWITCH).tap();
    await expect.poll(() => backend.posted(CHANGE)).toHaveLength(1);

    await signIn(page, 'AGT0002');
    await goTo(page, '/main/home/tasks');
    await expect.poll(() => kept(page, 'notificationsPush')).toBe('false');
    await expect(question).toHaveCount(0);
    const asked = (await backend.posted(STATUS)).map(({ body }) => (body as { imei: string }).imei);
    expect(new Set(asked).size).toBe(1);
  });

  for (const answer of [{ status: 500 }, { body: { status: 'ERROR' } }]) {
    test(`a change answered with ${JSON.stringify(answer)} goes back and is not sent again`, async ({
      page,
      backend,
    }) => {
      await backend.answer(STATUS, { body: { notificationStatus: null } });
      await backend.answer(CHANGE, answer);
      await open(page, '/manage-notifications-page');
      await toggle(page, SWITCH).tap();
      await expect(screen(page).getByText('Error en la gestión de notificaciones')).toBeVisible();
      await expect(toggle(page, SWITCH)).not.toBeChecked();
      expect(await backend.posted(CHANGE)).toHaveLength(1);
    });
  }
});

test.describe('settings', () => {
  const BIOMETRICS = 'Seguridad';
  const SYSTEM = 'Notificaciones del sistema';

  test('a phone without a screen lock has no biometric sign-in', async ({ page }) => {
    await open(page, '/main/settings', { ...ANDROID, screenLock: false });
    await expect(toggle(page, BIOMETRICS)).toBeDisabled();
  });

  test('biometric sign-in is asked about when it is switched on, not when it is found on', async ({
    page,
    backend,
  }) => {
    await backend.answer(STATUS, { body: { notificationStatus: '1' }, times: 9 });
    await open(page, '/main/settings');
    for (const { answer, isOn } of [
      { answer: 'Denegar', isOn: false },
      { answer: 'Permitir', isOn: true },
    ]) {
      await toggle(page, BIOMETRICS).tap();
      await page.locator('ion-alert').getByRole('button', { name: answer }).tap();
      await expect(page.locator('ion-alert')).toHaveCount(0);
      await expect(toggle(page, BIOMETRICS)).toBeChecked({ checked: isOn });
      await expect.poll(() => kept(page, 'biometricValidation')).toBe(String(isOn));
    }

    await goTo(page, '/main/home/tasks');
    await goTo(page, '/main/settings');
    await expect(toggle(page, BIOMETRICS)).toBeChecked();
    await toggle(page, BIOMETRICS).tap();
    await expect.poll(() => kept(page, 'biometricValidation')).toBe('false');
    await expect(page.locator('ion-alert')).toHaveCount(0);
  });

  test('biometric sign-in is off on a new tablet, which got the settings but no password', async ({
    page,
  }) => {
    await open(
      page,
      '/main/settings',
      { ...ANDROID, kind: 'android-tablet' },
      { biometricValidation: 'true' },
    );
    await expect(toggle(page, BIOMETRICS)).toBeEnabled();
    await expect(toggle(page, BIOMETRICS)).not.toBeChecked();
  });

  test('a finger or face that is refused leaves biometric sign-in off', async ({ page }) => {
    await open(page, '/main/settings', { ...IPHONE, passesCheck: false });
    await toggle(page, BIOMETRICS).tap();
    await page.locator('ion-alert').getByRole('button', { name: 'Permitir' }).tap();
    await expect(toggle(page, BIOMETRICS)).not.toBeChecked();
    expect(await kept(page, 'biometricValidation')).toBe('false');
  });

  test('the notifications open once the system lets the app notify', async ({ page }) => {
    const permissions = { storage: 'granted', contacts: 'granted', phone: 'refused' };
    await open(page, '/main/settings', { ...ANDROID, permissions });
    await toggle(page, SYSTEM).tap();
    await expect(toggle(page, SYSTEM)).not.toBeChecked();
    await expect(screen(page).getByRole('button', { name: /Gestionar notificaciones/ })).toBeDisabled();

    await page.evaluate(() => {
      const { permissions } = window.device.now;
      window.device.set({ permissions: { ...permissions, phone: 'ask' } });
    });
    // Before the first tap was answered, the second would take it back.
    await pause(page);
    await toggle(page, SYSTEM).tap();
    await expect(toggle(page, SYSTEM)).toHaveCount(0);
    await screen(page).getByText('Gestionar notificaciones').tap();
    await expect(page).toHaveURL(/\/manage-notifications-page$/);
  });

  test('an iPhone whose notifications are refused leads to its system settings and looks again afterwards', async ({
    page,
  }) => {
    await open(page, '/main/settings', { ...IPHONE, notifications: 'denied_always' });
    await toggle(page, SYSTEM).tap();
    await expect.poll(() => page.evaluate(() => window.device.opened.at(-1)?.with)).toBe('settings');
    await expect(toggle(page, SYSTEM)).not.toBeChecked();
    await page.evaluate(() => {
      window.device.set({ notifications: 'authorized' });
      document.dispatchEvent(new Event('visibilitychange'));
    });
    await expect(toggle(page, SYSTEM)).toHaveCount(0);
  });
});
