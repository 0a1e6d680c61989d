import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';

const icons = { iconOne: 'g54-info-outline-r', iconTwo: 'g54-info-outline-r' };
const towns = Array.from({ length: 12 }, (_, index) => ({ titleUp: `Población ${index + 1}` }));

/** What opens something, with the control that does it and what must stay in sight beside it. */
const openers = {
  'a calendar of days': {
    tag: 'tw-input',
    properties: { label: 'Fecha', calendarActive: true, rightIcon: 'g15-appointment' },
    control: '.calendar-button',
    field: '.main-row',
    popUp: '.calendars-container',
  },
  'a calendar of half hours': {
    tag: 'tw-input',
    properties: { label: 'Hora', calendarHourActive: true, rightIcon: 'g73-clock' },
    control: '.calendar-button',
    field: '.main-row',
    popUp: '.calendars-container',
  },
  'a drop-down list': {
    tag: 'tw-input-field-dropdown',
    properties: { label: 'Población', elementList: towns },
    control: '.right-aligned',
    field: '.dropdown-position',
    popUp: '.dropdown-open',
  },
  'a menu of boxes': {
    tag: 'tw-checkbox-list',
    properties: {
      checkboxElementList: towns.map(({ titleUp }) => ({ id: titleUp, description: titleUp })),
      dropdownOpeningPosition: 'auto',
    },
    control: '.selector',
    field: '.selector',
    popUp: '.menu',
  },
  'a tooltip': {
    tag: 'tw-tooltip',
    properties: { ...icons, tooltipText: 'El código que figura en su contrato de agencia.' },
    control: '.tooltip-icon',
    field: '.tooltip-icon',
    popUp: '.tooltip-box',
  },
};

/** Places the tag so far down a page that scrolls, and as narrow as asked. */
async function placeAt(page: Page, tag: string, properties: object, top: number, width = '100%') {
  const placed = await place(page, tag, properties as Record<string, unknown>);
  await placed.element.evaluate(
    (element, [margin, inlineSize]) =>
      Object.assign(element.style, { display: 'block', marginBlock: `${margin}px 1000px`, inlineSize }),
    [top, width] as const,
  );
  return placed.element;
}

async function expectInReach(page: Page, field: Locator, popUp: Locator): Promise<void> {
  await expect(popUp).toBeVisible();
  await expect(popUp).toBeInViewport({ ratio: 0.99 });
  await expect(field).toBeInViewport({ ratio: 0.99 });
  const [one, other] = [await field.boundingBox(), await popUp.boundingBox()];
  const areApart = one!.y + one!.height <= other!.y + 1 || other!.y + other!.height <= one!.y + 1;
  expect(areApart, 'the pop-up covers its own field').toBe(true);
}

for (const [name, { tag, properties, control, field, popUp }] of Object.entries(openers)) {
  test(`${name} opens in reach, wherever its field is, and never over it`, async ({ page }) => {
    for (const { top, width, height, share } of [
      { top: 100, width: 390, height: 844 },
      { top: 660, width: 390, height: 844 },
      { top: 130, width: 844, height: 390 },
      { top: 100, width: 390, height: 844, share: '40%' },
    ]) {
      await test.step(`${top} px down in ${width} × ${height}, ${share ?? 'full'} width`, async () => {
        await page.setViewportSize({ width, height });
        const element = await placeAt(page, tag, properties, top, share);
        await element.locator(control).click();
        await expectInReach(page, element.locator(field), element.locator(popUp));
      });
    }
  });

  test(`Escape closes ${name} and nothing around it, and the focus stays with its button`, async ({
    page,
  }) => {
    const element = await placeAt(page, tag, properties, 100);
    await page.evaluate(() => {
      document.addEventListener('keydown', ({ key }) => document.body.setAttribute('data-heard', key));
    });
    await element.locator(control).focus();
    await page.keyboard.press('Enter');
    await expect(element.locator(popUp)).toBeVisible();
    if (tag !== 'tw-tooltip') {
      await page.keyboard.press('Tab');
      await expect(element.locator(popUp).locator(':focus').first()).toBeAttached();
    }
    await page.keyboard.press('Escape');
    await expect(element.locator(popUp)).toHaveCount(0);
    await expect(element.locator(control)).toBeFocused();
    await expect(page.locator('body')).not.toHaveAttribute('data-heard', 'Escape');
  });
}

test('a calendar is whole in a dialog that scrolls', async ({ page }) => {
  const { properties, control, popUp } = openers['a calendar of days'];
  const element = await placeAt(page, 'tw-input', properties, 0);
  const dialog = page.locator('main');
  await dialog.evaluate(({ style }) => Object.assign(style, { inlineSize: '320px', overflow: 'auto' }));
  await element.locator(control).click();
  await expect(element.locator(popUp)).toBeVisible();
  expect(await dialog.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0);
});

test('Escape is heard after a tap on the text of a field, and on a blank part of what it opened', async ({
  page,
}) => {
  const list = await placeAt(page, 'tw-input-field-dropdown', { elementList: towns, value: 'Getafe' }, 100);
  await list.locator('.field-column').click();
  await expect(list.locator('.dropdown-open')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(list.locator('.dropdown-open')).toHaveCount(0);

  const input = await placeAt(page, 'tw-input', { calendarActive: true, rightIcon: 'g15-appointment' }, 100);
  await input.locator('.calendar-button').click();
  await input.locator('.header-calendar-title').click();
  await page.keyboard.press('Escape');
  await expect(input.locator('.calendars-container')).toHaveCount(0);
});

test('a list moves out of the way of the keyboard, and stays where it is while it gets shorter', async ({
  page,
}) => {
  const properties = { label: 'Población', isSearchDropdown: true, elementList: towns };
  const element = await placeAt(page, 'tw-input-field-dropdown', properties, 300);
  await element.locator('input').click();
  const [field, list] = [element.locator('.dropdown-position'), element.locator('.dropdown-open')];
  await expectInReach(page, field, list);
  const isAbove = async () => (await list.boundingBox())!.y < (await field.boundingBox())!.y;
  expect(await isAbove()).toBe(false);
  await page.setViewportSize({ width: 390, height: 510 });
  await expect.poll(isAbove).toBe(true);
  await expectInReach(page, field, list);
  await element.evaluate((placed, elementList) => Object.assign(placed, { elementList }), towns.slice(0, 1));
  await expect(list.locator('li')).toHaveCount(1);
  await expectInReach(page, field, list);
  expect(await isAbove()).toBe(true);
});

test('a keyboard that leaves an open list closes it, and one that picks goes on in the search field', async ({
  page,
}) => {
  const properties = { label: 'Población', isSearchDropdown: true, elementList: towns.slice(0, 2) };
  const element = await placeAt(page, 'tw-input-field-dropdown', properties, 100);
  await page.evaluate(() => document.querySelector('main')?.append(document.createElement('button')));
  const [field, entries] = [element.locator('input'), element.locator('.list-item')];
  await field.focus();
  await expect(entries.first()).toBeVisible();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(field).toHaveValue('Población 1');
  await expect(field).toBeFocused();
  await expect(entries).toHaveCount(0);
  await page.keyboard.press('ArrowLeft');
  await expect(entries).toHaveCount(2);
  await page.keyboard.press('Escape');
  await expect(entries).toHaveCount(0);
  await page.keyboard.press('ArrowLeft');
  await expect(entries.first()).toBeVisible();
  for (let steps = 0; steps < 3; steps++) await page.keyboard.press('Tab');
  await expect(page.locator('main > button')).toBeFocused();
  await expect(entries).toHaveCount(0);
});
