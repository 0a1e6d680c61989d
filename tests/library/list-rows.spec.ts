import { expect, place, test } from './bench.ts';

const events = ['checkEvent', 'statusUpdate', 'tooltipClick', 'iconTap'];
const rich = {
  firstTitle: 'Avisos de vencimiento',
  subtitle1: 'Cada lunes',
  toggleActive: true,
  customToggleActive: true,
  tooltipActive: true,
  tooltipText: 'También por correo',
  iconOne: 'close',
  iconTwo: 'close',
  icon: 'chevron-right-new',
};
const check = ['checkEvent', 'the tap'];

test('each tap on a rich row is reported once, in the order in which pages expect it', async ({ page }) => {
  for (const [part, properties, expected] of [
    ['.subtitle', {}, [check]],
    ['.standard .check', {}, [check, ['statusUpdate', false]]],
    ['.custom .check', { status: false }, [check, ['statusUpdate', true]]],
    ['.list-row > img', {}, [['statusUpdate', false], check]],
    ['.list-row > tw-ionicon', { iconActive: true, icon: 'ios-arrow-down' }, [check]],
    ['.tooltip-icon', {}, [['tooltipClick', 'the tap']]],
    ['.tooltip-icon', { onlyEmitEventOnTooltipClick: true }, [['iconTap', 'the tap']]],
  ] as const) {
    const row = await place(page, 'tw-list-item-black-title-1', { ...rich, ...properties }, events);
    await row.element.locator(part).tap();
    expect(await row.raised(), part).toEqual(expected);
  }
});

test('a switch follows the page and the other switch', async ({ page }) => {
  const { element, set } = await place(page, 'tw-list-item-black-title-1', rich);
  const switches = element.getByRole('switch', { name: 'Avisos de vencimiento' });
  await switches.first().tap();
  await expect(switches.last()).not.toBeChecked();
  await set({ status: true });
  await expect(switches.first()).toBeChecked();
  await expect(switches.last()).toBeChecked();
});

test('a disabled row reports nothing, neither to a finger nor to a keyboard', async ({ page }) => {
  const row = await place(page, 'tw-list-item-black-title-1', { ...rich, disabled: true }, events);
  const { x, y, width } = (await row.element.boundingBox())!;
  for (const share of [0.1, 0.5, 0.7, 0.8, 0.9, 0.98]) await page.touchscreen.tap(x + width * share, y + 20);
  for (let stop = 0; stop < 5; stop++) {
    await page.keyboard.press('Tab');
    await page.keyboard.press('Space');
  }
  expect(await row.raised()).toEqual([]);
});
