import type { Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';

const typing = ['update', 'twManualInput'];
const controls = ['twKeyDown', 'twKeyPress', 'twKeyUp', 'twChange', 'twBlur'];

const segment = (page: Page, index: number) => page.locator('tw-input-date input').nth(index);
const shown = (page: Page) =>
  page
    .locator('tw-input-date input')
    .evaluateAll((fields: HTMLInputElement[]) => fields.map(({ value }) => value).join(' '));

/** Presses the keys one after the other; a number is the segment to tap first. */
async function press(page: Page, ...keys: (string | number)[]): Promise<void> {
  for (const key of keys) {
    if (typeof key === 'number') await segment(page, key).click();
    else if (/^\d+$/.test(key)) await page.keyboard.type(key);
    else await page.keyboard.press(key);
  }
}

const range = { isRangeDate: true, ngModelVar: { start: '10/05/2021', end: '20/05/2021' } };
const hour = { calendarType: 'hour' };

test.describe('what is typed is corrected at once', () => {
  for (const { properties = {}, keys, result } of [
    { keys: [0, '31042021'], result: '30 04 2021' },
    { keys: [0, '532'], result: '05 03 2' },
    { keys: [0, '2902', '2021'], result: '28 02 2021' },
    { keys: [0, '2902', '2020'], result: '29 02 2020' },
    { keys: [0, '0013', '2099'], result: '01 12 2050' },
    { keys: [0, '2902', '20', 'Tab'], result: '28 02 1951' },
    { keys: [1, '0', 'Tab'], result: ' 01 ' },
    { keys: [0, '12', 'a', '/', '5'], result: '12 05 ' },
    { keys: [0, '120520261'], result: '12 05 2026' },
    { properties: hour, keys: [0, '2575'], result: '00 59' },
    { properties: hour, keys: [0, '0', 'Tab', '7', 'Tab'], result: '00 07' },
    // Whatever a segment holds can be typed over, and a key that leads into one selects its digits.
    {
      properties: range,
      keys: [0, 'ArrowRight', '6', 'ArrowLeft', '9', 'ArrowLeft', 'ArrowLeft', '07'],
      result: '07 06 2021 20 05 2021',
    },
    { properties: range, keys: [1, 'ArrowLeft', '250', '6', 5], result: '25 06 2021 20 05 2021' },
    { properties: range, keys: [2, 'Backspace', 'Backspace', 'Backspace'], result: '10   20 05 2021' },
    // A range gets its order at the last digit, or once it is left.
    { properties: range, keys: [3, '05', '06'], result: '10 05 2021 05 06 2021' },
    { properties: range, keys: [5, '2020'], result: '20 05 2020 10 05 2021' },
  ]) {
    test(`${keys.join(' ')} in ${JSON.stringify(properties)} is ${result}`, async ({ page }) => {
      await place(page, 'tw-input-date', properties);
      await press(page, ...keys);
      expect(await shown(page)).toBe(result);
    });
  }
});

test('reports each digit, and the whole date once more', async ({ page }) => {
  const { raised } = await place(page, 'tw-input-date', {}, typing);
  await press(page, 0, '3112', '2026');
  const texts = ['3', '31', '31/1', '31/12', '31/12/2', '31/12/20', '31/12/202', '31/12/2026'];
  const partly = ['3//', '31//', '31/1/', '31/12/', ...texts.slice(4)];
  expect(await raised()).toEqual([
    ...partly.map((text) => ['update', text]),
    ['twManualInput', '31/12/2026'],
  ]);
});

test('puts a range into its order when it is left, and reports none before', async ({ page }) => {
  const { raised, get } = await place(page, 'tw-input-date', range, typing);
  await press(page, 0, '25', 5);
  expect(await raised()).toEqual([['update', { start: '2/05/2021', end: '20/05/2021' }]]);
  await segment(page, 5).blur();
  const value = { start: '20/05/2021', end: '25/05/2021' };
  expect((await raised()).slice(1)).toEqual(typing.map((event) => [event, value]));
  expect(await get('ngModelVar')).toEqual(value);
});

test('takes what Android composes, and carries on what is too long', async ({ page }) => {
  const { raised } = await place(page, 'tw-input-date', {}, typing);
  await segment(page, 0).focus();
  const keyboard = await page.context().newCDPSession(page);
  for (const text of ['3', '31', '311']) {
    const end = text.length;
    await keyboard.send('Input.imeSetComposition', { text, selectionStart: end, selectionEnd: end });
  }
  await expect(segment(page, 1)).toBeFocused();
  await keyboard.send('Input.insertText', { text: '2' });
  expect(await shown(page)).toBe('31 12 ');
  expect((await raised()).at(-1)).toEqual(['update', '31/12/']);
});

test('goes on deleting by a key that Safari tells of alone, since the segment is empty', async ({ page }) => {
  await place(page, 'tw-input-date');
  await press(page, 0, '1005');
  await segment(page, 2).dispatchEvent('keydown', { key: 'Backspace' });
  await expect(segment(page, 1)).toBeFocused();
  expect(await shown(page)).toBe('10 0 ');
});

test('page and field agree, whoever changes the value', async ({ page }) => {
  const { get, set } = await place(page, 'tw-input-date', { validateIcon: 'green-tick' });
  const state = async () => [await shown(page), await get('inputValue'), await get('ngModelVar')];
  await set({ ngModelVar: '07/11/2019' });
  await expect.poll(state).toEqual(['07 11 2019', '07/11/2019', '07/11/2019']);
  await expect(page.getByAltText('valid-icon')).toBeVisible();
  await set({ ngModelVar: '07/11/201' });
  expect(await shown(page)).toBe('07 11 2019');
  await press(page, 2, 'Backspace');
  await expect.poll(state).toEqual(['07 11 ', '', '07/11/']);
  await expect(page.getByAltText('valid-icon')).toBeHidden();
  await set({ inputValue: '7/11/2019' });
  await expect.poll(state).toEqual(['07 11 2019', '07/11/2019', '07/11/2019']);
  await set({ ngModelVar: '' });
  await expect.poll(state).toEqual(['  ', '', '']);
});

test('digits stay that the page hands back while they are typed', async ({ page }) => {
  const { element } = await place(page, 'tw-input-date');
  await element.evaluate((field: HTMLElement & { inputValue: string }) =>
    field.addEventListener('update', ({ detail }: CustomEventInit<string>) => (field.inputValue = detail!)),
  );
  await press(page, 0, '3112', '2026');
  expect(await shown(page)).toBe('31 12 2026');
});

test('a value that comes before its kind is shown all the same', async ({ page }) => {
  const { set } = await place(page, 'tw-input-date', { inputValue: '09:30' });
  await set({ calendarType: 'hour' });
  await expect(segment(page, 1)).toHaveValue('30');
  await press(page, 0, '10');
  await set({ calendarType: 'date' });
  await expect(page.getByPlaceholder('yyyy')).toBeVisible();
  expect(await shown(page)).toBe('  ');
  await set({ ngModelVar: range.ngModelVar });
  await set({ isRangeDate: true });
  await expect(segment(page, 5)).toHaveValue('2021');
});

test('reports what a segment held before and after it is left', async ({ page }) => {
  const { raised } = await place(page, 'tw-input-date', hour, controls);
  await press(page, 1, '7');
  await segment(page, 1).blur();
  expect(await raised()).toEqual([
    ['twKeyDown', ''],
    ['twKeyPress', ''],
    ['twKeyUp', ':7'],
    ['twChange', ':7'],
    ['twBlur', ':07'],
  ]);
});

test('holds every event back until a click after a segment was left', async ({ page }) => {
  const { raised } = await place(page, 'tw-input-date', { enableBlurFlag: true }, controls);
  await press(page, 0, '12', 1);
  await segment(page, 1).click();
  expect(await raised()).toEqual([]);
  await page.locator('body').click({ position: { x: 5, y: 5 } });
  expect(await raised()).toEqual([
    ['twBlur', '12//'],
    ['twKeyUp', '12//'],
  ]);
  await press(page, 1, 'Tab');
  expect((await raised()).slice(2)).toContainEqual(['twBlur', '12//']);
});

test.describe('the icon opens a calendar', () => {
  const events = ['iconClick', 'emitDate', 'emitHour', 'twChange', 'twBlur', 'selectedDisabledDate'];
  const icon = { rightIcon: 'g15-appointment', label: 'Fecha' };
  const toggle = (page: Page) => page.locator('.icon-area').click();
  const tap = (page: Page, ...names: string[]) =>
    names.reduce(
      (before, name) =>
        before.then(() => page.getByRole('button', { name, exact: true }).click({ force: true })),
      Promise.resolve(),
    );

  test('at the typed range, and its answer fills the segments', async ({ page }) => {
    const { raised, get } = await place(page, 'tw-input-date', { ...range, ...icon }, events);
    await toggle(page);
    await expect(page.locator('.day[aria-pressed=true]')).toHaveText(['10', '20']);
    await tap(page, 'June 2021');
    // May shows the first days of June too, but none can be chosen there.
    await expect(page.locator('.header-calendar-title')).toHaveText(/^Jun/);
    await tap(page, '3 June', '7 June', 'Confirm');
    const answer = { start: '03/06/2021', end: '07/06/2021' };
    expect((await raised()).slice(1)).toEqual([
      ['emitDate', answer],
      ['twChange', answer],
    ]);
    await expect(page.locator('tw-date')).toBeHidden();
    expect([await shown(page), await get('ngModelVar')]).toEqual(['03 06 2021 07 06 2021', answer]);
  });

  test('at today when the date is not whole, and Cancel leaves the digits', async ({ page }) => {
    const { raised } = await place(page, 'tw-input-date', icon, events);
    await press(page, 0, '1205');
    await toggle(page);
    await expect(page.locator('.day[aria-current=date]')).toBeVisible();
    await expect(page.locator('.day[aria-pressed=true]')).toHaveCount(0);
    await tap(page, 'Cancel');
    expect((await raised()).at(-1)).toEqual(['twChange', '12/05/']);
    expect(await shown(page)).toBe('12 05 ');
  });

  test('without buttons the first day that can be chosen is the answer', async ({ page }) => {
    const { raised } = await place(
      page,
      'tw-input-date',
      { ...icon, inputValue: '10/05/2021', hideCalendarButtons: true, dateDisable: ['12/05/2021'] },
      events,
    );
    await toggle(page);
    await tap(page, '12 May');
    expect((await raised()).slice(1)).toEqual([['selectedDisabledDate', 'the tap']]);
    await tap(page, '13 May');
    expect((await raised()).slice(2)).toEqual([
      ['emitDate', '13/05/2021'],
      ['twChange', '13/05/2021'],
    ]);
    await expect.poll(() => shown(page)).toBe('13 05 2021');
  });

  test('of half hours for a time', async ({ page }) => {
    const { raised } = await place(
      page,
      'tw-input-date',
      { ...icon, calendarType: 'hour', inputValue: '10:30', preselectedDateTimeModal: '15/06/2021' },
      events,
    );
    await toggle(page);
    await tap(page, '16 June', 'Confirm');
    expect((await raised()).slice(1)).toEqual([
      ['emitHour', { time: '10:30', date: '16/06/2021' }],
      ['twChange', '10:30'],
    ]);
  });

  test('which a tap elsewhere closes silently, and one on the field or the icon with a blur', async ({
    page,
  }) => {
    const { raised } = await place(page, 'tw-input-date', icon, ['iconClick', 'twBlur']);
    const picker = page.locator('tw-date');
    const closing = [
      () => page.locator('body').click({ position: { x: 2, y: 2 } }),
      () => toggle(page),
      () => page.getByText('Fecha').click(),
    ];
    for (const close of closing) {
      await toggle(page);
      await expect(picker).toBeVisible();
      await close();
      await expect(picker).toBeHidden();
    }
    const events = ['iconClick', 'iconClick', 'iconClick', 'twBlur', 'iconClick', 'twBlur'];
    expect((await raised()).map(([event]) => event)).toEqual(events);
    await expect(segment(page, 0)).toBeFocused();
  });

  test('which keeps the phone’s back key while its years open and close', async ({ page }) => {
    await place(page, 'tw-input-date', icon);
    await toggle(page);
    await page.locator('tw-date .header-calendar-title').click();
    await tap(page, '2020');
    await expect(page.locator('.years')).toBeHidden();
    await page.keyboard.press('Escape');
    await expect(page.locator('tw-date')).toBeHidden();
  });
});

test('a pasted date takes the place of the old one, and a text that is none changes nothing', async ({
  page,
}) => {
  const { get } = await place(page, 'tw-input-date', { ngModelVar: '30/04/2021' });
  await segment(page, 1).focus();
  for (const [text, value] of [
    ['31/12/2022', '31/12/2022'],
    ['7/1/2019 ', '07/01/2019'],
    ['2026-05-10', '10/05/2026'],
    ['12/31/2026', '10/05/2026'],
    ['10 de mayo', '10/05/2026'],
  ] as const) {
    await page.keyboard.insertText(text);
    expect(await get('ngModelVar'), text).toBe(value);
  }
});

test('a tap right of the second date leads into that one', async ({ page }) => {
  await place(page, 'tw-input-date', range);
  const { x, y, width, height } = (await page.locator('.segments').boundingBox())!;
  await page.touchscreen.tap(x + width - 8, y + height / 2);
  await press(page, '25');
  expect(await shown(page)).toBe('10 05 2021 25 05 2021');
});
