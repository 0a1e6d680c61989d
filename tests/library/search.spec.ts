import type { Page } from '@playwright/test';
import { expect, place, tapAtOnce, test } from './bench.ts';
import { finger } from './finger.ts';

test('of two tags with the same text the one that was tapped goes', async ({ page }) => {
  const elementsList = ['Auto', 'Vida', 'Auto'].map((tag, id) => ({ tag, id }));
  const { element } = await place(page, 'tw-tag', { elementsList });
  await element.evaluate((row: HTMLElement & { elementsList: unknown[] }) => {
    row.addEventListener('update', ({ detail }: CustomEventInit) => {
      row.elementsList = row.elementsList.filter((tag) => tag !== detail);
    });
  });
  const tags = element.getByRole('button');
  await tags.last().click();
  await expect(tags).toHaveText([/Auto/, /Vida/]);
  await tags.first().click();
  await expect(tags).toHaveText([/Vida/]);
});

const products = Array.from({ length: 30 }, (_, index) => `Seguro ${index + 1}`);

test('a finger scrolls through the suggestions, and then chooses one', async ({ page }) => {
  const events = ['textUpdate', 'filtersIn'];
  const { element, raised } = await place(page, 'tw-search-bar', { productsName: products }, events);
  await element.locator('input').fill('SE');
  const list = element.locator('.search-results');
  await expect(list.getByRole('button')).toHaveCount(30);
  const thumb = await finger(page);
  await thumb.down(list);
  await thumb.move(0, -150);
  // Or the list would run on, and the tap only stop it.
  await page.waitForTimeout(150);
  await thumb.up();
  await expect.poll(() => list.evaluate(({ scrollTop }) => scrollTop)).toBeGreaterThan(80);
  await expect(element.locator('input')).toHaveValue('SE');

  await list.getByText('Seguro 12').tap();
  await expect(element.locator('input')).toHaveValue('Seguro 12');
  await expect(list).toHaveCount(0);
  await expect.poll(raised).toEqual([
    ['textUpdate', 'SE'],
    ['filtersIn', 'Seguro 12'],
    ['textUpdate', { value: 'Seguro 12', isUpdateFromSelectedItem: true, id: 11 }],
  ]);
});

test("the suggestions make room for filters of the page's own, and go with whoever leaves the bar from an icon", async ({
  page,
}) => {
  const properties = { productsName: products, iconRightActive: true, isModalBlocked: true };
  const { element } = await place(page, 'tw-search-bar', properties);
  const list = element.locator('.search-results');
  await element.locator('input').fill('se');
  await expect(list).toBeVisible();
  await element.locator('.filter').tap();
  await expect(list).toHaveCount(0);

  await element.locator('input').fill('seg');
  await page.keyboard.press('Tab');
  await expect(list).toBeVisible();
  await page.touchscreen.tap(200, 800);
  await expect(list).toHaveCount(0);
});

const categories = [
  { id: 7, categoryName: 'Vida', results: ['Ahorro'] },
  { id: 8, categoryName: 'Hogar', results: ['Piso', 'Chalé', 'Chabola'] },
];

for (const [name, properties, offered, updates] of [
  [
    'in its category',
    { areResultscategorized: true, categorizedProductsName: categories },
    ['Chalé', 'Chabola'],
    ['cha', { value: 'Chabola', isUpdateFromSelectedItem: true, id: 1, categoryIndex: 0 }],
  ],
  [
    'in a list that the page has filtered',
    { skipAutomaticFiltering: true, productsName: ['Casa de campo', 'Chabola'] },
    ['Casa de campo', 'Chabola'],
    [
      { value: 'cha', isUpdateFromSelectedItem: false },
      { value: 'Chabola', isUpdateFromSelectedItem: true, id: 1 },
    ],
  ],
] as const) {
  test(`a suggestion chosen with the keyboard tells its place ${name}`, async ({ page }) => {
    const { element, raised } = await place(page, 'tw-search-bar', properties, ['textUpdate']);
    const field = element.locator('input');
    await field.fill('cha');
    await expect(element.locator('.result-item')).toHaveText([...offered]);
    await expect.poll(raised).toHaveLength(1);
    // Drawn before it has its place, and out of a keyboard's reach until then.
    await expect(element.getByText('Chabola')).toBeVisible();
    await element.getByText('Chabola').press('Enter');
    await expect(field).toBeFocused();
    await expect(element.locator('.result-item')).toHaveCount(0);
    await expect.poll(raised).toEqual(updates.map((update) => ['textUpdate', update]));
  });
}

test('each keystroke is told, with the text by then, and Enter makes a tag of a new text', async ({
  page,
}) => {
  const { element, raised } = await place(
    page,
    'tw-search-bar',
    { tagInput: true, debounceTime: 50, itemListTag: [{ tag: 'Auto' }], productsName: ['Auto'] },
    ['textUpdate', 'filtersOut'],
  );
  const field = element.locator('input');
  // Faster than any update.
  await field.evaluate((input: HTMLInputElement) => {
    for (const text of ['V', 'Vi', 'Enter', 'Auto', 'Enter']) {
      if (text !== 'Enter') input.value = text;
      input.dispatchEvent(
        text === 'Enter' ? new KeyboardEvent('keypress', { key: text }) : new InputEvent('input'),
      );
    }
  });
  const tags = ['filtersOut', [{ tag: 'Auto' }, { tag: 'Vi' }]];
  const update = ['textUpdate', 'Auto'];
  await expect.poll(raised).toEqual([tags, tags, update, update, update]);
  await expect(field).toHaveValue('Auto');
  await expect(element.locator('.result-item')).toHaveCount(0);
});

const filters = {
  tagInput: true,
  iconRightActive: true,
  filterText: 'Filtros',
  applyButton: 'Aplicar',
  resetButton: 'Quitar',
  itemListTag: [{ tag: 'García' }, { tag: 'Hogar' }],
  filterPreferences: [{ text: 'Urgente', active: false }],
  dropdownList: ['Vive en', 'Trabaja en'].map((dropdownLabel) => ({
    dropdownLabel,
    dropdownPlaceholder: 'Elija',
    dropDown: [{ titleUp: 'Getafe' }, { titleUp: 'Parla' }],
    inputText: null,
  })),
  filters: [
    { name: 'Ramo', checkbox: true, type: [{ text: 'Hogar', checked: true }, { text: 'Auto' }] },
    ...['Garaje', 'Piscina'].map((name) => ({
      name,
      checkbox: false,
      type: ['Sí', 'No'].map((text, id) => ({ id, text })),
    })),
  ],
};

/** The filter sheet, open over the page, and what a user does there. */
function sheetOf(page: Page) {
  const sheet = page.locator('body > tw-search-bar-filter-modal');
  return {
    sheet,
    button: (name: string | RegExp) => sheet.getByRole('button', { name, exact: true }),
    async pick(group: string, option: string) {
      await sheet.getByRole('button', { name: group }).click();
      // For a moment the group before it is open too.
      const options = sheet.locator(`tw-list-item-black-title-1:has-text("${group}") + tw-divider + .open`);
      await options.getByText(option, { exact: true }).click();
    },
    /** What the rows tell of the choices made in them. */
    rows: sheet.locator('tw-list-item-black-title-1 .title'),
  };
}

test('tags and filter sheet tell the same after each Apply and each removal', async ({ page }) => {
  const { element, get } = await place(page, 'tw-search-bar', filters);
  const { sheet, button, pick, rows } = sheetOf(page);
  const open = () => element.locator('.filter').click();
  const tags = async () => ((await get('itemListTag')) as { tag: string }[]).map(({ tag }) => tag);
  const remove = (index: number) => element.locator('tw-tag button').nth(index).click();

  await open();
  await expect(rows).toHaveText(['Ramo (Hogar)', 'Garaje', 'Piscina']);
  await pick('Ramo', 'Auto');
  await pick('Garaje', 'Sí');
  await pick('Piscina', 'Sí');
  await button('Urgente').click();
  for (const [label, town] of [
    ['Trabaja en', 'Parla'],
    ['Vive en', 'Getafe'],
  ] as const) {
    await button(`${label}: Elija`).click();
    await button(town).click();
  }
  await expect(rows).toHaveText(['Ramo (2)', 'Garaje (Sí)', 'Piscina (Sí)']);
  await button('Aplicar').click();
  await expect(sheet).toHaveCount(0);
  expect(await tags()).toEqual(['García', 'Parla', 'Getafe', 'Hogar', 'Auto', 'Sí', 'Sí', 'Urgente']);

  await remove(5);
  await remove(3);
  await remove(1);
  expect(await tags()).toEqual(['García', 'Getafe', 'Auto', 'Sí', 'Urgente']);
  await open();
  await expect(rows).toHaveText(['Ramo (Auto)', 'Garaje', 'Piscina (Sí)']);
  await expect(button('Vive en: Getafe')).toBeVisible();
  await expect(button('Trabaja en: Elija')).toBeVisible();

  // What is taken back can be applied too.
  await pick('Ramo', 'Auto');
  await button('Quitar').click();
  expect(await tags()).toEqual(['García']);
  await expect(rows).toHaveText(['Ramo', 'Garaje', 'Piscina']);
  await expect(button('Aplicar')).toBeDisabled();
  await expect(button('Urgente')).toHaveAttribute('aria-pressed', 'false');
});

test('choices that are taken back before the sheet is drawn again are gone from it', async ({ page }) => {
  const { element } = await place(page, 'tw-search-bar', filters);
  const { sheet, button } = sheetOf(page);
  await element.locator('.filter').click();
  await button(/Ramo/).click();
  await button('Vive en: Elija').click();
  const box = sheet.getByLabel('Auto');
  await tapAtOnce(button('Getafe'), box, button('Quitar'));
  await expect(box).not.toBeChecked();
  await expect(button('Vive en: Elija')).toBeVisible();
});

test('in a low window with large text each option shows whole, and both buttons can be reached', async ({
  page,
}) => {
  const text = 'Comunidades de propietarios de más de veinte viviendas, con garaje y piscina';
  const type = Array.from({ length: 5 }, (_, id) => ({ id, text: `${text} ${id}` }));
  const { element } = await place(page, 'tw-search-bar', { ...filters, filters: [{ name: 'Ramo', type }] });
  await page.addStyleTag({ content: 'html { font-size: 32px !important }' });
  await page.setViewportSize({ width: 360, height: 400 });
  await element.locator('.filter').click();
  const { sheet, button, pick } = sheetOf(page);
  await pick('Ramo', `${text} 4`);
  const cut = () => sheet.locator('.open > div').evaluate((box) => box.scrollHeight - box.clientHeight);
  await expect.poll(cut).toBe(0);
  for (const name of ['Quitar', 'Aplicar']) {
    await sheet.locator('.sheet').hover();
    await page.mouse.wheel(0, 2000);
    await page.mouse.wheel(0, 2000);
    await expect(button(name)).toBeInViewport({ ratio: 0.99 });
  }
});

test("filters of the page's own may take the place of the bar", async ({ page }) => {
  const { element, raised, set } = await place(page, 'tw-search-bar', { ...filters, isModalBlocked: true }, [
    'openCloseFilter',
  ]);
  await element.locator('.filter').click();
  await set({ hidden: true });
  await page.waitForTimeout(100);
  await set({ hidden: false });
  await element.locator('.filter').click();
  expect((await raised()).map(([, isOpen]) => isOpen)).toEqual([true, true]);
});

test('a sheet that is opened again while it closes stays, and none outlives its page', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-search-bar', filters, ['openCloseFilter']);
  const { sheet, button } = sheetOf(page);
  await element.locator('.filter').click();
  await button('Cerrar').click();
  await element.locator('.filter').click();
  await page.waitForTimeout(400);
  await expect(sheet.getByText('Filtros')).toBeInViewport();
  expect((await raised()).map(([, isOpen]) => isOpen)).toEqual([true, false, true]);

  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  await expect(element.locator('.filter')).toBeFocused();

  await element.locator('.filter').click();
  await element.evaluate((bar) => bar.parentElement!.remove());
  await expect(page.locator('tw-search-bar-filter-modal')).toHaveCount(0);
});
