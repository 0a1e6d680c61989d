import type { Locator } from '@playwright/test';
import { expect, place, test } from './bench.ts';

const events = ['selectedHour', 'hourOutput'];
const hour = (element: Locator, name: string) => element.getByRole('button', { name, exact: true });

for (const { limits, first, last, count } of [
  { limits: {}, first: '00:00', last: '23:30', count: 48 },
  { limits: { minHour: '08:15', maxHour: '17:45' }, first: '08:00', last: '17:30', count: 20 },
  { limits: { minHour: '12:00', maxHour: '12:00' }, first: '12:00', last: '12:00', count: 1 },
  { limits: { minHour: '22:00', maxHour: '01:00' }, first: '22:00', last: '01:00', count: 7 },
  { limits: { minHour: '25:00', maxHour: 'noon' }, first: '00:00', last: '23:30', count: 48 },
]) {
  test(`the limits ${JSON.stringify(limits)} offer ${count} half hours`, async ({ page }) => {
    const { element } = await place(page, 'tw-time', limits);
    const offered = await element.locator('.hour').allTextContents();
    expect([offered[0], offered.at(-1), offered.length]).toEqual([first, last, count]);
  });
}

test('a half hour that is taken on the next day is no longer chosen, nor on the day after', async ({
  page,
}) => {
  const { element, raised } = await place(
    page,
    'tw-time',
    { setDateSelected: '28/03/2026', setTimeSelected: '10:29', hourDisabled: ['10:00 29/03/2026'] },
    events,
  );
  const confirm = hour(element, 'Confirm');
  await expect(hour(element, '10:00')).toBeInViewport();
  await confirm.click();
  await hour(element, '29 March').click();
  await expect(hour(element, '10:00')).toBeDisabled();
  await expect(confirm).toBeDisabled();
  await hour(element, '30 March').click();
  await expect(element).toContainText('30 MAR 2026');
  await expect(hour(element, '10:00')).toBeEnabled();
  await expect(confirm).toBeDisabled();
  await hour(element, '10:30').click();
  await confirm.click();
  const chosen = { time: '10:30', date: '30/03/2026' };
  expect(await raised()).toEqual([
    ['hourOutput', { time: '10:00', date: '28/03/2026' }],
    ['selectedHour', chosen],
    ['hourOutput', chosen],
  ]);
});

test('what comes late counts until the user chooses', async ({ page }) => {
  const { element, set, raised } = await place(page, 'tw-time', {}, events);
  await set({ setTimeSelected: '18:00', setDateSelected: '05/06/2026' });
  await expect(hour(element, '18:00')).toBeInViewport();
  await hour(element, 'Confirm').click();
  await hour(element, '18:30').click();
  await set({ setTimeSelected: '07:00' });
  await expect(element.locator('[aria-pressed=true]')).toHaveText('18:30');
  expect(await raised()).toEqual([
    ['hourOutput', { time: '18:00', date: '05/06/2026' }],
    ['selectedHour', { time: '18:30', date: '05/06/2026' }],
  ]);
});
