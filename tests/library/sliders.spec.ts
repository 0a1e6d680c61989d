import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger } from './finger.ts';

const events = ['update', 'twSlideChange', 'eventRangeHour', 'valueChanged', 'unlocked'];
const trackEvents = ['lineTouched', 'sliderMoved', 'sliderReleased'];

/** Where the thumbs stand, in percent of their way. */
const thumbs = (slider: Locator): Promise<number[]> =>
  slider.evaluate(async (host) => {
    await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
    const track = host.shadowRoot!.querySelector('tw-sliding-range')!;
    const line = track.getBoundingClientRect();
    return [...track.querySelectorAll('input')].map((thumb) => {
      const { left, width } = thumb.getBoundingClientRect();
      return Math.round((1000 * (left - line.left)) / (line.width - width)) / 10;
    });
  });

/** The point of a line at which the middle of a thumb stands at a place. */
async function pointAt(slider: Locator, place: number, thumb = 32): Promise<{ x: number; y: number }> {
  const line = slider.locator('tw-sliding-range').or(slider).last();
  const { x, y, width, height } = (await line.boundingBox())!;
  return { x: x + thumb / 2 + ((width - thumb) * place) / 100, y: y + height / 2 };
}

/** Draws with the mouse from one place of the line to others. */
async function draw(page: Page, slider: Locator, from: number, ...to: number[]): Promise<void> {
  const start = await pointAt(slider, from);
  await page.mouse.move(start.x, start.y);
  await page.mouse.down();
  for (const place of to) await page.mouse.move((await pointAt(slider, place)).x, start.y);
  await page.mouse.up();
}

const euros = { rightLabel: 100, step: 5, unit: '€' };
const levels = { steps: ['Nulo', 'Bajo', 'Medio', 'Alto', 'Total'] };

const all: [tag: string, properties: Record<string, unknown>][] = [
  ['tw-slider', { initialValue: 7, leftLabel: 'Nada', rightLabel: 'Todo' }],
  ['tw-slider-range', { ...euros, leftLabel: 10, initialValue: 40 }],
  ['tw-slider-range-2', { minRange: '8:00', maxRange: '20:00' }],
  ['tw-slider-range-buttons', { ...euros, leftLabel: 10, initialValue: 40 }],
  ['tw-stepped-slider', { ...levels, initialIndex: 3 }],
];

for (const [tag, properties] of all) {
  test(`${tag}: a tap sets the value, and the page scrolls under a finger`, async ({ page }) => {
    const { element, raised } = await place(page, tag, properties, events);
    await page.evaluate(() => (document.body.style.minHeight = '3000px'));
    const thumb = await finger(page);
    const line = element.locator('tw-sliding-range');
    await thumb.down(line, 0.2);
    await thumb.up();
    await expect.poll(raised).not.toEqual([]);

    const before = [await raised(), await thumbs(element)];
    await thumb.down(line, 0.7);
    await thumb.move(4, -150);
    await thumb.up();
    await expect.poll(() => page.evaluate(() => scrollY)).toBeGreaterThan(80);
    // A touch that only ends a scrolling is followed by no click.
    for (const event of ['pointerdown', 'pointerup']) {
      await line.locator('.track').dispatchEvent(event, { isPrimary: true, pointerType: 'touch' });
    }
    expect([await raised(), await thumbs(element)]).toEqual(before);
  });

  test(`${tag}: properties that come late, in any order, show the same`, async ({ page }) => {
    const look = async (element: Locator) => [await element.innerText(), await thumbs(element)];
    const expected = await look((await place(page, tag, properties)).element);
    const late = await place(page, tag);
    for (const [name, value] of Object.entries(properties).reverse()) {
      await late.set({ [name]: value });
      await thumbs(late.element);
    }
    expect(await look(late.element)).toEqual(expected);
  });
}

test('a mouse that was let go beside a slider moves nothing when it comes back', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-slider-range', { ...euros, initialValue: 50 }, events);
  const { x, y } = await pointAt(element, 50);
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x, y + 80);
  await page.mouse.up();
  for (const distance of [30, 60]) await page.mouse.move(x + distance, y);
  expect(await raised()).toEqual([['twSlideChange', 50]]);
});

test('a track moves the nearer thumb, which pushes the other along', async ({ page }) => {
  const { element, set, raised } = await place(
    page,
    'tw-sliding-range',
    { enableSecondSlider: true },
    trackEvents,
  );
  await element.evaluate((track) => {
    const box = (slot: string) => `<div slot="${slot}" style="width: 32px; height: 32px"></div>`;
    track.innerHTML = `<div slot="backline" style="height: 32px"></div>${box('slider')}${box('second-slider')}`;
  });
  // Closed at first, like a panel that opens later.
  await set({ hidden: true });
  await set({ hidden: false });
  await draw(page, element, 50);
  await draw(page, element, 80, 40, 120);
  const rounded = (await raised()).map(([event, detail]) => {
    const [[, percentage], second] = Object.entries(detail as object) as [[string, number], unknown];
    return [event, Math.round(percentage), ...(second ? ['second'] : [])];
  });
  expect(rounded).toEqual([
    ['lineTouched', 50],
    ['lineTouched', 80, 'second'],
    ['sliderMoved', 40],
    ['sliderMoved', 40, 'second'],
    ['sliderMoved', 100, 'second'],
    ['sliderReleased', 100, 'second'],
  ]);
});

test('a value stands where the finger left it, and then where a button or the page puts it', async ({
  page,
}) => {
  const { element, set, call, raised } = await place(
    page,
    'tw-slider-range-buttons',
    { ...euros, initialValue: 50 },
    events,
  );
  const value = element.locator('.value');
  await draw(page, element, 50, 63, 64);
  await expect(value).toHaveText('60 €');
  await set({ initialValue: 60 });
  expect(await thumbs(element)).toEqual([expect.closeTo(64, 0)]);
  await set({ initialValue: 20 });
  await set({ initialValue: 60 });
  expect(await thumbs(element)).toEqual([60]);
  await element.getByRole('button').first().click();
  await expect(value).toHaveText('55 €');
  expect(await thumbs(element)).toEqual([55]);
  expect((await raised()).slice(-3)).toEqual([
    ['update', 60],
    ['twSlideChange', 60],
    ['twSlideChange', 55],
  ]);

  await draw(page, element, 57);
  await call('updateListByValue', 55);
  expect(await thumbs(element)).toEqual([55]);
  await element.getByRole('slider').press('ArrowRight');
  await expect(value).toHaveText('60 €');
});

test('numbers are whole, grouped and within their limits', async ({ page }) => {
  const limits = { leftLabel: -2000, rightLabel: 9999, step: 1 };
  const { element, call } = await place(page, 'tw-slider-range', { ...limits, unit: 'km' });
  for (const [value, text] of [
    [2500.4, '2,500 km'],
    [-999.5, '-1,000 km'],
    [-100, '-100 km'],
    [-0.4, '0 km'],
    ['12.7', '12 km'],
    ['12 km', '-2,000 km'],
    ['', '-2,000 km'],
    [1e6, '9,999 km'],
  ] as const) {
    await call('updateListByValue', value);
    await expect(element.locator('.value'), `${value}`).toHaveText(text);
  }
});

test('a mark jumps from number to number, and each is told once', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-slider', {}, events);
  await draw(page, element, 44, 44, 46, 54, 56, 100);
  expect(await raised()).toEqual([4, 5, 6, 10].map((mark) => ['update', mark]));
  expect(await thumbs(element)).toEqual([100]);
});

test('a span of hours never ends before it starts', async ({ page }) => {
  const { element, raised } = await place(
    page,
    'tw-slider-range-2',
    { minRange: '07:50', maxRange: '19:45' },
    events,
  );
  const span = element.locator('.value');
  await expect(span).toHaveText('7:45 - 19:45');
  await draw(page, element, 50);
  await draw(page, element, 80);
  await expect(span).toHaveText('13:45 - 17:15');
  await draw(page, element, 50, 60, 90.4);
  await expect(span).toHaveText('18:30 - 18:30');
  const [start, end] = await thumbs(element);
  expect(start).toBe(end);
  expect((await raised()).at(-1)).toEqual(['eventRangeHour', { minHours: '18:30', maxHours: '18:30' }]);
});

test('a step is chosen when the thumb reaches it, and settles on the nearest', async ({ page }) => {
  const { element, set, raised } = await place(page, 'tw-stepped-slider', levels, events);
  const told = async () => (await raised()).filter(([event]) => event === 'update').map(([, step]) => step);
  await draw(page, element, 0, 24, 26, 49, 65);
  expect(await told()).toEqual([1, 2, 3]);
  await expect.poll(() => thumbs(element)).toEqual([75.4]);

  await set({ isStartFromCenter: true });
  expect(await thumbs(element)).toEqual([50]);
  await draw(page, element, 50, 30, 24);
  expect(await told()).toEqual([1, 2, 3, 1, 1]);
  await expect(element.locator('.active.label')).toHaveText('Bajo');
});

test('the names of the first and the last step are whole where they have room', async ({ page }) => {
  const { element } = await place(page, 'tw-stepped-slider', { steps: ['Principiante', 'Profesional'] });
  const isCut = (name: Element) => name.scrollWidth > name.clientWidth;
  for (const name of await element.locator('.label').all()) expect(await name.evaluate(isCut)).toBe(false);
});

test('a swipe unlocks once, and the knob takes no other before it is back', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-emergency-button-swipe', { text: 'Llamar' }, events);
  const thumb = await finger(page);
  const swipe = async (distance: number) => {
    await thumb.down(element.locator('.line').first(), 0.08);
    for (const step of [distance + 6, -3, -3]) await thumb.move(step);
    await thumb.up();
  };
  const knobLeft = async () => (await element.getByRole('button').boundingBox())?.x;
  const start = await knobLeft();
  const isBack = async () => {
    await element.locator('.thumb').evaluate(async (knob) => {
      // Drawn where the finger let go, and from there on its way back.
      await new Promise((drawn) => requestAnimationFrame(() => requestAnimationFrame(drawn)));
      await Promise.allSettled(knob.getAnimations().map(({ finished }) => finished));
    });
    await expect(element.locator('.returning')).toHaveCount(0);
  };
  await swipe(100);
  expect(await raised()).toEqual([]);
  await isBack();
  expect(await knobLeft()).toBe(start);
  await swipe(200);
  await thumb.down(element.locator('.line').first(), 0.95);
  await thumb.move(-20);
  await thumb.up();
  expect(await raised()).toHaveLength(1);
  await isBack();
  await swipe(200);
  expect(await raised()).toHaveLength(2);
  await isBack();
  await element.getByRole('button').click();
  expect(await raised(), 'after a tap').toHaveLength(2);
  await element.getByRole('button').press('Enter');
  expect(await raised(), 'after a key').toHaveLength(3);
});

test('a stepper starts again within new limits, and tells of it once', async ({ page }) => {
  const { element, set, raised } = await place(page, 'tw-size-variant', {}, events);
  const value = element.locator('.value');
  await element.getByRole('button').last().click();
  await expect(value).toHaveText('02');
  await set({ startValue: -7, minValue: -20 });
  await expect(value).toHaveText('-07');
  await set({ startValue: 30, maxValue: 12 });
  await expect(value).toHaveText('12');
  await set({ startValue: 0, isZeroNotPresent: true });
  await expect(value).toHaveText('0');
  expect(await raised()).toEqual([
    ['valueChanged', 2],
    ['valueChanged', 12],
  ]);
});
