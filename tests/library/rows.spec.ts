import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger, type Finger } from './finger.ts';

/** Three rows whose content counts its taps, each over two buttons of 100 px, on a page that can scroll. */
async function placeRows(page: Page): Promise<{ rows: Locator; thumb: Finger }> {
  await place(page, 'tw-sliding');
  await page.evaluate(() => {
    const button = '<button slot="buttons" style="width: 100px; height: 100%; padding: 0">Borrar</button>';
    const main = document.querySelector('main') as HTMLElement;
    main.innerHTML = Array(3)
      .fill(
        `<tw-sliding><button slot="slider" style="display: block; width: 100%; height: 80px">0</button>${button}${button}</tw-sliding>`,
      )
      .join('');
    main.style.minHeight = '3000px';
    main.addEventListener('click', ({ target }) => {
      const content = target as HTMLElement;
      if (content.slot === 'slider') content.textContent = String(Number(content.textContent) + 1);
    });
  });
  const rows = page.locator('tw-sliding.hydrated');
  await expect(rows).toHaveCount(3);
  return { rows, thumb: await finger(page) };
}

/** How far the content of a row stands from its place, once it rests. */
const offset = (row: Locator): Promise<number> =>
  row.evaluate(async (host) => {
    const content = host.querySelector('[slot=slider]') as HTMLElement;
    await Promise.all(host.shadowRoot!.getAnimations().map(({ finished }) => finished));
    return Math.round(content.getBoundingClientRect().left - host.getBoundingClientRect().left);
  });

/** Starts where an open row still shows its content. */
async function swipe(thumb: Finger, row: Locator, distance: number): Promise<void> {
  await thumb.down(row, 0.2);
  await thumb.move(distance);
  await thumb.up();
}

test('a row swipes open to its buttons, and back from half the way', async ({ page }) => {
  const { rows, thumb } = await placeRows(page);
  for (const [distance, expected] of [
    [80, 0],
    [-99, 0],
    [-101, -200],
    [90, -200],
    [-60, -200],
    [110, 0],
  ] as const) {
    await swipe(thumb, rows.first(), distance);
    await expect.poll(() => offset(rows.first()), { message: `${distance}` }).toBe(expected);
  }
});

test('a row that was moved in the page follows a finger sideways, and one that moves up scrolls the page', async ({
  page,
}) => {
  const { rows, thumb } = await placeRows(page);
  await rows.first().evaluate((row) => row.parentElement?.append(row));
  await swipe(thumb, rows.last(), -150);
  await expect.poll(() => offset(rows.last())).toBe(-200);
  await thumb.down(rows.first());
  await thumb.move(-20, -200);
  await thumb.up();
  await expect.poll(() => page.evaluate(() => scrollY)).toBeGreaterThan(100);
  expect(await offset(rows.first())).toBe(0);
});

test('a tap on an open row closes it and does nothing else', async ({ page }) => {
  const { rows, thumb } = await placeRows(page);
  const taps = () => rows.locator('[slot=slider]').allTextContents();
  await swipe(thumb, rows.first(), -150);
  await swipe(thumb, rows.nth(1), -150);
  await expect.poll(() => offset(rows.first()), 'one that another row closes').toBe(0);

  await rows.nth(1).getByText('Borrar').last().tap();
  expect(await offset(rows.nth(1)), 'after a tap on a button').toBe(-200);
  await page.touchscreen.tap(40, (await rows.nth(1).boundingBox())!.y + 40);
  await expect.poll(() => offset(rows.nth(1))).toBe(0);
  expect(await taps()).toEqual(['0', '0', '0']);
  await rows.nth(1).tap();
  expect(await taps()).toEqual(['0', '1', '0']);
});

test("a mouse that drags a row doesn't tap it", async ({ page }) => {
  const { rows } = await placeRows(page);
  const { x, y } = (await rows.first().boundingBox())!;
  await page.mouse.move(x + 250, y + 40);
  await page.mouse.down();
  await page.mouse.move(x + 100, y + 40, { steps: 5 });
  await page.mouse.up();
  await expect.poll(() => offset(rows.first())).toBe(-200);
  await expect(rows.locator('[slot=slider]').first()).toHaveText('0');
});

test('keyboards reach the buttons of a closed row', async ({ page }) => {
  const { rows } = await placeRows(page);
  await rows.locator('[slot=slider]').first().focus();
  for (const expected of [-200, -200, 0]) {
    await page.keyboard.press('Tab');
    await expect.poll(() => offset(rows.first())).toBe(expected);
  }
});

test('a tap closes a row that a keyboard has opened, and does nothing else', async ({ page }) => {
  const { rows } = await placeRows(page);
  const row = rows.first();
  await row.evaluate((host) => host.addEventListener('click', () => host.setAttribute('title', 'tapped')));
  await row.getByText('Borrar').last().focus();
  await expect.poll(() => offset(row)).toBe(-200);
  await page.touchscreen.tap(40, (await row.boundingBox())!.y + 40);
  await expect.poll(() => offset(row)).toBe(0);
  await expect(row).not.toHaveAttribute('title');
});

test('buttons that fill a small screen leave some of the row to close it by', async ({ page }) => {
  const { rows, thumb } = await placeRows(page);
  await page.setViewportSize({ width: 200, height: 600 });
  const { width } = (await rows.first().boundingBox())!;
  await swipe(thumb, rows.first(), -150);
  await expect.poll(() => offset(rows.first())).toBe(30 - width);
});

test('a row that gets another person shows nothing of the last one', async ({ page }) => {
  const { element, set } = await place(page, 'tw-list-item-black-title-2', {
    componentTitle: 'Ana Pérez',
    titleAdditionalScript: '(2)',
    iconLeftActive: true,
    isNameBox: true,
    nameBox: { firstLetter: 'A', secondLetter: 'P', isBoxRed: true },
    badgeActive: true,
    badgetitle: 'Activa',
    badgeStatus: true,
  });
  const badge = element.locator('tw-badge');
  await expect(element.locator('.title')).toHaveText('Ana Pérez (2)');
  await expect(badge).toHaveJSProperty('backgroundColor', 'green');

  await set({ componentText: 'Luis Gil', titleAdditionalScript: '', nameBox: null, badgeStatus: false });
  await expect(element.locator('.title')).toHaveText('Luis Gil');
  await expect(element.locator('.avatar')).toHaveText('');
  await expect(badge).toHaveJSProperty('backgroundColor', 'white');
});

test('a title takes no more room where the page has high lines', async ({ page }) => {
  for (const tag of ['tw-list-item-1', 'tw-list-item-2']) {
    const { element } = await place(page, tag, { componentText: 'Recibos' });
    const heightIn = (lineHeight: string) =>
      element.evaluate((row, given) => {
        row.parentElement!.style.lineHeight = given;
        return row.clientHeight;
      }, lineHeight);
    expect(await heightIn('3'), tag).toBe(await heightIn('1'));
  }
});

test('a row keeps room for a glyph whose code is still on its way', async ({ page }) => {
  const { promise: release, resolve: arrive } = Promise.withResolvers<void>();
  let isOwnCode = true;
  await page.route('**/*.entry.js', async (route) => {
    if (!isOwnCode) await release;
    isOwnCode = false;
    await route.continue();
  });
  const placed = place(page, 'tw-list-item-1', { componentText: 'Hogar', icon: 'ios-arrow-forward' });
  const width = async () => (await page.locator('.texts').boundingBox())?.width;
  const before = await width();
  arrive();
  await placed;
  expect(await width()).toBe(before);
});
