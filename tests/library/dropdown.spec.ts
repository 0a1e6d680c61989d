import { expect, place, test } from './bench.ts';

const tag = 'tw-input-field-dropdown';
const events = ['update', 'twClick', 'twInput', 'twFocus'];
const present = { titleUp: 'Presente', key: 'P', dotColor: 'green', id: 7 };
const entries = [present, { titleUp: 'Ausente', key: 'A1' }, { titleUp: 'Ausente', key: 'A2' }];
const towns = ['Alcorcón', 'Getafe'].map((titleUp) => ({ titleUp }));

test('hands back the picked entry whole, and takes the first key of a title that stands twice', async ({
  page,
}) => {
  const { element, get, raised } = await place(page, tag, { elementList: entries }, events);
  await element.locator('.field-column').click();
  await element.getByText('Presente').click();
  await expect(element.locator('input')).toHaveValue('Presente');
  expect(await get('ngModelVar')).toBe('P');
  // Who doesn't see the field hears its value too.
  await element.getByRole('button', { name: 'Presente' }).click();
  await element.getByText('Ausente').last().click();
  await expect(element.locator('li')).toHaveCount(0);
  expect(await get('ngModelVar')).toBe('A1');
  expect(await raised()).toEqual([
    ['update', { value: present }],
    ['twClick', 'P'],
    ['update', { value: entries[2] }],
    ['twClick', 'A2'],
  ]);
  await expect(element.locator('.dot')).toHaveCSS('background-color', 'rgb(0, 128, 0)');
});

test('a tap elsewhere or a second one on the arrow closes the list', async ({ page }) => {
  const { element } = await place(page, tag, { elementList: towns });
  const arrow = element.locator('.right-aligned');
  for (const close of [() => arrow.click(), () => page.mouse.click(5, 800)]) {
    await arrow.click();
    await expect(element.locator('li')).toHaveCount(2);
    await close();
    await expect(element.locator('li')).toHaveCount(0);
  }
});

test('the search form opens its whole list while the user types, once there is one', async ({ page }) => {
  const { element, get, raised, set } = await place(page, tag, { isSearchDropdown: true }, events);
  await element.locator('input').focus();
  await page.keyboard.insertText('get');
  await expect(element.locator('li')).toHaveCount(0);
  await set({ elementList: towns });
  await expect(element.locator('li')).toHaveCount(2);
  expect(await raised()).toEqual([
    ['twFocus', ''],
    ['twInput', 'get'],
  ]);
  expect(await get('value')).toBe('get');
  // Drawn before it has its place, and out of a keyboard's reach until then.
  await expect(element.getByText('Alcorcón')).toBeVisible();
  await element.getByText('Alcorcón').press('Enter');
  await expect(element.locator('input')).toHaveValue('Alcorcón');
  await expect(element.locator('li')).toHaveCount(0);
  // Nobody has typed since.
  await set({ elementList: [] });
  await set({ elementList: towns });
  await expect(element.locator('input')).toBeFocused();
  await expect(element.locator('li')).toHaveCount(0);
  // Nor does the list cover the next field.
  await page.locator('main').evaluate((main) => main.append(document.createElement('input')));
  await page.keyboard.press('Tab');
  expect(await get('opened')).toBe(false);
});

test('keeps what the page fills in as the user enters the search form', async ({ page }) => {
  const { element } = await place(page, tag, { isSearchDropdown: true, elementList: towns });
  await element.evaluate((host: HTMLInputElement) => {
    const postalCode = document.createElement('input');
    postalCode.onblur = () => (host.value = 'Getafe');
    host.before(postalCode);
    postalCode.focus();
  });
  await page.keyboard.press('Tab');
  await expect(element.locator('input')).toBeFocused();
  await expect(element.locator('input')).toHaveValue('Getafe');
});

test('picks an entry by its key or title for the page', async ({ page }) => {
  const { element, call, raised } = await place(page, tag, { elementList: entries }, events);
  await call('updateListByValue', 'P', true);
  await expect(element.locator('input')).toHaveValue('Presente');
  await call('updateListByValue', 'Ausente', false);
  await expect(element.locator('input')).toHaveValue('Ausente');
  await call('updateListByValue', 'unknown', false);
  await expect(element.locator('input')).toHaveValue('');
  expect(await raised()).toEqual([['twInput', 'P']]);
});

for (const { where, top, safeAreaBottom, isAbove } of [
  { where: 'with room below', top: 300, safeAreaBottom: 0, isAbove: false },
  { where: 'near the bottom', top: 750, safeAreaBottom: 0, isAbove: true },
  { where: 'near the safe area', top: 640, safeAreaBottom: 100, isAbove: true },
]) {
  test(`${where} the list opens ${isAbove ? 'above' : 'below'} the field`, async ({ page }) => {
    const { element, set } = await place(page, tag, {
      label: 'Población',
      elementList: towns,
      safeAreaBottom,
    });
    await element.evaluate((placed, px) => placed.setAttribute('style', `position:fixed;top:${px}px`), top);
    await set({ opened: true });
    const list = element.locator('.dropdown-open');
    await expect(list).toBeVisible();
    const [ofList, ofField] = [await list.boundingBox(), await element.locator('.box').boundingBox()];
    if (isAbove) expect(ofList!.y + ofList!.height).toBeLessThanOrEqual(ofField!.y);
    else expect(ofList!.y).toBeGreaterThanOrEqual(ofField!.y + ofField!.height);
  });
}

test('stays below when it fits neither way', async ({ page }) => {
  await page.setViewportSize({ width: 390, height: 250 });
  const { element } = await place(page, tag, { elementList: [...towns, ...towns], opened: true });
  await element.evaluate((placed) => placed.setAttribute('style', 'position:fixed;top:120px'));
  await expect(element.locator('.dropdown-open')).toBeVisible();
  await expect(element.locator('.open-top-dropdown')).toHaveCount(0);
});
