import type { Locator, Page } from '@playwright/test';
import type { Swiper } from 'swiper/types';
import { halfHours } from '../../components/core/dates.ts';
import { expect, place, test } from './bench.ts';
import { swipe as moveSlides } from './finger.ts';

interface Carousel extends HTMLElement {
  getSwiperController(): Promise<Swiper>;
}

const slides = (texts: readonly string[]): string =>
  texts.map((text, index) => `<div slot="slides-${index}">${text}</div>`).join('');

/** The texts in sight, from left to right. */
const shown = (carousel: Locator): Promise<string[]> =>
  carousel.evaluate((host) => {
    const { left, right } = host.getBoundingClientRect();
    return [...host.querySelectorAll('[slot^="slides-"]')]
      .map((slide) => ({ text: slide.textContent ?? '', box: slide.getBoundingClientRect() }))
      .filter(({ box }) => box.left > left - 1 && box.right < right + 1)
      .sort((one, other) => one.box.left - other.box.left)
      .map(({ text }) => text);
  });

/** Drags a finger sideways across the carousel and waits until the slides have come to rest. */
async function swipe(page: Page, carousel: Locator, distance: number): Promise<void> {
  await moveSlides(page, carousel, distance);
  await carousel.evaluate(async (host: Carousel) => {
    const swiper = await host.getSwiperController();
    while (swiper.animating) await new Promise(requestAnimationFrame);
  });
}

/** Makes it quick, unless told otherwise, and lets a swipe go as far as the finger, however busy the machine. */
const steady = (carousel: Locator, speed = 50): Promise<void> =>
  carousel.evaluate(async (host: Carousel, speed) => {
    Object.assign((await host.getSwiperController()).params, { speed, longSwipesMs: 0 });
  }, speed);

test('the wheel of half hours wraps both ways and is still right after 30 swipes', async ({ page }) => {
  test.slow();
  const { element: wheel } = await place(page, 'tw-swiper-picker', {
    innerHTML: slides(halfHours),
    slidesNumber: 48,
    slidesPerView: 5,
    centeredSlides: true,
    enableInfiniteLoop: true,
  });
  await steady(wheel);
  await wheel.evaluate(async (host: Carousel) => {
    const swiper = await host.getSwiperController();
    swiper.on('slideChangeTransitionEnd', () => swiper.loopFix());
  });
  const around = (index: number) => [-2, -1, 0, 1, 2].map((step) => halfHours.at((index + step) % 48));
  expect(await shown(wheel)).toEqual(around(0));

  const slot = ((await wheel.boundingBox())?.width ?? 0) / 5;
  let chosen = 0;
  // Back over midnight, once around, and back over midnight again.
  for (const step of [-1, ...Array<number>(26).fill(2), -2, -2, -2]) {
    await swipe(page, wheel, -slot * step);
    chosen = (chosen + step) % 48;
    expect(await shown(wheel)).toEqual(around(chosen));
  }
  const index = await wheel.evaluate(async (host: Carousel) => (await host.getSwiperController()).realIndex);
  expect(index).toBe((chosen + 48) % 48);
});

test('a wheel that gets more slides keeps them in order', async ({ page }) => {
  const { element: wheel, set } = await place(page, 'tw-swiper-picker', {
    innerHTML: slides(halfHours),
    slidesNumber: 12,
    slidesPerView: 3,
    centeredSlides: true,
    enableInfiniteLoop: true,
  });
  await expect.poll(() => shown(wheel)).toEqual(['05:30', '00:00', '00:30']);
  await set({ slidesNumber: 16 });
  await expect.poll(() => shown(wheel)).toEqual(['07:30', '00:00', '00:30']);
});

test('a carousel keeps its place and its instance through a move in the page', async ({ page }) => {
  const { element: carousel } = await place(page, 'tw-swiper', {
    innerHTML: slides(['Hogar', 'Auto', 'Salud']),
    slidesNumber: 3,
    startingSlide: 1,
  });
  await expect.poll(() => shown(carousel)).toEqual(['Auto']);
  await swipe(page, carousel, -200);
  expect(await shown(carousel)).toEqual(['Salud']);
  const isSame = await carousel.evaluate(async (host: Carousel) => {
    const swiper = await host.getSwiperController();
    document.body.append(host);
    return swiper === (await host.getSwiperController());
  });
  expect(isSame).toBe(true);
  expect(await shown(carousel)).toEqual(['Salud']);
  await swipe(page, carousel, 200);
  expect(await shown(carousel)).toEqual(['Auto']);
});

test('the starting slide may come late, and whoever has moved on stays there', async ({ page }) => {
  const { element: carousel } = await place(page, 'tw-swiper', { innerHTML: slides(['a', 'b', 'c', 'd']) });
  const give = (properties: object) =>
    carousel.evaluate((host, properties) => Object.assign(host, properties), properties);
  await give({ slidesNumber: 3, startingSlide: 2 });
  await expect.poll(() => shown(carousel)).toEqual(['c']);
  await swipe(page, carousel, 200);
  await give({ slidesNumber: 4 });
  await expect.poll(() => shown(carousel)).toEqual(['b']);
});

test('dots and controls follow the slides that arrive later', async ({ page }) => {
  const { element: carousel, set } = await place(page, 'tw-swiper', {
    innerHTML:
      slides(['Hogar', 'Auto', 'Salud']) +
      '<button slot="prev-button">Back</button><button slot="next-button">On</button>',
  });
  await expect(carousel.getByText('On')).toBeHidden();
  await set({ slidesNumber: 3, slidesPerView: 2, enablePagination: true });
  await expect(carousel.locator('.swiper-pagination-bullet:visible')).toHaveCount(2);
  await carousel.getByText('On').click();
  await expect.poll(() => shown(carousel)).toEqual(['Auto', 'Salud']);
  await carousel.getByText('Back').click();
  await expect.poll(() => shown(carousel)).toEqual(['Hogar', 'Auto']);
});

test('a keyboard brings the slide into sight that it enters, and later slides still come right', async ({
  page,
}) => {
  const names = ['Hogar', 'Auto', 'Salud'];
  const { element: carousel } = await place(page, 'tw-swiper', {
    innerHTML: slides(names.map((name) => `<button style="width: 100%">${name}</button>`)),
    slidesNumber: 3,
  });
  await carousel.getByText('Hogar').focus();
  await page.keyboard.press('Tab');
  await expect.poll(() => shown(carousel)).toEqual(['Auto']);
  await expect(carousel.getByText('Auto')).toBeFocused();
  await carousel.evaluate(async (host: Carousel) => (await host.getSwiperController()).slideTo(2, 0));
  expect(await shown(carousel)).toEqual(['Salud']);
});

test('the hour picker tells where its wheel comes to rest, also when that is where it was', async ({
  page,
}) => {
  const { element, raised } = await place(page, 'tw-hour-picker', {}, ['output']);
  const wheel = element.locator('tw-swiper-picker');
  await steady(wheel);
  const slot = ((await wheel.boundingBox())?.width ?? 0) / 5;
  await expect(element.locator('.chosen')).toHaveText('00:00');
  expect(await raised()).toEqual([]);
  for (const [step, hour] of [
    [1, '00:30'],
    [-2, '23:30'],
    [0.2, '23:30'],
    [-5, '21:00'],
  ] as const) {
    await swipe(page, wheel, -slot * step);
    await expect(element.locator('.chosen')).toHaveText(hour);
    expect((await raised()).at(-1)).toEqual(['output', hour]);
  }
  expect(await raised()).toHaveLength(4);
  expect(await shown(wheel)).toEqual(['20:00', '20:30', '21:00', '21:30', '22:00']);
  await element.getByRole('slider').press('ArrowRight');
  await expect(element.getByRole('slider')).toHaveAttribute('aria-valuetext', '21:30');
  expect((await raised()).at(-1)).toEqual(['output', '21:30']);
});

test('the hour picker tells the hour to which its wheel still turns, when the phone is turned or the wheel hidden', async ({
  page,
}) => {
  const { element, raised } = await place(page, 'tw-hour-picker', {}, ['output']);
  const wheel = element.locator('tw-swiper-picker');
  await steady(wheel, 60_000);
  await moveSlides(page, wheel, -50);
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(raised).toEqual([['output', '00:30']]);
  await moveSlides(page, wheel, -100);
  await element.evaluate((picker) => (picker.style.display = 'none'));
  await expect.poll(raised).toEqual([
    ['output', '00:30'],
    ['output', '01:00'],
  ]);
});

test('a finger that catches the turning wheel of hours draws it on from there', async ({ page }) => {
  const { element } = await place(page, 'tw-hour-picker');
  const wheel = element.locator('tw-swiper-picker');
  const slot = ((await wheel.boundingBox())?.width ?? 0) / 5;
  await steady(wheel, 60_000);
  await moveSlides(page, wheel, slot * 2.7);
  await steady(wheel);
  await swipe(page, wheel, -slot);
  await expect(element.locator('.chosen')).toHaveText('23:00');
});

test('a turn to another title is told, also when the page meanwhile has more of them and another width', async ({
  page,
}) => {
  const titles = (...names: string[]) => names.map((title) => ({ title }));
  const { element, set, raised } = await place(
    page,
    'tw-title-switch',
    { switchTitleItems: titles('Hogar', 'Auto') },
    ['slideChange'],
  );
  const carousel = element.locator('tw-swiper');
  await steady(carousel, 60_000);
  await moveSlides(page, carousel, -200);
  await set({ switchTitleItems: titles('Hogar', 'Auto', 'Salud'), style: 'width: 300px' });
  await expect.poll(raised).toEqual([['slideChange', 1]]);
});
