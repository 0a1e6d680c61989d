import { expect, place, test } from './bench.ts';

test('a profile shows its mark as the page or the last tap has left it', async ({ page }) => {
  const { element, set, get } = await place(page, 'tw-profile', {
    showIcon: true,
    markedIcon: 'g58-favourite-full',
  });
  const icon = element.locator('.mark img');
  const shows = (name: string) => expect.soft(icon).toHaveAttribute('src', `./assets/img/icons/${name}.svg`);
  await shows('highlighted');
  await icon.tap();
  await shows('highlighted-y copy 2');
  await set({ noMarkedIcon: 'g58-favourite' });
  await shows('g58-favourite-full');
  await set({ isMarked: false });
  await shows('g58-favourite');
  await icon.tap();
  expect(await get('isMarked')).toBe(true);
});

test('the name in a circular profile is reported as it is typed, and outlives other news', async ({
  page,
}) => {
  const { element, set, raised } = await place(page, 'tw-circular-profile', { valueInput: 'Ana' }, [
    'eventInputText',
  ]);
  const name = element.locator('.name');
  await name.press('End');
  await name.pressSequentially(' G');
  expect(await raised()).toEqual([
    ['eventInputText', 'Ana '],
    ['eventInputText', 'Ana G'],
  ]);
  await set({ icon: 'g12-phone-w.svg', textIcon: 'Llamar' });
  await expect(element.locator('.icon img')).toHaveAttribute('src', './assets/img/icons/g12-phone-w.svg');
  await expect(name).toHaveValue('Ana G');
});

test("a note's icon doesn't open the note, and neither tap reaches what is around it", async ({ page }) => {
  const properties = { secondLineText: 'Llamar', iconRightActive: true, iconRight: 'ios-more' };
  const events = ['cardClick', 'iconRightClick', 'click'];
  const { element, raised } = await place(page, 'tw-note-card', properties, events);
  await element.locator('.icon').tap();
  await element.getByText('Llamar').tap();
  expect(await raised()).toEqual([
    ['iconRightClick', 'the tap'],
    ['cardClick', 'the tap'],
  ]);
});
