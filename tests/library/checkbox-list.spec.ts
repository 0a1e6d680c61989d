import { expect, place, test } from './bench.ts';

const tag = 'tw-checkbox-list';
const events = [
  'twClick',
  'checkboxElementChange',
  'checkboxListMultipleChanges',
  'dropdownStatusChange',
  'twBlur',
];
const entries = (texts: string, ...ticked: number[]) =>
  texts.split(' ').map((description, position) => ({
    id: description[0],
    description,
    checked: ticked.includes(position),
  }));
const five = 'Auto Hogar Vida Salud Decesos';

test('a short list reports each tick, and once that the user has left it', async ({ page }) => {
  const checkboxElementList = entries('Auto Hogar Vida Salud');
  const properties = { topText: 'Ramos', checkboxElementList };
  const { element, get, call, raised } = await place(page, tag, properties, events);
  await element.getByText('Ramos').click();
  await element.getByText('Vida').click();
  await expect(element.getByRole('checkbox', { name: 'Vida' })).toBeChecked();
  await element.getByText('Ramos').click();
  await element.getByText('Ramos').click();
  const vida = checkboxElementList[2];
  expect(await raised()).toEqual([
    ['twClick', ['V']],
    [
      'checkboxElementChange',
      {
        selectedElementId: 2,
        previousValue: vida,
        currentValue: { ...vida, checked: true },
        changeType: 'selection',
      },
    ],
    ['twBlur', null],
  ]);
  expect(await get('checkboxElementList')).toEqual(entries('Auto Hogar Vida Salud', 2));
  expect(await call('isDirty')).toBe(true);
});

test('a menu ticks all or none in copies of the records, and is left whenever it closes', async ({
  page,
}) => {
  const properties = { topText: 'Ramos', checkboxElementList: entries(five) };
  const { element, raised } = await place(page, tag, properties, events);
  const given = await element.evaluateHandle((placed) => Reflect.get(placed, 'checkboxElementList'));
  const selector = element.getByRole('button', { name: 'Ramos' });
  await selector.click();
  await element.getByRole('button', { name: 'Select all' }).click();
  await expect(element.getByRole('checkbox', { checked: true })).toHaveCount(5);
  await expect(element.locator('.menu-header')).toContainText('5 item selected');
  expect(await given.jsonValue()).toEqual(entries(five));
  await element.getByRole('button', { name: 'Reset' }).click();
  await expect(element.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await element.getByText('Ramos').click();
  await expect(element.locator('.menu')).toHaveCount(0);

  const reports = await raised();
  expect(reports.map(([event]) => event)).toEqual([
    'dropdownStatusChange',
    'twClick',
    'checkboxListMultipleChanges',
    'twClick',
    'checkboxListMultipleChanges',
    'twBlur',
    'dropdownStatusChange',
  ]);
  expect(reports[2]?.[1]).toEqual({
    previousListValue: { ...entries(five) },
    currentListValue: entries(five, 0, 1, 2, 3, 4),
    changeType: 'select-all',
  });
  expect(reports[6]?.[1]).toEqual({ isDropdownOpen: false });
});

test('an entry that is tapped before the page could draw all as ticked is left out', async ({ page }) => {
  const { element, get } = await place(page, tag, { checkboxElementList: entries(five) });
  await element.locator('.selector').click();
  await element.locator('.menu').evaluate((menu) => {
    menu.querySelector('button')?.click();
    menu.querySelectorAll('label')[1]?.click();
  });
  expect(await get('checkboxElementList')).toEqual(entries(five, 0, 2, 3, 4));
});

test('an entry is ticked also where the page has sorted copies of the list just before', async ({ page }) => {
  const { element, get } = await place(page, tag, { checkboxElementList: entries('Auto Hogar Vida') });
  await element.evaluate((placed, checkboxElementList) => {
    const sort = () => Object.assign(placed, { checkboxElementList });
    document.addEventListener('click', sort, { capture: true, once: true });
  }, entries('Vida Auto Hogar'));
  await element.getByText('Hogar').click();
  expect(await get('checkboxElementList')).toEqual(entries('Vida Auto Hogar', 2));
});

test('messages turn the unticked boxes red, unless the list is disabled', async ({ page }) => {
  const properties = { checkboxElementList: entries('Auto Hogar'), validatorsErrors: { none: 'Elija uno.' } };
  const { element, set } = await place(page, tag, properties);
  const box = element.getByRole('checkbox', { name: 'Auto' });
  await expect(box).toHaveCSS('border-color', 'rgb(215, 0, 21)');
  await set({ disabled: true });
  await expect(box).not.toHaveCSS('border-color', 'rgb(215, 0, 21)');
});

test('in a flex row the line above the menu keeps its width', async ({ page }) => {
  const { element } = await place(page, tag, { checkboxElementList: entries(five, 0, 1, 2, 3) });
  const widths = await element.evaluate(async (placed) => {
    placed.parentElement!.style = 'display: flex';
    const seen = new Set<number>();
    for (let frame = 0; frame < 20; frame++) {
      await new Promise(requestAnimationFrame);
      seen.add(placed.clientWidth);
    }
    return [...seen];
  });
  expect(widths).toHaveLength(1);
});

test('the menu of a narrow list has room for words, and all of it is in sight', async ({ page }) => {
  const { element } = await place(page, tag, { checkboxElementList: entries(five) });
  await element.evaluate((placed) => placed.setAttribute('style', 'margin-inline-start: 75%'));
  await element.locator('.selector').click();
  const menu = element.locator('.menu');
  await expect(menu).toBeInViewport({ ratio: 0.99 });
  expect((await menu.boundingBox())!.width).toBeGreaterThan(200);
});

test('sums up as many ticked entries as have room, and counts anew when the room or the list changes', async ({
  page,
}) => {
  const checkboxElementList = entries(five, 0, 1, 2, 3);
  const { element, set } = await place(page, tag, { checkboxElementList });
  const summary = element.locator('.selector');
  const widen = (width: number) =>
    element.evaluate((placed, px) => placed.setAttribute('style', `width: ${px}px`), width);
  await expect(summary).toHaveText('Auto; Hogar; Vida; Salud;');
  // The arrow and the gap before it take 32 pixels.
  await widen(165);
  await expect(summary).toHaveText('Auto; Hogar; +2');
  await widen(80);
  await expect(summary).toHaveText('Auto; Hogar; Vida; Salud;');
  await widen(165);
  await set({ checkboxElementList: entries('<b>Uno</b> Dos Tres Cuatro Cinco', 0, 1, 2) });
  await expect(summary).toHaveText('<b>Uno</b>; +2');
  await set({ checkboxElementList: entries(five) });
  await expect(summary).toHaveText('Select the elements');
});

for (const { dropdownOpeningPosition, top, isAbove } of [
  { dropdownOpeningPosition: 'auto', top: 900, isAbove: false },
  { dropdownOpeningPosition: 'auto', top: 1500, isAbove: true },
  { dropdownOpeningPosition: 'top', top: 1200, isAbove: true },
  { dropdownOpeningPosition: undefined, top: 1500, isAbove: false },
]) {
  test(`on a scrolled page, ${top - 800} px down, the menu opens ${isAbove ? 'above' : 'below'} for "${dropdownOpeningPosition}"`, async ({
    page,
  }) => {
    const { element } = await place(page, tag, {
      checkboxElementList: entries(five),
      dropdownOpeningPosition,
    });
    await element.evaluate((placed, px) => placed.setAttribute('style', `margin-block: ${px}px 900px`), top);
    await page.evaluate(() => window.scrollTo(0, 800));
    await element.locator('.selector').click();
    const menu = element.locator('.menu');
    await expect(menu).toBeVisible();
    await expect(menu).toBeInViewport({ ratio: 0.99 });
    const [ofMenu, ofSelector] = [await menu.boundingBox(), await element.locator('.selector').boundingBox()];
    expect(ofMenu!.y < ofSelector!.y).toBe(isAbove);
  });
}

test('an open menu turns at the next tick after the page was scrolled, and stays so until it closes', async ({
  page,
}) => {
  const properties = { checkboxElementList: entries(five), dropdownOpeningPosition: 'auto' };
  const { element } = await place(page, tag, properties);
  await element.evaluate((placed) => placed.setAttribute('style', 'margin-block: 500px 900px'));
  await page.evaluate(() => window.scrollTo(0, 300));
  const [menu, selector] = [element.locator('.menu'), element.locator('.selector')];
  const isAbove = async () => (await menu.boundingBox())!.y < (await selector.boundingBox())!.y;
  await selector.click();
  await expect(menu).toBeVisible();
  expect(await isAbove()).toBe(false);
  await page.evaluate(() => window.scrollTo(0, 0));
  await element.getByText('Auto').click();
  await expect.poll(isAbove).toBe(true);
  await page.evaluate(() => window.scrollTo(0, 100));
  await element.getByText('Hogar').click();
  await expect(element.getByRole('checkbox', { checked: true })).toHaveCount(2);
  expect(await isAbove()).toBe(true);
});

test('a menu is closed once its list gets short, also for the next long one', async ({ page }) => {
  const { element, set, raised } = await place(page, tag, { checkboxElementList: entries(five) }, events);
  await element.locator('.selector').click();
  await set({ checkboxElementList: entries('Auto Hogar') });
  await expect(element.getByRole('checkbox')).toHaveCount(2);
  await set({ checkboxElementList: entries(five) });
  await expect(element.locator('.selector')).toHaveAttribute('aria-expanded', 'false');
  expect((await raised()).slice(1)).toEqual([
    ['twBlur', null],
    ['dropdownStatusChange', { isDropdownOpen: false }],
  ]);
});
