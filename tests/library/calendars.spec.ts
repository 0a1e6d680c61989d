import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import { place } from './bench.ts';

const days = ['dateOutPut', 'selectedDisabledDate'];

test.beforeEach(({ page }) => page.clock.setFixedTime('2026-03-12T10:45+01:00'));

/** The cells or slots in one of the states that a screen reader hears. */
const texts = (element: Locator, state: string) => element.locator(`[${state}]`).allTextContents();

test.describe('the month calendar', () => {
  const title = (page: Page) => page.locator('.header-calendar-title');
  const day = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

  test('opens at today, as if it were selected, and marks no other month', async ({ page }) => {
    const { element, set } = await place(page, 'tw-calendar-type');
    await set({ daysNames: null, isMondayFirst: true });
    await expect(title(page)).toHaveText('mar 2026');
    await expect(element.locator('.calendar-weekday')).toHaveText('LMXJVSD');
    await expect(element.locator('.calendar-date button').first()).toHaveText('23');
    expect(await texts(element, 'aria-pressed=true')).toEqual(['12']);
    await day(page, 'abril 2026').click();
    await expect(title(page)).toHaveText('abr 2026');
    expect(await texts(element, 'aria-pressed=true')).toEqual([]);
    expect(await texts(element, 'aria-current=date')).toEqual([]);
  });

  test('opens at the selected day, and only that one comes back as selected', async ({ page }) => {
    const { element, raised } = await place(
      page,
      'tw-calendar-type',
      { setDateSelected: '31/01/2026', isMondayFirst: true },
      days,
    );
    await day(page, '5').click();
    expect(await raised()).toEqual([['dateOutPut', '05/01/2026']]);
    expect(await texts(element, 'aria-pressed=true')).toEqual(['5']);
    await day(page, '1 febrero 2026').click();
    await expect(title(page)).toHaveText('feb 2026');
    await day(page, 'marzo 2026').click();
    await expect(title(page)).toHaveText('mar 2026');
    expect(await texts(element, 'aria-pressed=true')).toEqual([]);
    expect(await texts(element, 'aria-current=date')).toEqual(['12']);
    await day(page, 'marzo 2025').click();
    await day(page, 'marzo 2026').click();
    await day(page, 'febrero 2026').click();
    await day(page, 'enero 2026').click();
    await expect(title(page)).toHaveText('ene 2026');
    expect(await texts(element, 'aria-pressed=true')).toEqual(['31']);
  });

  test('greys what its limits and its list exclude, and only reports a tap on it', async ({ page }) => {
    const { element, raised } = await place(
      page,
      'tw-calendar-type',
      { minDate: '04/03/2026', maxDate: '28/03/2026', dateDisable: ['20/03/2026', '21/04/2026'] },
      days,
    );
    expect(await texts(element, 'aria-disabled=true')).toEqual(['1', '2', '3', '20', '29', '30', '31']);
    await day(page, '20').click({ force: true });
    expect(await raised()).toEqual([['selectedDisabledDate', '20/03/2026']]);
    expect(await texts(element, 'aria-pressed=true')).toEqual(['12']);
  });

  test('names the month in full where there is room', async ({ page }) => {
    await place(page, 'tw-calendar-type');
    await page.setViewportSize({ width: 405, height: 844 });
    await expect(title(page)).toHaveText('marzo 2026');
  });
});

test.describe('the calendar of half hours', () => {
  const slot = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

  test('marks the current half hour on every day, and counts days across the year', async ({ page }) => {
    const { element, raised } = await place(
      page,
      'tw-calendar-type-hour',
      { setDateSelected: '31/12/2026', hourDisabled: ['00:30', '01:00 01/01/2027', '9:30'] },
      ['hourOutPut', 'dateOutPut'],
    );
    expect(await texts(element, 'aria-pressed=true')).toEqual(['10:30']);
    expect(await texts(element, 'disabled')).toEqual(['00:30']);
    await slot(page, '1 enero').click();
    await expect(element.locator('.header-calendar-title')).toHaveText('1 ene 2027');
    expect(await texts(element, 'aria-current=time')).toEqual(['10:30']);
    expect(await texts(element, 'disabled')).toEqual(['00:30', '01:00']);
    await slot(page, '09:30').click();
    const [[, change], picked] = (await raised()) as [[string, { minCheck: unknown[] }], unknown];
    expect(change).toMatchObject({ day: 1, month: 1, year: 2027 });
    expect(change.minCheck.slice(1, 3)).toEqual([
      { hour: '00', minute: '30', status: true },
      { hour: '01', minute: '00', status: true },
    ]);
    expect(picked).toEqual(['hourOutPut', { hour: '09:30', date: [{ day: 1, month: 1, year: 2027 }] }]);
  });

  for (const { limits, free } of [
    { limits: { minHour: '10:15', maxHour: '18:00' }, free: ['10:30', '18:00'] },
    { limits: { minHour: '10:15 12/03/2026', maxHour: '18:00 13/03/2026' }, free: ['10:30', '23:30'] },
    { limits: { minHour: '', maxHour: '' }, free: ['00:00', '23:30'] },
  ]) {
    test(`offers ${free.join(' to ')} with the limits ${JSON.stringify(limits)}`, async ({ page }) => {
      const { element } = await place(page, 'tw-calendar-type-hour', limits);
      const offered = await element.locator('.adjust-div:enabled').allTextContents();
      expect([offered[0], offered.at(-1)]).toEqual(free);
    });
  }

  test('selects the half hour of a given time', async ({ page }) => {
    const { element, set } = await place(page, 'tw-calendar-type-hour', { setTimeSelected: '14:10' });
    expect(await texts(element, 'aria-pressed=true')).toEqual(['14:00']);
    await set({ setTimeSelected: '14:30' });
    await expect(element.locator('[aria-pressed=true]')).toHaveText('14:30');
  });

  test.describe('on an iPhone', () => {
    test.use({ userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_0 like Mac OS X)' });

    test('brings the selected half hour into view', async ({ page }) => {
      await place(page, 'tw-calendar-type-hour', { setTimeSelected: '18:00' });
      await expect(slot(page, '18:00')).toBeInViewport({ ratio: 1 });
    });
  });
});
