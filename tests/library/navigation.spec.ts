import { expect, place, test } from './bench.ts';

test('the smart menu offers six options and closes only by its button or a choice', async ({ page }) => {
  const options = Array.from({ length: 7 }, (_, id) => ({ id, icon: 'add-task', text: `Opción ${id}` }));
  const { element, raised } = await place(page, 'tw-smart-menu', { smartMenuIcons: options }, [
    'smartMenuItemClicked',
  ]);
  const [toggle, offered] = [element.locator('.toggle'), element.locator('li button')];
  await toggle.click();
  await expect(offered).toHaveText(options.slice(0, 6).map(({ text }) => text));
  await page.mouse.click(5, 5);
  await expect(offered).toHaveCount(6);
  await toggle.click();
  await expect(offered).toHaveCount(0);
  expect(await raised()).toEqual([]);
  await toggle.click();
  await offered.nth(5).click();
  await expect(offered).toHaveCount(0);
  expect(await raised()).toEqual([['smartMenuItemClicked', options[5]]]);
});

test('the open smart menu keeps Tab within itself, and closes with Escape', async ({ page }) => {
  const options = ['Cotizadores', 'Buscar cliente'].map((text, id) => ({ id, icon: 'add-task', text }));
  const { element } = await place(page, 'tw-smart-menu', { smartMenuIcons: options });
  await page.evaluate(() => document.querySelector('main')?.append(document.createElement('input')));
  const focused = (text: string) => expect(element.locator('button:focus')).toHaveText(text);
  await element.locator('.toggle').click();
  await expect(element.locator('li')).toHaveCount(2);
  for (const text of ['Cotizadores', 'Buscar cliente', '', 'Cotizadores']) {
    await page.keyboard.press('Tab');
    await focused(text);
  }
  await page.keyboard.press('Shift+Tab');
  await focused('');
  await page.keyboard.press('Escape');
  await expect(element.locator('li')).toHaveCount(0);
  await page.keyboard.press('Tab');
  await expect(page.locator('main input')).toBeFocused();
});

test('the bottom bar marks the chosen tab in the records of the page', async ({ page }) => {
  const { element } = await place(page, 'tw-bottom-navigation-bar');
  await element.evaluate((bar) => {
    const records = ['Tareas', 'Agenda', 'Planes'].map((text, index) => ({
      ...{ text, icon: 'tab-menu02-home', destination: text },
      highlighted: index === 0,
    }));
    Object.assign(bar, { navigationItems: records, records });
  });
  await element.getByText('Planes').click();
  await expect(element.locator('[aria-current]')).toHaveText('Planes');
  const marked = await element.evaluate((bar) =>
    (bar as unknown as { records: { highlighted: boolean }[] }).records.map(({ highlighted }) => highlighted),
  );
  expect(marked).toEqual([false, false, true]);
});
