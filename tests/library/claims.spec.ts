import type { Locator } from '@playwright/test';
import { expect, place, test } from './bench.ts';

const circles = (count: number) => Array.from({ length: count }, (_, id) => ({ id, filled: false }));

/**
 * How many events there were, and what the picture of the last one shows: the circles with a mark, and whether anything
 * stands in the lower left corner.
 */
const lastPicture = (element: Locator) =>
  element.evaluate(async (placed) => {
    const { raised } = placed as unknown as { raised: [string, string][] };
    const [, src] = raised.at(-1) ?? [];
    if (!src) return null;
    const image = Object.assign(new Image(), { src });
    await image.decode();
    const { width, height } = image;
    const context = Object.assign(document.createElement('canvas'), { width, height }).getContext('2d');
    context?.drawImage(image, 0, 0);
    const scale = width / (placed.shadowRoot?.querySelector('svg')?.viewBox.baseVal.width ?? NaN);
    const colourAt = (x: number, y: number) => String(context?.getImageData(x * scale, y * scale, 1, 1).data);
    const marked = [...(placed.shadowRoot?.querySelectorAll('circle') ?? [])].flatMap(({ cx, cy }, index) =>
      colourAt(cx.baseVal.value, cy.baseVal.value) === '255,0,0,255' ? [index] : [],
    );
    return { events: raised.length, marked, corner: colourAt(44, 420) !== '0,0,0,0' };
  });

test('the picture shows just the vehicle and the marks that the screen shows', async ({ page }) => {
  const { element, set } = await place(
    page,
    'tw-car-damage',
    {
      clickable: true,
      carCircleList: circles(15),
      truckCircleList: circles(14),
      bikeCircleList: circles(11),
    },
    ['pngGenerated'],
  );
  const vehicles = [
    { svg: 'CAR', events: 4, corner: false },
    { svg: 'TRUCK', events: 8, corner: true },
    { svg: 'BIKE', events: 12, corner: false },
  ];
  for (const { svg, ...shown } of vehicles) {
    await set({ svg });
    for (const part of [0, 5, 9, 5]) await element.getByRole('button').nth(part).tap();
    await expect(element.locator('[fill=RED]')).toHaveCount(2);
    await expect.poll(() => lastPicture(element), svg).toEqual({ marked: [0, 9], ...shown });
  }
});

test('without leave to mark, a tap only tells what it would change', async ({ page }) => {
  const { element, get, raised, set } = await place(
    page,
    'tw-car-damage',
    { svg: 'CAR', carCircleList: [{ id: 7, filled: true }], showButton: true },
    ['checkEvent', 'checked', 'pngGenerated', 'download'],
  );
  const door = element.getByRole('button', { name: 'Puerta delantera derecha' });
  await door.tap();
  await door.press('Enter');
  const told = [
    ['checkEvent', 7],
    ['checked', { id: 7, filled: false }],
  ];
  expect(await raised()).toEqual([...told, ...told]);
  expect(await get('carCircleList')).toEqual([{ id: 7, filled: true }]);

  await element.getByRole('button', { name: 'Descargar' }).tap();
  await expect.poll(async () => (await raised()).length).toBe(6);
  const [made, download] = (await raised()).slice(4);
  expect(download).toEqual(['download', made?.[1]]);
  expect(await lastPicture(element)).toEqual({ events: 6, marked: [0], corner: false });

  await set({ carCircleList: [{ id: 7, filled: false }] });
  await expect(door).toHaveAttribute('aria-pressed', 'false');
});
