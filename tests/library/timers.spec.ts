import { expect, test } from '../fixtures.ts';
import { place } from './bench.ts';

const labels = { daysLabel: 'd', hoursLabel: 'h', minutesLabel: 'm', secondsLabel: 's' };
const time = (hours: number, minutes = 0, seconds = 0) => ({ days: 0, hours, minutes, seconds });
const left = (hours: number, minutes = 0, seconds = 0) => ({ ...labels, ...time(hours, minutes, seconds) });

test.beforeEach(({ page }) => page.clock.install());

test('a countdown tells each threshold that it reaches, and runs again with new time', async ({ page }) => {
  const { element, set, raised } = await place(
    page,
    'tw-timer-card',
    {
      remainingTime: left(0, 5, 2),
      orangeThreshold: time(0, 5),
      redThreshold: time(0, 1),
      areSecondsVisible: true,
    },
    ['thresholdEvent'],
  );
  const numbers = element.locator('.number');
  const told = async () => (await raised()).map(([, detail]) => (detail as { threshold: string }).threshold);
  await page.clock.runFor(1000);
  await expect(numbers).toHaveText(['0', '0', '5', '1']);
  expect(await told()).toEqual([]);
  await page.clock.runFor(1000);
  expect(await told()).toEqual(['orange']);

  await set({ remainingTime: left(0, 0, 59) });
  await page.clock.runFor(1000);
  expect(await told()).toEqual(['orange', 'red']);
  await page.clock.runFor(70_000);
  await expect(numbers).toHaveText(['0', '0', '0', '0']);
  await set({ remainingTime: left(49) });
  await page.clock.runFor(1000);
  await expect(numbers).toHaveText(['2', '0', '59', '59']);
  expect(await told()).toEqual(['orange', 'red', 'empty', 'normal']);
});

test('after ten minutes of sleep the phone shows the right time, and one threshold is told', async ({
  page,
}) => {
  const { element, raised } = await place(
    page,
    'tw-timer-card',
    { remainingTime: left(0, 11), orangeThreshold: time(0, 5), redThreshold: time(0, 2) },
    ['thresholdEvent'],
  );
  await page.clock.fastForward('10:00');
  await expect(element.locator('.number')).toHaveText(['0', '0', '1']);
  expect(await raised()).toEqual([['thresholdEvent', { threshold: 'red' }]]);
});

test('a wheel finishes once, also when the phone slept past its end', async ({ page }) => {
  const { element, get, raised } = await place(page, 'tw-timer', { count: 3 }, ['finish']);
  await page.clock.runFor(61_000);
  await expect(element.getByRole('timer')).toHaveText('2min');
  await page.clock.fastForward('30:00');
  await page.clock.runFor(120_000);
  expect(await get('count')).toBe(0);
  expect(await raised()).toEqual([['finish', null]]);
});

test('time goes on for countdowns that leave the page for a while', async ({ page }) => {
  const { element, get } = await place(page, 'tw-timer', { count: 9 });
  const away = async (time: string) => {
    const timer = await element.elementHandle();
    await timer.evaluate((wheel) => wheel.remove());
    await page.clock.fastForward(time);
    await timer.evaluate((wheel) => document.querySelector('main')?.append(wheel));
  };
  await away('00:50');
  expect(await get('count')).toBe(9);
  await page.clock.runFor(11_000);
  expect(await get('count')).toBe(8);
  await away('03:00');
  expect(await get('count')).toBe(5);
});

test('a tap on an action of a ticket is none on the ticket', async ({ page }) => {
  const { element, raised } = await place(
    page,
    'tw-ticket',
    { componentText: 'Hogar', firstAction: 'Renovar', secondAction: 'Llamar', areActionsButtons: false },
    ['actionEvent', 'cardEvent'],
  );
  await element.getByText('Llamar').click();
  await element.getByText('Hogar').click();
  expect(await raised()).toEqual([
    ['actionEvent', 'the tap'],
    ['cardEvent', 'the tap'],
  ]);
});

test('a ticket hides the countdown that has ended, and shows the next one', async ({ page }) => {
  const timerInputs = { remainingTime: left(0, 0, 2), isDivided: false, componentText: 'Quedan' };
  const { element, set } = await place(page, 'tw-ticket', { timerInputs });
  const text = element.getByText('Quedan');
  await expect(text).toBeVisible();
  await page.clock.runFor(3000);
  await expect(text).toBeHidden();
  await set({ timerInputs: { ...timerInputs, remainingTime: left(1) } });
  await expect(text).toBeVisible();
  await page.clock.runFor(1000);
  await expect(element.locator('.number')).toHaveText(['0', '0', '59']);
});
