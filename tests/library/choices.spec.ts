import { expect, place, test } from './bench.ts';

test.describe('a list of radios', () => {
  const tag = 'tw-radio-buttons-list';
  const events = ['radioCheck', 'twClick', 'twBlur'];
  const rows = (...checked: number[]) =>
    ['Anual', 'Semestral', 'Mensual'].map((text, index) => ({
      id: index + 1,
      value: index === 2 ? '' : text,
      text,
      checked: checked.includes(index + 1),
    }));

  test('leaves one row checked in the records of the page, and reports each choice', async ({ page }) => {
    const { element, get, set, call, raised } = await place(
      page,
      tag,
      { radioButtonList: rows(2, 3) },
      events,
    );
    const [, second, third] = (await get('radioButtonList')) as unknown[];
    expect(await get('radioButtonList')).toEqual(rows(2));
    expect(await raised()).toEqual([
      ['radioCheck', second],
      ['twClick', 'Semestral'],
    ]);

    await element.getByText('Mensual').click();
    await element.getByRole('radio').last().click();
    await expect(element.getByRole('radio', { checked: true })).toHaveAccessibleName('Mensual');
    expect(await get('radioButtonList')).toEqual(rows(3));
    expect((await raised()).slice(2)).toEqual([
      ['radioCheck', { ...(third as object), checked: true }],
      ['twClick', 3],
    ]);

    expect(await call('isPristine')).toBe(true);
    await page.keyboard.press('Tab');
    expect(await call('isDirty')).toBe(true);
    await set({ radioButtonList: rows() });
    await expect(element.getByRole('radio', { checked: true })).toHaveCount(0);
    expect((await raised()).slice(4)).toEqual([
      ['twBlur', null],
      ['twClick', null],
    ]);
  });

  test('is set by value for the page, to none when no row has it', async ({ page }) => {
    const { element, call, raised } = await place(page, tag, { radioButtonList: rows(1) }, ['twClick']);
    await call('updateListByValue', 'Semestral');
    await expect(element.getByRole('radio', { checked: true })).toHaveAccessibleName('Semestral');
    await call('updateListByValue', 'Semanal');
    await expect(element.getByRole('radio', { checked: true })).toHaveCount(0);
    expect((await raised()).map(([, value]) => value)).toEqual(['Anual', 'Semestral', null]);
  });
});
