import { test as onOwnPage } from '../fixtures.ts';
import { expect, place, tapAtOnce, test } from './bench.ts';

const contract = ['update', 'twInput', 'twChange', 'twBlur', 'twKeyDown'];

test('holds its events back until it has been left once, except change and blur', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-input', { enableBlurFlag: true }, contract);
  const field = element.locator('input');
  await field.focus();
  await page.keyboard.type('a');
  await field.blur();
  expect(await raised()).toEqual([
    ['twChange', 'a'],
    ['twBlur', null],
  ]);
  await field.focus();
  await page.keyboard.insertText('b');
  expect((await raised()).slice(2)).toEqual([
    ['update', 'ab'],
    ['twInput', 'ab'],
  ]);
});

test('tells whether it was touched, changed or left', async ({ page }) => {
  const { element, call } = await place(page, 'tw-input');
  const status = () => Promise.all(['isTouched', 'isDirty', 'isPristine'].map(call));
  expect(await status()).toEqual([false, false, true]);
  await call('focusInput');
  expect(await status()).toEqual([true, false, true]);
  await element.locator('input').blur();
  expect(await status()).toEqual([true, true, false]);
});

for (const how of ['type', 'insertText'] as const) {
  test(`reports each masked change once, entered by ${how}`, async ({ page }) => {
    const { element, raised } = await place(page, 'tw-input', { mask: '##/##', maskActive: true }, [
      'update',
      'twInput',
    ]);
    await element.locator('input').focus();
    await page.waitForFunction(() => document.querySelector('tw-input input') === document.activeElement);
    await page.waitForTimeout(200);
    for (const key of '12x3') await page.keyboard[how](key);
    await expect(element.locator('input')).toHaveValue('12/3');
    const values = (await raised()).filter(([event]) => event === 'update').map(([, value]) => value);
    expect(values.at(-1)).toBe('12/3');
    expect(new Set(values).size).toBe(values.length);
    expect(await raised()).toHaveLength(values.length * 2);
  });
}

test('leaves a word alone that the keyboard is still composing', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-input', { mask: '@@@', maskActive: true }, ['update']);
  const field = element.locator('input');
  await field.focus();
  await page.waitForTimeout(200);
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', { text: 'ab1', selectionStart: 3, selectionEnd: 3 });
  await expect(field).toHaveValue('ab1');
  await keyboard.send('Input.insertText', { text: 'ab1' });
  await expect(field).toHaveValue('ab');
  expect((await raised()).at(-1)).toEqual(['update', 'ab']);
});

test('cuts a number that is too long, without a word', async ({ page }) => {
  const { element, raised } = await place(
    page,
    'tw-input',
    { type: 'number', maxlength: 5 },
    contract.slice(0, 2),
  );
  await element.locator('input').focus();
  await page.keyboard.insertText('12345');
  await page.keyboard.insertText('6');
  await expect(element.locator('input')).toHaveValue('12345');
  expect(await raised()).toEqual([
    ['update', '12345'],
    ['twInput', '12345'],
  ]);
});

test('a shorter maximum length cuts the value and tells so at once', async ({ page }) => {
  const { element, raised, set } = await place(
    page,
    'tw-input',
    { ngModelVar: 'Madrid', enableBlurFlag: true },
    ['update'],
  );
  await set({ maxlength: 3 });
  await expect(element.locator('input')).toHaveValue('Mad');
  expect(await raised()).toEqual([['update', 'Mad']]);
});

test('a disabled field reports nothing, from a keyboard neither', async ({ page }) => {
  const properties = { disabled: true, leftIcon: 'f11-search-r', calendarActive: true, formHasError: null };
  const { element, raised } = await place(page, 'tw-input', properties, ['checkEvent', 'focusMe']);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  expect(await raised()).toEqual([]);
  await expect(element.locator('input')).toHaveAttribute('aria-invalid', 'false');
});

test('offers what contains the value and fits, in groups that are not empty, and takes it silently', async ({
  page,
}) => {
  const { element, raised, set } = await place(
    page,
    'tw-input',
    {
      maxlength: 10,
      areResultscategorized: true,
      sugestionsCatergories: [
        null,
        { categoryName: 'Madrid', results: ['Alcorcón', 'Alcobendas', 'Alcalá de Henares', 'Getafe'] },
        { categoryName: 'Toledo', results: ['Illescas'] },
      ],
    },
    contract.slice(0, 2),
  );
  await element.locator('input').fill('ALCO');
  await expect(element.locator('.result-category-name')).toHaveText(['Madrid']);
  await expect(element.locator('.result-item')).toHaveText(['Alcorcón', 'Alcobendas']);
  const before = await raised();
  await element.getByText('Alcobendas').click();
  await expect(element.locator('input')).toHaveValue('Alcobendas');
  await expect(element.locator('.result-item')).toHaveCount(0);
  expect(await raised()).toEqual(before);
  await element.locator('input').fill('ALCO');
  await expect(element.locator('.result-item')).toHaveCount(2);
  await set({ ngModelVar: '' });
  await expect(element.locator('.result-item')).toHaveCount(0);
});

test('shows the messages in the order in which the page put them in, and as plain text', async ({ page }) => {
  const { element, set } = await place(page, 'tw-input', {
    formHasError: true,
    validatorsErrors: { b: '<b>Falta</b>', a: 'Sobra' },
  });
  await expect(element.locator('.error-block li')).toHaveText(['<b>Falta</b>', 'Sobra']);
  // Unlike a record, a map keeps whole numbers in order too.
  await element.evaluate((input) => {
    const validatorsErrors = new Map([
      ['2', 'Falta'],
      ['1', 'Sobra'],
    ]);
    Object.assign(input, { validatorsErrors });
  });
  await expect(element.locator('.error-block li')).toHaveText(['Falta', 'Sobra']);
  await set({ validatorsErrors: { a: '', b: 'Sobra' } });
  await expect(element.locator('.error-block li:visible')).toHaveText(['Sobra']);
  await set({ forceHideMessageError: true });
  await expect(element.locator('.error-block')).toHaveCount(0);
});

test.describe('with a calendar', () => {
  const events = ['emitDate', 'emitHour', 'update', 'twInput'];
  const picked = { ngModelVar: '12/03/2026', rightIcon: 'g15-appointment' };

  test('takes a picked day as dd/mm/yyyy and tells it once', async ({ page }) => {
    const { element, raised } = await place(page, 'tw-input', { ...picked, calendarActive: true }, events);
    await element.locator('.calendar-button').click();
    await element.getByRole('button', { name: '5', exact: true }).click();
    await expect(element.locator('input')).toHaveValue('05/03/2026');
    await expect(element.locator('tw-calendar-type')).toHaveCount(0);
    expect(await raised()).toEqual([
      ['twInput', '12/03/2026'],
      ['emitDate', '12/03/2026'],
      ['emitDate', '05/03/2026'],
    ]);
  });

  test('takes a picked half hour and keeps its day', async ({ page }) => {
    const { element, get, raised } = await place(
      page,
      'tw-input',
      { calendarHourActive: true, setHour: '04/03/2026', rightIcon: 'g73-clock' },
      events,
    );
    await element.locator('.calendar-button').click();
    await element.locator('.arrow-right-column').click();
    await element.getByRole('button', { name: '09:30' }).click();
    await expect(element.locator('input')).toHaveValue('09:30');
    expect(await raised()).toEqual([
      ['emitHour', { hour: '09:30', date: [{ day: 5, month: 3, year: 2026 }] }],
    ]);
    expect(await get('setHour')).toBe('05/03/2026');

    // On a busy page the calendar still takes a tap on its arrow.
    await element.locator('.calendar-button').click();
    await tapAtOnce(element.getByRole('button', { name: '10:00' }), element.locator('.arrow-right-column'));
    expect(await get('setHour')).toBe('05/03/2026');
  });

  test('its button only opens, and a tap on the field closes', async ({ page }) => {
    const { element } = await place(page, 'tw-input', { ...picked, calendarActive: true });
    const calendar = element.locator('tw-calendar-type');
    await element.locator('.calendar-button').click();
    await expect(calendar).toBeVisible();
    await element.locator('.calendar-button').click();
    await expect(calendar).toBeVisible();
    await element.locator('input').click();
    await expect(calendar).toHaveCount(0);
  });

  test('opens at the value that the page gave last, and stays open while its months are turned', async ({
    page,
  }) => {
    const { element, set } = await place(page, 'tw-input', {
      calendarActive: true,
      calendarHourActive: true,
    });
    await set({ ngModelVar: '12/03/2026' });
    await element.locator('.calendar-button').click();
    await element.getByRole('button', { name: 'abril 2026', exact: true }).click();
    await expect(element.getByText('abr 2026')).toBeVisible();
  });
});

onOwnPage.describe('on Android', () => {
  onOwnPage.use({ userAgent: 'Mozilla/5.0 (Linux; Android 15) Mobile' });

  onOwnPage('a calendar that opens upward stays in the window', async ({ page }) => {
    const { element } = await place(page, 'tw-input', { calendarActive: true, rightIcon: 'g15-appointment' });
    await element.evaluate((input) => input.setAttribute('style', 'margin: 700px 0 1000px'));
    await element.locator('.calendar-button').click();
    await expect(element.locator('tw-calendar-type')).toBeVisible();
    await page.waitForTimeout(500);
    await expect(element.locator('tw-calendar-type')).toBeInViewport({ ratio: 1 });
  });

  onOwnPage('a calendar stays under the finger that turns its months', async ({ page }) => {
    const { element, set } = await place(page, 'tw-input', {
      calendarActive: true,
      rightIcon: 'g15-appointment',
    });
    await set({ ngModelVar: '05/03/2026', style: 'display: block; margin: 300px 0 1000px' });
    await element.locator('.calendar-button').click();
    const arrow = element.getByRole('button', { name: 'abril 2026', exact: true }).first();
    await expect(arrow).toBeVisible();
    const before = await arrow.boundingBox();
    await arrow.click();
    await expect(element.getByText('abr 2026')).toBeVisible();
    await page.waitForTimeout(500);
    const after = await element.getByRole('button', { name: 'mayo 2026', exact: true }).first().boundingBox();
    expect(after).toEqual(before);
  });
});
