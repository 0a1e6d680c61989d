import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger } from './finger.ts';

const section = (sectionTitle: string, sectionPercentage: number, figure = 0) => ({
  sectionTitle,
  sectionPercentage,
  detailsLegend: [{ detailTitle: 'Nuevas', detailValue: figure }],
});

const graph = {
  legendVisible: true,
  showDetails: true,
  colors: ['red', 'green', 'blue'],
  dataSet: [section('A', 10, 1), section('B', 30, 3), section('C', 20, 2)],
};

/** Taps a ring at a share of its way round, from the top. */
async function tapAt(page: Page, ring: Locator, share: number): Promise<void> {
  const { x, y, width } = (await ring.boundingBox())!;
  const angle = 2 * Math.PI * share;
  const radius = width * 0.37;
  const middle = width / 2;
  await page.mouse.click(x + middle + radius * Math.sin(angle), y + middle - radius * Math.cos(angle));
}

const told = (raised: [string, unknown][]) =>
  raised.map(([, detail]) => {
    const { value, index, isActive } = detail as {
      value: { dataset: { sectionTitle: string }; color: string };
      index: number;
      isActive: boolean;
    };
    return [value.dataset.sectionTitle, value.color, index, isActive];
  });

test('a tapped slice stands out, tells its figures and keeps them up to date', async ({ page }) => {
  const { element, set, raised } = await place(page, 'tw-sector-graph', graph, ['dataClick']);
  const ring = element.locator('.ring');
  const figure = element.locator('dd');
  await tapAt(page, ring, 0.25);
  await expect(figure).toHaveText('3');
  await tapAt(page, ring, 0.6);
  await expect(figure).toHaveText('2');
  await expect(element.locator('[aria-pressed=true]')).toHaveAttribute('aria-label', 'C 33%');

  await set({ dataSet: [section('C', 50, 20), section('A', 10)] });
  await expect(figure).toHaveText('20');
  await set({ dataSet: [section('A', 10)] });
  await expect(figure).toHaveCount(0);
  await expect(element.getByText('100%')).toBeVisible();
  await set({ dataSet: graph.dataSet });
  await expect(element.locator('.slice')).toHaveCount(3);
  await expect(element.locator('[aria-pressed=true]')).toHaveCount(0);
  expect(told(await raised())).toEqual([
    ['B', 'green', 0, true],
    ['C', 'blue', 1, true],
  ]);
});

test('of two slices with one title each is chosen by itself, and one narrower than a finger too', async ({
  page,
}) => {
  const dataSet = [section('A', 60), section('A', 38.5), section('Z', 1.5)];
  const { element, raised } = await place(page, 'tw-sector-graph', { ...graph, dataSet }, ['dataClick']);
  const ring = element.locator('.ring');
  for (const share of [0.3, 0.8, 0.97, 0.97]) await tapAt(page, ring, share);
  await ring.click();
  expect(told(await raised())).toEqual([
    ['A', 'red', 0, true],
    ['A', 'green', 1, true],
    ['Z', 'blue', 2, true],
    ['Z', 'blue', 2, false],
  ]);
});

test('of two slices narrower than a finger the nearer one is chosen, and a screen reader chooses any', async ({
  page,
}) => {
  const dataSet = [section('A', 96), section('B', 2.5), section('C', 1.5)];
  const { element, raised } = await place(page, 'tw-sector-graph', { ...graph, dataSet }, ['dataClick']);
  for (const share of [0.973, 0.993]) await tapAt(page, element.locator('.ring'), share);
  await element.getByRole('button', { name: 'A 96%' }).dispatchEvent('click');
  expect(told(await raised())).toEqual([
    ['B', 'green', 1, true],
    ['C', 'blue', 2, true],
    ['A', 'red', 0, true],
  ]);
});

test('a value that is no number leaves the other slices as they are', async ({ page }) => {
  const item = (value: unknown) => ({ value, color: 'red', textTitle: 'Fondo' });
  const { element } = await place(page, 'tw-semicircle-chart', { dataToSet: ['20', 'n/d', 60].map(item) });
  const lengths = await element
    .locator('.slice')
    .evaluateAll((slices) => slices.map((slice) => parseFloat(getComputedStyle(slice).strokeDasharray)));
  expect(lengths).toEqual([12.5, 0, 37.5]);
});

test('a finger that scrolls the page across a ring chooses nothing', async ({ page }) => {
  const { element, raised } = await place(page, 'tw-sector-graph', graph, ['dataClick']);
  await element.evaluate((node) => (node.style.marginBottom = '1500px'));
  const thumb = await finger(page);
  await thumb.down(element.locator('.ring'), 0.85);
  await thumb.move(0, -20);
  await thumb.move(0, -80);
  await thumb.up();
  await expect.poll(() => page.evaluate(() => scrollY)).toBeGreaterThan(20);
  expect(await raised()).toEqual([]);
});

test('shares are of the sum of what is there, and nothing has none', async ({ page }) => {
  const slices = (...values: unknown[]) => values.map((data) => ({ data, color: 'red' }));
  const { element, set } = await place(page, 'tw-doughnut-graph', { dataToSet: slices('1', '2') });
  const text = element.locator('text');
  await expect(text).toHaveText('67');
  await set({ dataToSet: slices(0, 0) });
  await expect(text).toHaveText('0');
  await set({ initialCentralValue: '75%' });
  await expect(text).toHaveText('75%');
});

test('half a ring is as wide as its place, also on paper that is wider than the window', async ({ page }) => {
  const { element } = await place(page, 'tw-semicircle-chart', {
    dataToSet: [{ value: 1, color: 'red' }],
    style: 'width: 200px',
  });
  await expect(element.locator('.ring')).toHaveAttribute('viewBox', '0 0 200 100');
  // Paper has its width at once, and no chart is drawn anew for it.
  const widths = await element.evaluate((chart) =>
    [200, 300].map((width) => {
      chart.style.width = `${width}px`;
      return chart.shadowRoot?.querySelector('.slice')?.getBoundingClientRect().width;
    }),
  );
  expect(widths).toEqual([192, 288]);
});

test('a funnel sorts its stages, and equal ones are equally wide', async ({ page }) => {
  const stage = (value: number) => ({ value, titleText: `${value}` });
  const { element, set, get } = await place(page, 'tw-funnel-graph', {
    legendData: [25, 100, 50].map(stage),
  });
  const widths = () =>
    element
      .getByRole('button')
      .evaluateAll((parts) => parts.map((part) => Math.round(part.getBoundingClientRect().width)));
  expect(await widths()).toEqual([156, 79, 40]);
  expect(await get('legendData')).toEqual([100, 50, 25].map(stage));
  await set({ legendData: [stage(7), stage(7)] });
  await expect.poll(widths).toEqual([156, 156]);
});
