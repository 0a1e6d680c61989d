import type { Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';

/** Also of a day that can't be chosen. */
const tap = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).click({ force: true });
const marked = (page: Page, on: string) => page.locator(`.day${on}`).allTextContents();

test.describe('the month calendar with an answer', () => {
  const events = ['selectedDate', 'dateOutPut', 'selectedDisabledDate'];

  test('chooses a range: an earlier day is a new start, later ones move the end', async ({ page }) => {
    const { raised, get } = await place(
      page,
      'tw-date',
      { twoDate: true, setDateSelected: '1/3/2026', isMondayFirst: true },
      events,
    );
    for (const day of ['10 March', '5 March', '12 March']) await tap(page, day);
    expect(await raised()).toEqual([['selectedDate', { start: '05/03/2026', end: '12/03/2026' }]]);
    expect(await marked(page, '.between')).toEqual(['6', '7', '8', '9', '10', '11']);
    await tap(page, 'Start date 05/03/2026');
    await tap(page, '20 March');
    expect([await get('startDate'), await get('endDate')]).toEqual(['20/03/2026', '']);
    await tap(page, 'Confirm');
    expect((await raised()).at(-1)).toEqual(['dateOutPut', { start: '20/03/2026', end: '' }]);
  });

  test('only reports a day that can’t be chosen, and follows one of another month', async ({ page }) => {
    const { raised, set } = await place(page, 'tw-date', {}, events);
    // They come later than the calendar.
    await set({ setDateSelected: '31/12/2019', isMondayFirst: true, minDate: '10/12/2019' });
    await set({ dateDisable: ['20/12/2019', '03/01/2020'], areDaysOfOtherMonthsSelectable: true });
    await expect(page.getByRole('button', { name: 'November 2019' })).toBeDisabled();
    for (const day of ['9 December', '20 December', '3 January']) await tap(page, day);
    expect(await raised()).toMatchObject([
      ['selectedDisabledDate', { item: { day: 9, month: 12, year: 2019 }, isOutOfRange: true }],
      ['selectedDisabledDate', { item: { day: 20, month: 12, year: 2019 }, unselectable: true }],
      ['selectedDisabledDate', { item: { day: 3, month: 1, year: 2020 }, selectableFromOtherMonths: false }],
    ]);
    expect(await marked(page, '[aria-pressed=true]')).toEqual(['31']);
    await tap(page, '2 January');
    await expect(page.locator('.header-calendar-title')).toHaveText('Jan 2020');
    expect((await raised()).at(-1)).toEqual(['selectedDate', '02/01/2020']);
  });

  for (const { what, properties, year, answer } of [
    { what: 'the same day', properties: { setDateSelected: '03/06/2020' }, year: 2030, answer: '03/06/2030' },
    { what: 'a leap day', properties: { setDateSelected: '29/02/2024' }, year: 2025, answer: '28/02/2025' },
    {
      what: 'a day after the last one',
      properties: { setDateSelected: '20/05/2024', maxDate: '10/03/2025', dateDisable: ['10/03/2025'] },
      year: 2025,
      answer: '09/03/2025',
    },
    {
      what: 'a day that is taken',
      properties: { setDateSelected: '01/05/2024', dateDisable: ['01/05/2025'] },
      year: 2025,
      answer: '02/05/2025',
    },
    { what: 'no day', properties: {}, year: 2025, answer: '' },
  ]) {
    test(`another year keeps ${what}, or the nearest that can be chosen`, async ({ page }) => {
      const { raised } = await place(page, 'tw-date', properties, events);
      await page.locator('.header-calendar-title').click();
      await tap(page, String(year));
      await expect(page.locator('.header-calendar-title')).toContainText(String(year));
      await tap(page, 'Confirm');
      expect(await raised()).toEqual([['dateOutPut', answer]]);
    });
  }

  test('opens its years at the chosen one, and lists a hundred where the limits are none', async ({
    page,
  }) => {
    const { get } = await place(page, 'tw-date', {
      setDateSelected: '03/06/2020',
      startYear: 2000,
      endYear: 2000,
      automaticScrollToCurrentYear: true,
    });
    await page.locator('.header-calendar-title').click();
    await expect(page.getByRole('button', { name: '2020', exact: true })).toBeInViewport({ ratio: 1 });
    await expect(page.locator('.year')).toHaveCount(100);
    expect([await get('startYear'), await get('endYear')]).toEqual([1951, 2050]);
  });
});
