import { createHash } from 'node:crypto';
import type { Locator } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger } from './finger.ts';

// A chart is drawn at once for those who want less motion.
test.beforeEach(({ page }) => page.emulateMedia({ reducedMotion: 'reduce' }));
test.afterEach(({ page }) => page.emulateMedia({ reducedMotion: null, media: null }));

/** Tells one picture from another. */
const image = async (canvas: Locator): Promise<string> => {
  const picture = await canvas.evaluate((element: HTMLCanvasElement) => element.toDataURL());
  return createHash('sha1').update(picture).digest('hex');
};

/** The red, green, blue and opacity at a share of the canvas's width and height. */
const colourAt = (canvas: Locator, x: number, y: number) =>
  canvas.evaluate(
    (element: HTMLCanvasElement, [left, top]) => [
      ...(element.getContext('2d')?.getImageData(element.width * left, element.height * top, 1, 1).data ??
        []),
    ],
    [x, y] as const,
  );

/** Waits for the chart, which comes a moment after its box. */
async function drawn(element: Locator): Promise<Locator> {
  const canvas = element.locator('canvas');
  const isDrawn = () =>
    canvas.evaluate((chart: HTMLCanvasElement) =>
      chart.getContext('2d')?.getImageData(0, 0, chart.width, chart.height).data.some(Boolean),
    );
  await expect.poll(isDrawn).toBe(true);
  return canvas;
}

test.describe('bars', () => {
  const dataSet = [100, 1, 60].map((value, index) => ({ label: `Mes ${index + 1}`, data: [value] }));
  const cleared = ['dataClick', { value: '', index: -1 }];
  const chosen = (index: number) => ['dataClick', { value: dataSet[index], index }];

  test('a tap chooses a bar however low it is, a second one or one beside it ends that', async ({ page }) => {
    const { element, raised } = await place(
      page,
      'tw-multiple-bar-graph',
      { dataSet, colors: ['teal'], enableClick: true, showYLabels: false },
      ['dataClick'],
    );
    const canvas = await drawn(element);
    const { width, height } = (await canvas.boundingBox()) ?? { width: 0, height: 0 };
    const tap = (x: number) => canvas.click({ position: { x: width * x, y: height * 0.7 } });
    expect((await colourAt(canvas, 1 / 6, 0.6)).at(3)).toBe(255);
    await tap(1 / 2);
    await expect.poll(async () => (await colourAt(canvas, 1 / 6, 0.6)).at(3)).toBe(128);
    await tap(5 / 6);
    await tap(5 / 6);
    await expect.poll(async () => (await colourAt(canvas, 1 / 6, 0.6)).at(3)).toBe(255);
    await tap(1 / 6);
    await tap(1 / 3);
    expect(await raised()).toEqual([cleared, chosen(1), chosen(2), cleared, chosen(0), cleared]);
  });

  test('new data end the choice, unless the page chooses a bar with them', async ({ page }) => {
    const { raised, set } = await place(page, 'tw-multiple-bar-graph', { preselectedBar: 1 }, ['dataClick']);
    await set({ dataSet, preselectedBar: 0 });
    await expect(page.getByRole('img')).toHaveAccessibleName('Gráfico: Mes 1 100, Mes 2 1, Mes 3 60');
    expect(await raised()).toEqual([]);
    await set({ dataSet: dataSet.slice(1), preselectedBar: -1 });
    await expect.poll(raised).toEqual([cleared]);
  });

  test('a total equals the sum of its parts', async ({ page }) => {
    await place(page, 'tw-graph-bar', {
      graphBarData: [
        { value: 0.1, label: 'Tasa' },
        { value: 1234.7, label: 'Prima' },
        { label: 'Recargo, aún sin importe' },
      ],
      currencySymbol: '€',
    });
    const name = 'Gráfico: € 1.234,80, Tasa € 0,10, Prima € 1.234,70, Recargo, aún sin importe';
    await expect(page.getByRole('img')).toHaveAccessibleName(name);
  });
});

test('amounts that came as texts are drawn like numbers', async ({ page }) => {
  const bar = async (...values: unknown[]) => {
    const graphBarData = values.map((value) => ({ value, label: 'Prima' }));
    const { element } = await place(page, 'tw-graph-bar', { graphBarData });
    return image(await drawn(element));
  };
  expect(await bar('300', '20')).toBe(await bar(300, 20));
});

test.describe('lines', () => {
  const labelsX = ['2025/01/15', '2025/02', 'Abril 2025', 'Total'];
  const chartData = [4, 8, 6, 2];

  test('larger figures that come later stay in the plot', async ({ page }) => {
    const line = (values: number[]) => ({ chartData: values, lineColor: 'teal' });
    const { element, set } = await place(page, 'tw-multi-linear-graph', {
      chartData: [line(chartData)],
      xAxisData: labelsX,
    });
    const canvas = await drawn(element);
    const before = await image(canvas);
    await set({ chartData: [line([1, 2, 3, 4])] });
    await expect.poll(() => image(canvas)).not.toBe(before);
    await set({ chartData: [line(chartData.map((value) => value * 1000))] });
    await expect.poll(() => image(canvas)).toBe(before);
  });

  test('a highlighted line fades the others, also when new ones come', async ({ page }) => {
    const line = (lineColor: string, value: number) => ({
      chartData: [value, value],
      lineColor,
      text1: lineColor,
    });
    const { element, set } = await place(page, 'tw-multi-linear-graph', {
      chartData: [line('red', 2), line('rgb(0 0 255)', 4)],
      showLegend: true,
    });
    const canvas = await drawn(element);
    const whole = await image(canvas);
    const first = element.getByRole('button', { name: 'red' });
    await first.click();
    await expect(first).toHaveAttribute('aria-pressed', 'true');
    const faded = await image(canvas);
    expect(faded).not.toBe(whole);
    await set({ chartData: [line('red', 20), line('rgb(0 0 255)', 40)] });
    await expect(element.locator('canvas')).toHaveAccessibleName(/40/);
    expect(await image(canvas)).toBe(faded);
    await first.click();
    await expect.poll(() => image(canvas)).toBe(whole);
  });

  test('a tap marks the nearest value, a finger that scrolls changes nothing', async ({ page }) => {
    const { element, raised } = await place(
      page,
      'tw-linear-graph-2',
      { chartData, labelsX, showSelectedInfo: true, selectedData: 1, unit: '%' },
      ['dataClick'],
    );
    const canvas = await drawn(element);
    await expect(element.locator('.ends')).toHaveText('01/2025Total');
    await expect(element.locator('.value, .label')).toHaveText(['8%', '02/2025']);
    const before = await image(canvas);
    const touch = await finger(page);
    await touch.down(canvas, 0.9);
    await touch.move(0, -60);
    await touch.up();
    expect(await image(canvas)).toBe(before);
    const { width = 0 } = (await canvas.boundingBox()) ?? {};
    await canvas.click({ position: { x: width * 0.6, y: 5 } });
    await expect(element.locator('.value, .label')).toHaveText(['6%', 'Abril 2025']);
    expect(await raised()).toEqual([['dataClick', { value: 6, index: 2 }]]);
  });

  test('a tap on areas tells the nearest point and its legend', async ({ page }) => {
    const { element, raised } = await place(
      page,
      'tw-area-graph',
      {
        labelsX: ['Hoy', 'Mañana'],
        fixedRent: [1, 1],
        balancedBasket: null,
        aggressiveBasket: [10, 10],
        textLegend1: 'Renta fija',
        textLegend3: 'Agresiva',
      },
      ['dataClick'],
    );
    const canvas = await drawn(element);
    await expect(element.locator('.entry')).toHaveText(['Agresiva', 'Renta fija']);
    const { width, height } = (await canvas.boundingBox()) ?? { width: 0, height: 0 };
    await canvas.click({ position: { x: width * 0.8, y: height * 0.3 } });
    await canvas.click({ position: { x: width * 0.2, y: height * 0.8 } });
    expect(await raised()).toEqual([
      ['dataClick', { value: 10, dataset: 'Agresiva', index: 1 }],
      ['dataClick', { value: 1, dataset: 'Renta fija', index: 0 }],
    ]);
  });

  test('who points at a label sees the value above it, until the pointer leaves', async ({ page }) => {
    for (const [tag, data] of [
      ['tw-linear-graph', { chartData: [4, 8] }],
      ['tw-area-graph', { fixedRent: [4, 8] }],
    ] as const) {
      const { element } = await place(page, tag, { ...data, labelsX: ['Hoy', 'Mañana'] });
      const canvas = await drawn(element);
      const before = await image(canvas);
      const { width, height } = (await canvas.boundingBox()) ?? { width: 0, height: 0 };
      await canvas.hover({ position: { x: width - 40, y: 40 } });
      await expect.poll(() => image(canvas)).not.toBe(before);
      const second = await image(canvas);
      await page.mouse.move(0, 0);
      await expect.poll(() => image(canvas)).toBe(before);
      await canvas.hover({ position: { x: width - 40, y: height - 10 } });
      await expect.poll(() => image(canvas)).toBe(second);
    }
  });

  test('a chart that moves to another place is drawn there too', async ({ page }) => {
    const { element } = await place(page, 'tw-linear-graph', { chartData, labelsX });
    const before = await image(await drawn(element));
    await element.evaluate((chart) => chart.parentElement?.prepend(chart));
    expect(await image(await drawn(element))).toBe(before);
  });
});

test('a page is printed with the charts that nobody has scrolled to', async ({ page }) => {
  const { element } = await place(page, 'tw-linear-graph', {
    chartData: [{ data: [1, 2] }],
    style: 'display: block; margin-top: 3000px',
  });
  await page.evaluate(() => dispatchEvent(new Event('beforeprint')));
  await drawn(element);
});

test('a chart is whole on paper that is narrower than the window', async ({ page }) => {
  const { element } = await place(page, 'tw-linear-graph', { chartData: [1, 2] });
  const canvas = await drawn(element);
  await page.emulateMedia({ media: 'print' });
  // Paper has its width at once, and no chart is drawn anew for it.
  const width = await canvas.evaluate((drawing) => {
    document.body.style.width = '200px';
    return drawing.clientWidth;
  });
  expect(width).toBeLessThan(200);
});

test('a chart that no longer fits on a sheet of paper stands on the next one', async ({ page }) => {
  const stage = { value: 1, titleText: 'Visitas' };
  for (const [tag, data] of [
    ['tw-linear-graph', { chartData: [1, 2] }],
    ['tw-half-pie-chart', { graphValue: 20, descriptionTitle: 'Riesgo' }],
    ['tw-funnel-graph', { legendData: [stage, stage] }],
  ] as const) {
    const { element } = await place(page, tag, data);
    // Columns break as sheets do.
    const pieces = await element.evaluate((chart) => {
      const sheets = document.createElement('div');
      sheets.style.cssText = 'columns: 2; column-fill: auto; width: 700px; height: 400px';
      const before = document.createElement('div');
      before.style.height = '300px';
      chart.replaceWith(sheets);
      sheets.append(before, chart);
      return chart.getClientRects().length;
    });
    expect(pieces, tag).toBe(1);
  }
});

test('only pages with bars or lines load what draws them', async ({ page }) => {
  const loads = async (tag: string): Promise<boolean> => {
    const codes: Promise<string>[] = [];
    page.on('response', (response) => {
      if (response.url().endsWith('.js')) codes.push(response.text());
    });
    await place(page, tag);
    page.removeAllListeners('response');
    return (await Promise.all(codes)).some((code) => code.includes('datasetElementType'));
  };
  expect([await loads('tw-legend'), await loads('tw-area-graph')]).toEqual([false, true]);
});
