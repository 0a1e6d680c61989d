import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger } from './finger.ts';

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
    await expect.poll(() => marked(page, '.between')).toEqual(['6', '7', '8', '9', '10', '11']);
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
    await expect.poll(() => marked(page, '[aria-pressed=true]')).toEqual(['31']);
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

test.describe('the week and month picker', () => {
  const events = ['selectedDateEvent'];
  const options = { isMondayFirst: true, setCustomTodayDate: '2026-12-17' };
  const title = (page: Page) => page.locator('.title');
  const days = (page: Page) => page.locator('.calendar-date');
  const handle = (page: Page) => page.locator('.handle');
  const both = async (page: Page) => [
    await marked(page, '[aria-pressed=true]'),
    await marked(page, '.between'),
  ];

  test('is turned by a finger through a year and back', async ({ page }) => {
    const { raised } = await place(page, 'tw-date-picker', options, events);
    const touch = await finger(page);
    const swipe = async (on: Locator, x: number, y = 0) => {
      await touch.down(on);
      await touch.move(x, y);
      await touch.up();
    };
    for (const firstDay of ['21', '28', '4']) {
      await expect(title(page)).toHaveText('DECEMBER, 2026');
      await swipe(days(page), -80);
      await expect(page.locator('.day').first()).toHaveText(firstDay);
    }
    await swipe(handle(page), 0, 60);
    await expect(page.locator('.day')).toHaveCount(42);
    for (let month = 0; month < 12; month++) await swipe(days(page), -80);
    await expect(title(page)).toHaveText('JANUARY, 2028');
    for (let month = 0; month < 12; month++) await swipe(days(page), 80);
    await expect(title(page)).toHaveText('JANUARY, 2027');
    expect(await raised()).toEqual([]);
    await tap(page, '29 December');
    await expect(title(page)).toHaveText('DECEMBER, 2026');
    await swipe(handle(page), 0, -60);
    await expect.poll(() => both(page)).toEqual([['29'], []]);
    expect(await raised()).toEqual([['selectedDateEvent', { startDate: '29/12/2026', endDate: '' }]]);
  });

  for (const { view, mondayFirst, answer, marks } of [
    { view: 2, mondayFirst: true, answer: ['07/12/2026', '13/12/2026'], marks: ['7', '13'] },
    { view: 2, mondayFirst: false, answer: ['13/12/2026', '19/12/2026'], marks: ['13', '19'] },
    { view: 3, mondayFirst: true, answer: ['01/12/2026', '31/12/2026'], marks: ['1', '31'] },
  ]) {
    test(`marks what it reports: ${answer.join(' to ')}`, async ({ page }) => {
      const { raised, set } = await place(page, 'tw-date-picker', {}, events);
      // They come later than the picker.
      await set({ preSelectedViewType: view, isMondayFirst: mondayFirst });
      await set({ setCustomTodayDate: '2026-12-17' });
      await handle(page).click();
      await expect(page.locator('.day')).toHaveCount(42);
      await tap(page, '13 December');
      const [startDate, endDate] = answer;
      expect(await raised()).toEqual([['selectedDateEvent', { startDate, endDate }]]);
      await expect.poll(async () => (await both(page))[0]).toEqual(marks);
      await expect.poll(() => marked(page, '[aria-current]')).toEqual(['17']);
    });
  }

  test('takes a day from the page in silence, and reports it in another view', async ({ page }) => {
    const { raised, set } = await place(
      page,
      'tw-date-picker',
      { ...options, moreOptionCalendar: true },
      events,
    );
    const view = (name: string) => page.getByRole('radio', { name });
    await page.locator('.view').click();
    await view('Weekly').click();
    await expect(view('Weekly')).toBeHidden();
    await set({ preSelectedDate: '05/03/2027' });
    await expect(title(page)).toHaveText('MARCH, 2027');
    await expect
      .poll(() => both(page))
      .toEqual([
        ['1', '7'],
        ['2', '3', '4', '5', '6'],
      ]);
    await set({ preSelectedDate: '' });
    expect(await raised()).toEqual([]);
    await page.locator('.view').click();
    await expect(view('Weekly')).toBeChecked();
    await view('Monthly').click();
    expect(await raised()).toEqual([
      ['selectedDateEvent', { startDate: '01/03/2027', endDate: '31/03/2027' }],
    ]);
    await page.locator('.view').click();
    await tap(page, '1 March');
    await expect(view('Monthly')).toBeHidden();
  });

  for (const isFixedHeight of [true, false]) {
    test(`a whole month ${isFixedHeight ? 'hangs over' : 'moves'} what follows`, async ({ page }) => {
      const { element } = await place(page, 'tw-date-picker', { ...options, isFixedHeight });
      await element.evaluate((picker) =>
        picker.insertAdjacentHTML('afterend', '<p style="position: relative; height: 300px">Tareas</p>'),
      );
      const top = async () => (await page.getByText('Tareas').boundingBox())?.y;
      const before = await top();
      await handle(page).click();
      // Hits the day, not what it may cover.
      await page.getByRole('button', { name: '30 December' }).click();
      expect((await top()) === before).toBe(isFixedHeight);
    });
  }

  test('never shows a week under the name of another month', async ({ page }) => {
    await place(page, 'tw-date-picker', { ...options, preSelectedDate: '10/03/2026' });
    await handle(page).click();
    for (const month of ['APRIL, 2026', 'MAY, 2026']) {
      const touch = await finger(page);
      await touch.down(days(page));
      await touch.move(-80);
      await touch.up();
      await expect(title(page)).toHaveText(month);
    }
    await handle(page).click();
    await page.locator('.view').click();
    await expect(title(page)).toHaveText('MARCH, 2026');
    expect((await both(page))[0]).toEqual(['9', '15']);
  });
});
