import type { Locator } from '@playwright/test';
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
