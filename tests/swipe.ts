import type { Locator, Page } from '@playwright/test';
import { expect } from './fixtures';

/** Swipes a task to the left and taps one of the ways to report it: "OK", "KO", "RE" or "FS". */
export async function swipe(task: Locator, action: string): Promise<void> {
  await slide(task, action);
  await task.getByRole('button', { name: action, exact: true }).click();
}

/** Swipes a task to the left until a way to report it can be tapped. */
export async function slide(task: Locator, action: string): Promise<void> {
  const button = task.getByRole('button', { name: action, exact: true });
  // A screen that is still sliding in takes no touches, and a row that is closing covers its buttons.
  await expect(async () => {
    await drag(task);
    await button.click({ trial: true, timeout: 1000 });
  }).toPass();
}

/** A quick swipe with a real finger, which lets go while it still moves, and a tap on "OK" right after it. */
export async function flick(task: Locator): Promise<void> {
  const page = task.page();
  const { x, y, width, height } = (await task.boundingBox())!;
  const line = y + height / 2;
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', way: number) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints: [{ x: x + width - 40 - way, y: line }] });
  await touch('touchStart', 0);
  for (const way of [36, 72, 108, 144, 180]) {
    await page.waitForTimeout(8);
    await touch('touchMove', way);
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.waitForTimeout(250);
  const button = (await task.getByRole('button', { name: 'OK', exact: true }).boundingBox())!;
  await page.touchscreen.tap(button.x + button.width / 2, line);
}

/** Swipes from the left edge of the screen, which leads back. */
export async function swipeFromEdge({ mouse }: Page): Promise<void> {
  await mouse.move(5, 400);
  await mouse.down();
  await mouse.move(350, 400, { steps: 10 });
  await mouse.up();
}

async function drag(task: Locator): Promise<void> {
  await task.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await task.boundingBox())!;
  const { mouse } = task.page();
  // At the lower edge of the task: a notice may lie over the upper one.
  const line = y + height - 12;
  await mouse.move(x + width - 20, line);
  await mouse.down();
  await mouse.move(x + width / 3, line, { steps: 4 });
  await mouse.up();
}
