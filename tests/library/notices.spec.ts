import { expect, test } from '../fixtures.ts';
import { place } from './bench.ts';

const events = ['presentEvent', 'hideEvent'];
const shown = ['presentEvent', { hideNotification: false }];
const hidden = ['hideEvent', { hideNotification: true }];

test('a sticky box hides itself once, also when it was moved meanwhile', async ({ page }) => {
  await page.clock.install();
  const box = await place(page, 'tw-sticky-box', { text: 'Enviado', timerOn: true, timer: 60_000 }, events);
  await box.element.evaluate((element) => document.body.append(element));
  await page.clock.runFor(59_000);
  await expect(page.getByText('Enviado')).toBeVisible();
  await page.clock.runFor(2_000);
  await expect(page.getByText('Enviado')).toBeHidden();
  await box.set({ text: 'Otro' });
  await page.clock.runFor(120_000);
  expect(await box.raised()).toEqual([shown, hidden]);
});

test('a sticky box can be shown again, each time for its whole time', async ({ page }) => {
  await page.clock.install();
  const box = await place(
    page,
    'tw-sticky-box',
    { text: 'Falta la fecha', timer: 60_000, hideNotification: true },
    events,
  );
  await box.call('present');
  await page.clock.runFor(50_000);
  await box.call('present');
  await page.clock.runFor(50_000);
  await expect(page.getByText('Falta la fecha')).toBeVisible();
  await page.clock.runFor(11_000);
  await expect(page.getByText('Falta la fecha')).toBeHidden();
  expect(await box.raised()).toEqual([shown, shown, hidden]);
});

test('a notice that was closed stays closed', async ({ page }) => {
  const { element, set, raised } = await place(
    page,
    'tw-notifications-box',
    { text: 'Hecho', icon: 'ios-close' },
    ['remove'],
  );
  await element.getByRole('button', { name: 'Cerrar' }).click();
  await set({ text: 'Hecho otra vez' });
  await expect(element.locator('.box')).toHaveCount(0);
  expect(await raised()).toEqual([['remove', null]]);
});
