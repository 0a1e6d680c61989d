import type { Page } from '@playwright/test';
import { test as onOwnPage } from '../fixtures.ts';
import { expect, place, test } from './bench.ts';

/** Types as a keyboard that names no keys, or as dictation does: only the text arrives. */
const dictate = (page: Page, text: string): Promise<void> => page.keyboard.insertText(text);

test.describe('text area', () => {
  test('reports each key twice and what comes without a key once', async ({ page }) => {
    const { element, get, raised } = await place(page, 'tw-textarea', { maxLength: 20 }, [
      'update',
      'twInput',
    ]);
    await element.locator('textarea').focus();
    await page.keyboard.press('a');
    await dictate(page, '  bc');
    expect(await raised()).toEqual([
      ['update', ''],
      ['twInput', 'a'],
      ['update', 'a'],
      ['twInput', 'a  bc'],
      ['update', 'a  bc'],
    ]);
    expect(await get('ngModelVar')).toBe('a  bc');
    await expect(element.locator('.counter')).toHaveText('15');
  });

  test('shows a text of the page, which becomes the value with the first key', async ({ page }) => {
    const { element, get, set } = await place(page, 'tw-textarea', { ngModelVar: 'old', text: '  abcdef  ' });
    const box = element.locator('textarea');
    await expect(box).toHaveValue('  abcdef  ');
    await set({ maxLength: 5, text: '  ghijkl  ' });
    await expect(box).toHaveValue('ghi');
    await expect(element.locator('.counter')).toHaveText('2');
    expect(await get('ngModelVar')).toBe('old');
    await box.press('End');
    expect(await get('ngModelVar')).toBe('ghi');
    await set({ text: 'de Ana' });
    await expect(box).toHaveValue('de An');
    await set({ text: '' });
    await expect(box).toHaveValue('ghi');
    await set({ maxLength: 0, text: 'a' });
    await expect(element.locator('.counter')).toHaveText('0');
    await box.press('b');
    await expect(box).toHaveValue('');
  });

  test('drops what the page takes back at once', async ({ page }) => {
    const { element } = await place(page, 'tw-textarea', { ngModelVar: 'ab' });
    await element.evaluate((area: HTMLElement & { ngModelVar: string }) =>
      area.addEventListener('twInput', () => (area.ngModelVar = 'ab')),
    );
    await element.locator('textarea').press('c');
    await expect(element.locator('textarea')).toHaveValue('ab');
  });

  test('marks an error only while the page asks for it, and beside a tooltip without a picture', async ({
    page,
  }) => {
    const { element, set } = await place(page, 'tw-textarea', {
      componentText: 'Motivo',
      errorIconSrc: '/assets/img/icons/g59-exclamation-mark-r.svg',
      validatorsErrors: { required: 'Falta' },
    });
    const marks = element.locator('.error-icon, .error-block, [aria-invalid=true]');
    await expect(marks).toHaveCount(0);
    await set({ showErrorState: true });
    await expect(marks).toHaveCount(3);
    await set({ isTooltipPresent: true });
    await expect(marks).toHaveCount(2);
  });
});

test.describe('free text', () => {
  const events = ['twClick', 'updatedText'];

  test('saves what was typed and counts several spaces as one', async ({ page }) => {
    const { element, get, raised } = await place(page, 'tw-free-text', { maxLength: 10 }, events);
    await element.locator('.edit').click();
    await element.locator('textarea').focus();
    await dictate(page, 'abc   def');
    await expect(element.locator('.counter')).toHaveText('3');
    await dictate(page, ' xyz');
    await element.getByText('Save').click();
    await expect(element.locator('p')).toHaveText('abc   def');
    expect(await get('text')).toBe('abc   def');
    expect(await raised()).toEqual(events.map((event) => [event, 'abc   def ']));
  });

  test('shows the next text at once, but never under the hands of who edits', async ({ page }) => {
    const { element, set } = await place(page, 'tw-free-text', { text: 'de Ana' });
    await set({ text: 'de Berta' });
    await expect(element.locator('p')).toHaveText('de Berta');
    await element.locator('.edit').click();
    await element.locator('textarea').fill('nuevo');
    await set({ text: 'de Carla' });
    await expect(element.locator('textarea')).toHaveValue('nuevo');
    await element.getByText('Cancel').click();
    await expect(element.locator('p')).toHaveText('de Carla');
  });

  test('stays open when the icon is tapped twice', async ({ page }) => {
    const { element, raised } = await place(page, 'tw-free-text', {}, events);
    await element.locator('.edit').dblclick();
    await expect(element.locator('textarea')).toBeVisible();
    expect(await raised()).toEqual([]);
  });

  test('takes a keyboard into the box and back', async ({ page }) => {
    const { element, raised } = await place(page, 'tw-free-text', { enableBlurFlag: true }, events);
    await element.locator('.edit').press('Enter');
    await expect(element.locator('textarea')).toBeFocused();
    await element.getByText('Save').press('Enter');
    await expect(element.locator('.edit')).toBeFocused();
    expect(await raised()).toHaveLength(2);
  });
});

test.describe('password', () => {
  test('shows what was typed until the field is left empty', async ({ page }) => {
    const { element, raised } = await place(page, 'tw-input-password', { ngModelVar: 'abc' }, [
      'showEvent',
      'twBlur',
    ]);
    const field = element.locator('input');
    const eye = element.locator('.eye');
    await eye.click();
    await expect(field).toHaveAttribute('type', 'password');
    await field.focus();
    await eye.click();
    await expect(field).toHaveAttribute('type', 'text');
    await expect(field).toBeFocused();
    await field.fill('');
    await field.blur();
    await expect(field).toHaveAttribute('type', 'password');
    expect(await raised()).toEqual([
      ['showEvent', 'the tap'],
      ['twBlur', null],
    ]);
  });

  test('colours the strength once there is a password, and tells of new rules', async ({ page }) => {
    const validatorItemList = [{ status: true, message: 'Una cifra' }];
    const { element, raised, set } = await place(page, 'tw-input-password', { validatorItemList }, [
      'update',
      'validatorUpdate',
    ]);
    await expect(element.locator('.strength')).toHaveText('Password Strength: Strong');
    await expect(element.locator('.strong')).toHaveCount(0);
    await element.locator('input').fill('1');
    await expect(element.locator('.strong')).toHaveText('Strong');
    const met = [{ status: false, message: 'Una cifra' }];
    await set({ validatorItemList: met });
    await expect(element.locator('.met')).toHaveText('Una cifra');
    expect(await raised()).toEqual([
      ['update', '1'],
      ['validatorUpdate', { text: '1', validatorErrors: met }],
    ]);
    await set({ validatorItemList: [] });
    await expect(element.locator('.strength')).toHaveCount(0);
  });
});

test.describe('one-time code', () => {
  const codes = (raised: [string, unknown][]): string[] =>
    raised.map(([, code]) => (code as { value: string }).value);
  const placeCode = async (page: Page, properties: Record<string, unknown> = {}) => {
    const placed = await place(page, 'tw-otp-input', { numbers: 4, ...properties }, ['checkEvent']);
    const box = (index: number) => placed.element.locator(`#digit-${index}`);
    const shown = () =>
      placed.element
        .locator('input')
        .evaluateAll((boxes: HTMLInputElement[]) => boxes.map(({ value }) => value || '-').join(''));
    return { ...placed, box, shown };
  };

  for (const how of ['press', 'insertText'] as const) {
    test(`is typed in one go by ${how}`, async ({ page }) => {
      const { box, raised, shown } = await placeCode(page);
      await box(0).focus();
      for (const digit of '4a071') await page.keyboard[how](digit);
      expect(await shown()).toBe('4071');
      await expect(box(3)).toBeFocused();
      expect(codes(await raised())).toEqual(['4', '40', '407', '4071']);
      expect((await raised()).at(-1)).toEqual([
        'checkEvent',
        { error: 'Valid', value: '4071', minLength: 4 },
      ]);
    });
  }

  test('replaces a digit that has no room to move on', async ({ page }) => {
    const { box, shown } = await placeCode(page, { prefilledValues: '40x1' });
    expect(await shown()).toBe('40-1');
    await box(0).press('End');
    await page.keyboard.press('5');
    await box(3).press('End');
    await page.keyboard.press('1');
    await page.keyboard.press('2');
    expect(await shown()).toBe('50-2');
  });

  for (const [first, prefilledValues, expected] of [
    [0, '', '4071'],
    [0, '4', '4071'],
    [2, '12', '1240'],
  ] as const) {
    test(`spreads a pasted code from box ${first} of "${prefilledValues}" with one report`, async ({
      page,
    }) => {
      const { box, raised, shown } = await placeCode(page, { prefilledValues });
      await box(first).selectText();
      await page.keyboard.insertText('Código: 40 71');
      expect(await shown()).toBe(expected);
      expect(codes(await raised())).toEqual([expected]);
      await expect(box(3)).toBeFocused();
    });
  }

  test('goes out again by the delete key alone, also when that has no name', async ({ page }) => {
    const { box, raised, shown } = await placeCode(page, { prefilledValues: '407' });
    const keyboard = await page.context().newCDPSession(page);
    const unnamed = { key: 'Unidentified', windowsVirtualKeyCode: 229 };
    const press = async (command: string) => {
      await keyboard.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', ...unnamed, commands: [command] });
      await keyboard.send('Input.dispatchKeyEvent', { type: 'keyUp', ...unnamed });
    };
    await box(3).focus();
    for (const left of ['40--', '4---', '----', '----']) {
      await press('deleteBackward');
      expect(await shown()).toBe(left);
    }
    await page.keyboard.type('1');
    await page.keyboard.press('ArrowRight');
    await page.keyboard.type('2');
    await page.keyboard.press('ArrowLeft');
    await press('deleteForward');
    await press('deleteForward');
    expect(await shown()).toBe('----');
    expect(codes(await raised())).toEqual(['40', '4', '', '1', '12', '2', '']);
  });

  test('goes out by a key that Safari tells of alone, since the caret is at the start', async ({ page }) => {
    const { box, shown } = await placeCode(page, { prefilledValues: '407' });
    await box(3).dispatchEvent('keydown', { key: 'Backspace' });
    expect(await shown()).toBe('40--');
    await box(1).evaluate((filled: HTMLInputElement) => filled.setSelectionRange(0, 0));
    await box(1).dispatchEvent('keydown', { key: 'Backspace' });
    expect(await shown()).toBe('4---');
  });

  test('is emptied with one report, and silently when its length changes', async ({ page }) => {
    const { box, call, get, raised, set, shown } = await placeCode(page, { prefilledValues: '4071' });
    await box(3).focus();
    await call('clearOtp');
    expect(await shown()).toBe('----');
    await expect(box(0)).toBeFocused();
    await set({ prefilledValues: '12' });
    await expect.poll(shown).toBe('12--');
    await set({ numbers: 2 });
    await expect.poll(shown).toBe('--');
    expect(await get('ngModelVar')).toBe('');
    expect(await raised()).toEqual([['checkEvent', { error: 'Error', value: '', minLength: 4 }]]);
  });

  test('shows digits that came before their number', async ({ page }) => {
    const { set, shown } = await placeCode(page, { numbers: undefined });
    await set({ prefilledValues: '4071', numbers: 4 });
    await expect.poll(shown).toBe('4071');
  });

  test('leaves room for a text beside it', async ({ page }) => {
    const { element } = await placeCode(page, { numbers: 6 });
    const beyond = await element.evaluate((placed) => {
      const row = placed.parentElement!;
      row.style = 'display: flex';
      row.append('Comprobaremos su identidad. '.repeat(9));
      return row.scrollWidth - row.clientWidth;
    });
    expect(beyond).toBe(0);
  });
});

for (const [where, userAgent, type] of [
  ['on a phone', 'Mozilla/5.0 (Linux; Android 15) Mobile', 'text'],
  ['in a desktop browser', 'Mozilla/5.0 (X11; Linux x86_64)', 'password'],
] as const) {
  onOwnPage.describe(where, () => {
    onOwnPage.use({ userAgent });
    onOwnPage(`a masked code stands in fields of type ${type}`, async ({ page }) => {
      const { element } = await place(page, 'tw-otp-input', { numbers: 1, isMasked: true });
      await expect(element.locator('input')).toHaveAttribute('type', type);
      await expect(element.locator('input')).toHaveCSS('-webkit-text-security', 'disc');
    });
  });
}

test('a chip shows each file by its own type, until a picture of it comes', async ({ page }) => {
  const { element, set } = await place(page, 'tw-upload-file', { typeFile: '.pdf', fileName: 'Parte' });
  const icon = element.locator('.type img');
  await expect(icon).toHaveAttribute('src', /\/pdf\.svg$/);
  for (const [typeFile, name] of [
    ['audio/mp3', 'musical-notes-symbols'],
    ['.PDF', 'other'],
  ]) {
    await set({ typeFile });
    await expect(icon).toHaveAttribute('src', new RegExp(`/${name}\\.svg$`));
  }
  await set({ imageToSet: '/assets/img/ok.png' });
  await expect(element.getByAltText('Parte')).toHaveAttribute('src', '/assets/img/ok.png');
  await expect(icon).toHaveCount(0);
  // As beside large text.
  await page.locator('main').evaluate((main) => (main.style.width = '100px'));
  expect((await element.locator('.chip').boundingBox())?.width).toBe(100);
});
