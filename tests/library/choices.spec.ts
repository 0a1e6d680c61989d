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

  test('keeps the choice where the page hands over copies of its rows just before', async ({ page }) => {
    const { element, get } = await place(page, tag, { radioButtonList: rows() });
    await element.evaluate((placed, copies) => {
      const copy = () => Object.assign(placed, { radioButtonList: copies });
      document.addEventListener('click', copy, { capture: true, once: true });
    }, rows());
    await element.getByText('Mensual').click();
    expect(await get('radioButtonList')).toEqual(rows(3));
  });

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

for (const tag of ['tw-circular-checkbox', 'tw-checkbox-rectangular-error-handling']) {
  test(`a tick that the page refuses is gone from ${tag}`, async ({ page }) => {
    const { element, get } = await place(page, tag);
    await element.evaluate((placed) => {
      placed.addEventListener('booleanCheck', () => Object.assign(placed, { checked: false }), {
        once: true,
      });
    });
    const box = element.getByRole('checkbox');
    await box.click();
    await expect(box).not.toBeChecked();
    expect(await get('checked')).toBe(false);
    await box.click();
    await expect(box).toBeChecked();
  });
}

test('in a flex row a box stays beside its text, however short that is', async ({ page }) => {
  const text = 'Sí';
  const radioButtonList = [{ id: 1, text, leftIcon: 'daily', tooltipActive: true }];
  for (const [tag, properties] of [
    ['tw-radio-buttons-list', { radioButtonList, tooltipActive: true }],
    ['tw-checkbox-rectangular-error-handling', { arrayText: [{ text }] }],
    ['tw-circular-checkbox', { text }],
    ['tw-circular-checkbox-list', { text }],
    ['tw-circular-radio-button', { text }],
  ] as const) {
    const { element } = await place(page, tag, properties);
    const height = await element.evaluate(({ clientHeight }) => clientHeight);
    await element.evaluate((placed) => (placed.parentElement!.style.display = 'flex'));
    expect(await element.evaluate(({ clientHeight }) => clientHeight), tag).toBe(height);
  }
});

test("in a flex row a box without a text takes no room from the page's own", async ({ page }) => {
  for (const tag of [
    'tw-checkbox-rectangular-error-handling',
    'tw-circular-checkbox',
    'tw-circular-radio-button',
  ]) {
    const { element } = await place(page, tag);
    await element.evaluate((placed) => (placed.parentElement!.style.display = 'flex'));
    expect((await element.boundingBox())!.width, tag).toBeLessThan(50);
  }
});

test('nothing in a disabled control can be reached with a keyboard', async ({ page }) => {
  const rows = ['Hogar', 'Auto'].map((text, id) => ({ id, text, description: text }));
  for (const [tag, properties, opener] of [
    ['tw-radio-buttons-list', { radioButtonList: rows }],
    ['tw-checkbox-list', { checkboxElementList: rows }],
    ['tw-checkbox-list', { checkboxElementList: rows, dropdownMinimumItemNumber: 1 }, '.selector'],
    ['tw-checkbox-rectangular-error-handling', {}],
    ['tw-circular-checkbox', { icon: 'pdf' }],
    ['tw-circular-checkbox-list', { elementsList: rows }, '.opener'],
    ['tw-circular-radio-button', { icon: 'pdf' }],
  ] as const) {
    const { element, set } = await place(page, tag, properties);
    if (opener) await element.locator(opener).click();
    await expect(element.locator('input').first()).toBeVisible();
    await set({ disabled: true });
    await expect(element.locator(':is(input, button):enabled'), tag).toHaveCount(0);
  }
});

test('an amount is written anew for each record, and plainly when it has no valid currency or locale', async ({
  page,
}) => {
  const { element, set } = await place(page, 'tw-circular-checkbox', { text: 'Robo' });
  for (const [amount, written] of [
    [{ value: 1234.5, currency: 'USD' }, '$1,234.50'],
    [{ value: 0, currency: 'EUR', locale: 'es' }, '0,00 €'],
    [{ value: 12.5, currency: 'euro' }, '12.5'],
    [{ value: 12.5, currency: 'EUR', locale: 'en_US' }, '12.5'],
  ] as const) {
    await set({ amount });
    await expect(element.locator('.amount')).toHaveText(written);
  }
});

test('a lone radio keeps the choice of the user until the page gives another value', async ({ page }) => {
  const events = ['radioSelected', 'twClick', 'iconClicked'];
  const properties = { text: 'Plan Familia', subtitle: 'Cuatro personas', icon: 'pdf', initialValue: false };
  const { element, set, call, raised } = await place(page, 'tw-circular-radio-button', properties, events);
  const radio = element.getByRole('radio');
  await element.getByRole('button').click();
  await element.getByText('Cuatro personas').click();
  await expect(radio).not.toBeChecked();
  await element.getByText('Plan Familia').click();
  await radio.click();
  expect(await call('isDirty')).toBe(false);
  expect(await raised()).toEqual([
    ['iconClicked', 'the tap'],
    ['radioSelected', true],
    ['twClick', true],
  ]);
  await set({ subtitle: 'Cinco personas' });
  await expect(element.getByText('Cinco personas')).toBeVisible();
  await expect(radio).toBeChecked();
  await set({ initialValue: true });
  await set({ initialValue: false });
  await expect(radio).not.toBeChecked();
});

test('a link in the text of a box ticks it too, and never runs a script', async ({ page }) => {
  const arrayText = [
    { text: 'condiciones', clickableActive: true, url: '/showcase?tag=none#terms' },
    { text: 'privacidad', clickableActive: true },
    { text: 'guion', clickableActive: true, url: 'javascript:document.body.remove()' },
  ];
  const events = ['hyperlinkClicked', 'onChange', 'booleanCheck', 'twClick'];
  const { element, set, raised } = await place(
    page,
    'tw-checkbox-rectangular-error-handling',
    { arrayText },
    events,
  );
  const opened = page.waitForEvent('popup');
  await element.getByText('condiciones').click();
  await (await opened).close();
  await expect(element.getByRole('checkbox')).toBeChecked();
  await element.getByText('privacidad').click();
  await expect(element.getByRole('checkbox')).not.toBeChecked();
  await element.getByText('guion').click();
  await expect(element.getByRole('checkbox')).toBeChecked();
  expect((await raised()).filter(([event]) => event !== 'hyperlinkClicked')).toEqual(
    [true, false, true].flatMap((checked) => events.slice(1).map((event) => [event, checked])),
  );

  await set({ disableCheckbox: true });
  await element.getByText('privacidad').click();
  await expect(element.getByRole('checkbox')).toBeChecked();
  expect((await raised()).filter(([event]) => event === 'hyperlinkClicked')).toHaveLength(4);
  await set({ disabled: true });
  for (const text of ['privacidad', 'condiciones']) await element.getByText(text).press('Enter');
  expect((await raised()).filter(([event]) => event === 'hyperlinkClicked')).toHaveLength(4);
});

test.describe('a list that opens under its header', () => {
  const tag = 'tw-circular-checkbox-list';
  const rows = (...texts: string[]) => texts.map((text, index) => ({ id: `${text}-${index}`, text }));

  test('reports each tick with what is ticked now, and marks what is missing', async ({ page }) => {
    const elementsList = rows('Robo', 'Incendio', 'Agua');
    const events = ['onChange', 'onCurrentListStatus', 'twClick'];
    const properties = { elementsList, showErrorState: true, validatorsErrors: { none: 'Elija una.' } };
    const { element, set, raised } = await place(page, tag, properties, events);
    await element.locator('.opener').click();
    const lines = () =>
      element
        .locator('.rows .list-row')
        .evaluateAll((all) =>
          all.map((row) => getComputedStyle(row).borderBottomColor === 'rgb(215, 0, 21)'),
        );
    await expect.poll(lines).toEqual([true, true, false]);
    await element.getByText('Robo').click();
    await expect(element.getByRole('checkbox', { name: 'Robo' })).toBeChecked();
    await expect.poll(lines).toEqual([false, true, false]);
    await element.getByRole('checkbox', { name: 'Robo' }).click();
    expect(await raised()).toEqual([
      ['onChange', { checked: true, id: 'Robo-0' }],
      ['onCurrentListStatus', true],
      ['twClick', ['Robo-0']],
      ['onChange', { checked: false, id: 'Robo-0' }],
      ['onCurrentListStatus', false],
      ['twClick', []],
    ]);

    await element.getByText('Incendio').click();
    await set({ elementsList: rows('DNI', 'Permiso') });
    await expect(element.getByRole('checkbox', { name: 'Permiso' })).not.toBeChecked();
    await expect(element.getByRole('checkbox')).toHaveCount(2);
  });

  test('closes the help that was open for a row of the last list', async ({ page }) => {
    const row = (text: string) => [{ id: text, text, tooltip: true, singleTooltipText: `Sobre ${text}` }];
    const { element, set } = await place(page, tag, { elementsList: row('Robo'), tooltipActive: true });
    await element.locator('.opener').click();
    await element.locator('.tooltip-icon').click();
    await expect(element.getByRole('tooltip')).toHaveText('Sobre Robo');
    await set({ elementsList: row('Agua') });
    await expect(element.getByRole('tooltip')).toHaveCount(0);
    await expect(element.getByRole('button', { name: 'Sobre Agua' })).toHaveAttribute(
      'aria-expanded',
      'false',
    );
  });
});
