import { expect, test } from '../fixtures.ts';
import { place } from './bench.ts';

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

test('offers what contains the value and fits, in groups that are not empty, and takes it silently', async ({
  page,
}) => {
  const { element, raised } = await place(
    page,
    'tw-input',
    {
      maxlength: 10,
      areResultscategorized: true,
      sugestionsCatergories: [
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
});

test('shows the messages in the order in which the page put them in, and as plain text', async ({ page }) => {
  const { element, set } = await place(page, 'tw-input', {
    formHasError: true,
    validatorsErrors: { b: '<b>Falta</b>', a: 'Sobra' },
  });
  await expect(element.locator('.error-block li')).toHaveText(['<b>Falta</b>', 'Sobra']);
  await set({ forceHideMessageError: true });
  await expect(element.locator('.error-block')).toHaveCount(0);
});
