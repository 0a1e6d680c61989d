import type { Locator, Page } from '@playwright/test';

export interface Finger {
  /** Comes down in the middle of an element, or nearer to its left edge. */
  down(on: Locator, share?: number): Promise<void>;
  /** Moves on by so many pixels. */
  move(x: number, y?: number): Promise<void>;
  up(): Promise<void>;
}

/** Draws the slides of a carousel sideways. */
export async function swipe(page: Page, carousel: Locator, distance: number): Promise<void> {
  const thumb = await finger(page);
  await thumb.down(carousel);
  // Only after this first stretch do the slides follow.
  await thumb.move(20 * Math.sign(distance));
  await thumb.move(distance);
  await thumb.up();
}

/** One finger on the screen, which scrolls, drags and taps as on a phone. */
export async function finger(page: Page): Promise<Finger> {
  const session = await page.context().newCDPSession(page);
  const place = { x: 0, y: 0 };
  const send = async (type: 'touchStart' | 'touchMove' | 'touchEnd'): Promise<void> => {
    const touchPoints = type === 'touchEnd' ? [] : [place];
    await session.send('Input.dispatchTouchEvent', { type, touchPoints });
  };
  return {
    async down(on, share = 0.5) {
      const box = await on.boundingBox();
      if (!box) throw new Error('There is nothing to touch.');
      place.x = box.x + box.width * share;
      place.y = box.y + box.height / 2;
      await send('touchStart');
    },
    async move(x, y = 0) {
      const steps = 3;
      for (let step = 0; step < steps; step++) {
        place.x += x / steps;
        place.y += y / steps;
        await send('touchMove');
      }
    },
    up: () => send('touchEnd'),
  };
}
