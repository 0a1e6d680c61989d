import { expect, place, test } from './bench.ts';

test('the title of a policy is edited in its middle, and page and field agree at each moment', async ({
  page,
}) => {
  const { element, get, raised } = await place(
    page,
    'tw-contract-card-second-level',
    { placeholder: 'Casa roja grande', maxlength: 9, iconRight: true, icon: 'f09-edit-r' },
    ['update', 'newTitle', 'selectedIcon'],
  );
  const title = element.getByRole('textbox');
  await expect(title).toHaveText('Casa roja');
  await element.evaluate((header: HTMLElement & { placeholder: string }) =>
    header.addEventListener(
      'update',
      ({ detail }: CustomEventInit<string>) => (header.placeholder = detail!),
    ),
  );
  await element.locator('.edit').click();
  await expect(title).toBeEditable();
  await title.press('End');
  for (let step = 0; step < 5; step++) await page.keyboard.press('ArrowLeft');
  await page.keyboard.type(' muy');
  await expect(title).toHaveText('Casa muy roja');
  await page.keyboard.insertText(' muy'); // Dictated.
  expect(await get('placeholder')).toBe('Casa muy muy roja');
  await page.keyboard.press('Enter');
  await expect(title).toHaveText('Casa muy muy roja');
  await expect(title).toHaveAttribute('contenteditable', 'false');
  const updates = (await raised()).filter(([event]) => event === 'update').map(([, text]) => text);
  expect([updates[0], updates.at(-1)]).toEqual(['Casa roja', 'Casa muy muy roja']);
});

test('a title can be typed when the page asks for the caret in the tap that opens it', async ({ page }) => {
  const { element } = await place(page, 'tw-contract-card-second-level', {
    placeholder: 'Casa',
    iconRight: true,
    icon: 'f09-edit-r',
  });
  await element.evaluate((header: HTMLElement & { focusOnContentEditable(): Promise<void> }) =>
    header.addEventListener('selectedIcon', () => void header.focusOnContentEditable()),
  );
  await element.locator('.edit').click();
  await page.keyboard.type(' roja');
  await expect(element.getByRole('textbox')).toHaveText('Casa roja');
});

test('an emptied title comes back, and a policy that takes the place of another shows its own', async ({
  page,
}) => {
  const { element, set, raised } = await place(
    page,
    'tw-contract-card-second-level',
    { placeholder: 'Casa' },
    ['newTitle'],
  );
  const title = element.getByRole('textbox');
  await set({ iconRight: true, icon: 'f09-edit-r' });
  await element.locator('.edit').click();
  await expect(title).toBeEditable();
  await title.selectText();
  await page.keyboard.press('Delete');
  await title.blur();
  await expect(title).toHaveText('Casa');
  expect(await raised()).toEqual([['newTitle', 'Casa']]);
  await set({ placeholder: 'Coche' });
  await expect(title).toHaveText('Coche');
});

test('a policy shows two actions at most, and a disabled one reports nothing', async ({ page }) => {
  const button = (text: string, disabled = false) => ({ primaryButton: { active: true, text, disabled } });
  const { element, set, get, raised } = await place(page, 'tw-contract-card-first-level', { isLarge: true }, [
    'selectedPrimary',
    'cardEvent',
  ]);
  await set({ ctaConfiguration: { buttons: [button('Pagar', true), button('Renovar'), button('Otra')] } });
  const buttons = element.locator('.rows tw-primary-button');
  await expect(buttons).toHaveText(['Pagar', 'Renovar']);
  expect(((await get('ctaConfiguration')) as { buttons: unknown[] }).buttons).toHaveLength(2);
  await buttons.first().click({ force: true });
  expect(await raised()).toEqual([]);
  await buttons.last().click();
  expect(await raised()).toEqual([['selectedPrimary', 'the tap']]);
});

test('a policy keeps no room for links that a phone doesn’t show', async ({ page }) => {
  const properties = { isLarge: true, componentText: 'Hogar' };
  const { element, set } = await place(page, 'tw-contract-card-first-level', properties);
  const height = async () => (await element.boundingBox())!.height;
  const plain = await height();
  const linkWithIcon = { active: true, text: 'Renovar', icon: 'ios-arrow-forward' };
  await set({ ctaConfiguration: { buttons: [{ linkWithIcon }] } });
  await expect(element.locator('.actions')).toBeAttached();
  expect(await height()).toBe(plain);
  await page.setViewportSize({ width: 1200, height: 800 });
  await expect(element.getByText('Renovar')).toBeVisible();
});
