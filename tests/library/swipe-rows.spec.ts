import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger } from './finger.ts';

/** Draws a row that rests off its buttons. */
async function open(page: Page, row: Locator): Promise<void> {
  await row.evaluate(({ shadowRoot }) =>
    Promise.all(shadowRoot!.getAnimations().map(({ finished }) => finished)),
  );
  const thumb = await finger(page);
  await thumb.down(row, 0.9);
  await thumb.move(-250);
  await thumb.up();
  await expect(row.locator('.content')).toContainClass('open');
}

const icon = 'g12-phone-w.svg';
const option = { text: 'Llamar', color: '#1f7a35', icon: `./assets/img/icons/${icon}` };
const slide = { color: '#1f7a35', icon };
const tap = 'the tap';

for (const { tag, properties, taps, button, other } of [
  {
    tag: 'tw-event-message-swipe',
    properties: { componentTitle: 'Parte del hogar', itemOptions: [option] },
    taps: ['elementClickEvent'],
    button: ['onClickSwipe', { label: 'Llamar', item: option }],
    other: { body: 'De Luis' },
  },
  {
    tag: 'tw-task-message-swipe',
    properties: { text: 'Ana Pérez', taskOptions: [option] },
    taps: ['cardEvent'],
    button: ['onClickSwipe', { label: 'Llamar', item: option }],
    other: { text: 'Luis Ortega' },
  },
  {
    tag: 'tw-list-item-red-title-swipe',
    properties: { componentTitle: 'Póliza de hogar', swipeButton: 'Llamar', swipeIcon: icon },
    taps: ['itemClick', 'checkEvent'],
    button: ['buttonEvent', { action: 'Llamar' }],
    other: { componentTitle: 'Póliza de auto' },
  },
  {
    tag: 'tw-event-card',
    properties: { textTitle: 'Visita', slideItems: [slide] },
    taps: ['clickedCard'],
    button: ['clickedButton', { button: slide }],
    other: { firstSubtitle: 'Luis Ortega' },
  },
  {
    tag: 'tw-to-do-card',
    properties: { textTitle: 'Llamar', buttonArray: [{ id: 'call', ...slide }] },
    taps: ['emitCardClick'],
    button: ['selectedButton', { button: 'call' }],
    other: { firstSubtitle: 'Luis Ortega' },
  },
] as const) {
  test(`${tag} reports taps on it and its button; another tap or entry only closes it`, async ({ page }) => {
    const placed = await place(page, tag, properties, [...taps, button[0]]);
    const row = placed.element.locator('tw-sliding');
    await open(page, row);
    await row.tap({ position: { x: 10, y: 10 } });
    await expect(row.locator('.content')).not.toContainClass('open');
    expect(await placed.raised()).toEqual([]);

    await row.tap({ position: { x: 10, y: 10 } });
    const tapped = taps.map((event) => [event, tap]);
    expect(await placed.raised()).toEqual(tapped);

    await open(page, row);
    await placed.element.locator('.swipe-button').tap();
    await expect(row.locator('.content')).toContainClass('open');
    expect(await placed.raised()).toMatchObject([...tapped, button]);

    await placed.set(other);
    await expect(row.locator('.content')).not.toContainClass('open');
  });
}

test('a message is marked by what it is and whether it was read', async ({ page }) => {
  const { element, set } = await place(page, 'tw-event-message', {
    redDot: '/dot.svg',
    leftIconActive: true,
    leftIcon: 'highlighted',
  });
  for (const [isImportant, isNotification, isUnread, marker] of [
    [false, false, true, 'highlighted.svg'],
    [false, true, true, 'dot.svg'],
    [false, true, false, undefined],
    [true, true, true, 'bookmarked-and-unread.png'],
    [true, false, false, 'bookmark.png'],
    [true, true, false, undefined],
    [true, false, true, undefined],
  ]) {
    await set({ isImportant, isNotification, isUnread });
    const shown = () =>
      element
        .locator('.marker')
        .evaluate((column) => column.querySelector('img')?.getAttribute('src')?.split('/').pop());
    await expect.poll(shown, `${isImportant} ${isNotification} ${isUnread}`).toBe(marker);
  }
});

test('dates of a message: a standard one, one with the day first, and one that is none', async ({ page }) => {
  const { element, set } = await place(page, 'tw-event-message', { dateText: { today: 'Hoy' } });
  await expect(element.locator('.date')).toHaveText('Hoy');
  for (const [date, written] of [
    ['2021-05-03T10:00:00', '03/05/2021'],
    ['03/05/2021 10:00', '03/05/2021'],
    ['pronto', 'pronto'],
  ]) {
    await set({ date });
    await expect(element.locator('.date')).toHaveText(written);
  }
});

test('a to-do card shows three buttons, tells each by its name or place, and keeps its tick', async ({
  page,
}) => {
  const buttonArray = [{ id: 'call', ...slide }, { id: 0, ...slide }, slide, slide];
  const { element, get, raised } = await place(
    page,
    'tw-to-do-card',
    { textTitle: 'Llamar', topRightElement: 'checkActive', buttonArray },
    ['selectedButton', 'selectedCheck', 'emitCardClick'],
  );
  expect(await get('buttonArray')).toHaveLength(3);
  await element.locator('.check').tap();
  expect(await get('checked')).toBe(true);
  for (const button of await element.locator('.swipe-button').all()) await button.dispatchEvent('click');
  expect(await raised()).toMatchObject([
    ['selectedCheck', true],
    ['selectedButton', { button: 'call' }],
    ['selectedButton', { button: 1 }],
    ['selectedButton', { button: 2 }],
  ]);
});

test('a to-do card gives up its second subtitle for a higher title', async ({ page }) => {
  const { element } = await place(page, 'tw-to-do-card', { textTitle: 'Llamar', secondSubtitle: 'Hoy' });
  await expect(element.locator('.second')).toHaveText('Hoy');
  await element.evaluate((card) => card.style.setProperty('--tw-to-do-card-title-line-height', '23px'));
  await expect(element.locator('.second')).toBeHidden();
  await element.evaluate((card) => card.style.setProperty('--tw-to-do-card-title-line-height', '22px'));
  await expect(element.locator('.second')).toBeVisible();
});

test.describe('a timeline', () => {
  const items = ['lunes', 'martes', 'jueves', 'viernes'].map((text) => ({ text, text4: 'Eliminar' }));
  const placeTimeline = async (page: Page) => {
    const timeline = await place(page, 'tw-list-item-timeline', { timelineItems: items }, ['delete']);
    const left = timeline.element.locator('.text');
    await expect(left).toHaveCount(4);
    return { ...timeline, left, rows: timeline.element.locator('tw-sliding') };
  };

  test('loses the entries that a finger deletes, and shows the others closed', async ({ page }) => {
    const { element, left, rows, raised } = await placeTimeline(page);
    for (const { index, others } of [
      { index: 1, others: ['lunes', 'jueves', 'viernes'] },
      { index: 1, others: ['lunes', 'viernes'] },
      { index: 1, others: ['lunes'] },
      { index: 0, others: [] },
    ]) {
      await open(page, rows.nth(index));
      await rows.nth(index).locator('.swipe-button').tap();
      await expect(left).toHaveText(others);
      await expect(element.locator('.open')).toHaveCount(0);
    }
    expect(await raised()).toMatchObject([
      ['delete', { elementId: 1, item: { text: 'martes' } }],
      ['delete', { elementId: 1, item: { text: 'jueves' } }],
      ['delete', { elementId: 1, item: { text: 'viernes' } }],
      ['delete', { elementId: 0, item: { text: 'lunes' } }],
    ]);
  });

  test('never has a row open that the user has opened for another entry', async ({ page }) => {
    const { element, left, rows, set } = await placeTimeline(page);
    await open(page, rows.nth(1));
    await set({ timelineItems: items.map((item) => ({ ...item })) });
    await expect(rows.nth(1).locator('.content')).toContainClass('open');
    await set({ timelineItems: [{ text: 'domingo', text4: 'Eliminar' }, ...items] });
    await expect(left).toHaveCount(5);
    await expect(element.locator('.open')).toHaveCount(0);
  });

  test('loses one entry for each press on its button', async ({ page }) => {
    const { element, left, rows } = await placeTimeline(page);
    await rows.nth(2).locator('.swipe-button').focus();
    await page.keyboard.press('Enter');
    await expect(left).toHaveText(['lunes', 'martes', 'viernes']);
    await page.keyboard.press('Enter');
    await expect(left).toHaveText(['lunes', 'martes', 'viernes']);

    await page.keyboard.press('Tab');
    await expect(rows.nth(2).locator('.content')).toContainClass('open');
    await page.keyboard.press('Enter');
    await expect(left).toHaveText(['lunes', 'martes']);
    await expect(element.locator('.open')).toHaveCount(0);
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    await expect(left).toHaveText(['lunes']);
  });

  test('loses no other entry when the page removes the deleted one itself', async ({ page }) => {
    const { element, left, rows } = await placeTimeline(page);
    await element.evaluate((timeline) => {
      timeline.addEventListener('delete', ({ detail }: CustomEventInit<{ elementId: number }>) => {
        (timeline as HTMLElement & { timelineItems: unknown[] }).timelineItems.splice(detail!.elementId, 1);
      });
    });
    await rows.first().locator('.swipe-button').dispatchEvent('click');
    await expect(left).toHaveText(['martes', 'jueves', 'viernes']);
  });

  test('loses no other entry when the page shows the next one in its place', async ({ page }) => {
    const entries = ['a', 'b', 'c', 'd'].map((text2) => ({ text: 'lunes', text2, isText2Visible: true }));
    const { element } = await place(page, 'tw-list-item-timeline', { timelineItems: entries.slice(0, 3) });
    await element.evaluate((timeline, timelineItems) => {
      timeline.addEventListener('delete', () => Object.assign(timeline, { timelineItems }));
    }, entries.slice(1));
    await element.locator('.swipe-button').first().dispatchEvent('click');
    await expect(element.locator('.text-2')).toHaveText(['b', 'c', 'd']);
  });

  test('loses one of several equal entries, also when the page hands over copies meanwhile', async ({
    page,
  }) => {
    const entries = ['a', 'b', 'c'].map((text2) => ({ text: 'lunes', text2, isText2Visible: true }));
    const { element } = await place(page, 'tw-list-item-timeline', { timelineItems: entries });
    const last = element.locator('.text-2');
    for (const { removed, left } of [
      { removed: false, left: ['a', 'c'] },
      { removed: true, left: ['a'] },
    ]) {
      await element.evaluate((timeline, removes) => {
        const list = timeline as HTMLElement & { timelineItems: object[] };
        const copy = (empty?: object) =>
          (list.timelineItems = list.timelineItems.map((item) => ({ ...item, ...empty })));
        document.addEventListener('click', () => copy(), { capture: true, once: true });
        const answer = ({ detail }: CustomEventInit<{ elementId: number }>) => {
          copy({ icon: undefined });
          if (removes) list.timelineItems.splice(detail!.elementId, 1);
        };
        timeline.addEventListener('delete', answer, { once: true });
      }, removed);
      await element.locator('.swipe-button').nth(1).dispatchEvent('click');
      await expect(last).toHaveText(left);
    }
  });
});
