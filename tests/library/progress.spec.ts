import type { Locator } from '@playwright/test';
import { expect, place, test } from './bench.ts';

/** Where parts of a tag begin and end, as shares of the width of another part. */
const extents = (element: Locator, part: string, whole: string) =>
  element.evaluate(
    ({ shadowRoot }, [part, whole]) => {
      shadowRoot!.getAnimations().forEach((motion) => motion.finish());
      const { left, width } = shadowRoot!.querySelector(whole)!.getBoundingClientRect();
      return [...shadowRoot!.querySelectorAll(part)].map((found) => {
        const box = found.getBoundingClientRect();
        return [box.left, box.right].map((x) => Number(((x - left) / width).toFixed(2)));
      });
    },
    [part, whole] as const,
  );

test('the halves of a comparison mirror each other, each with its total', async ({ page }) => {
  const red = { color: 'red', value: '33.3' };
  const blue = { color: 'blue', value: 33.3 };
  const { element } = await place(page, 'tw-card-comparison', {
    leftDataSet: [red, blue, blue],
    rightDataSet: [red, blue, blue],
    isLeftLabelPresent: true,
    isRightLabelPresent: true,
  });
  await expect(element.locator('.totals')).toHaveText(['99.9%99.9%99.9%', '99.9%99.9%99.9%']);
  const parts = await extents(element, '.part', '.halves');
  const mirrored = parts.slice(3).map(([start = 0, end = 0]) => [1 - end, 1 - start]);
  expect(mirrored.flat().map((x) => x.toFixed(2))).toEqual(
    parts
      .slice(0, 3)
      .flat()
      .map((x) => x.toFixed(2)),
  );
});

test('milestones lie on the bar by time or by value, and none on another', async ({ page }) => {
  const { element, set } = await place(page, 'tw-progress-bar-2');
  const dates = (...all: string[]) => all.map((date) => ({ label: 'Hito', value: '', date }));
  const values = (...all: number[]) => all.map((value) => ({ label: 'Hito', value }));
  for (const [milestone, expected, text] of [
    [dates('2021-01-01', '2021/01/11', '2021-01-31'), [0.01, 0.33, 0.95], '2. Hito 01/2021'],
    [values(0, 50, 50), [0.01, 0.5, 0.95], '2. Hito 50'],
    [
      dates('2021-01-01', '2021-01-02', '2022-01-01', '2022-01-01'),
      [0.01, 0.04, 0.91, 0.95],
      '2. Hito 01/2021',
    ],
    [dates('2021-01-01', '2021-01-01'), [0.01, 0.04], '2. Hito 01/2021'],
  ] as const) {
    const valueProgress = [1, 1, 1, undefined].map((value) => ({ label: 'Parte', value, color: 'red' }));
    await set({ milestoneObject: [{ milestone, valueProgress }] });
    await expect(element.locator('.milestone').nth(1)).toHaveText(text);
    const starts = async () => (await extents(element, '.point', '.plan')).map(([start]) => start);
    await expect.poll(starts).toEqual(expected);
    await expect(element.locator('.share')).toHaveText(['33', '33', '33', '0']);
  }
  await set({ formatDate: 'MMMM' });
  await expect(element.locator('.milestone').first()).toHaveText('1. Hito enero');
});

for (const [properties, reports] of [
  [{}, ['closed', 'open']],
  [{ hasArrow: true, isAnimationBlocked: true }, ['open', 'closed']],
  [{ isAnimationBlocked: true }, []],
] as const) {
  test(`the figures of a target with ${JSON.stringify(properties)} report ${reports.join(', ') || 'nothing'}`, async ({
    page,
  }) => {
    const figures = { currentValue: '2.800 €', maxValue: '4.000 €' };
    const target = await place(page, 'tw-performance-progress-bar', { ...figures, ...properties }, [
      'arrowClick',
    ]);
    for (let tap = 0; tap < 2; tap++) await target.element.locator('.box').tap();
    expect(await target.raised()).toEqual(reports.map((report) => ['arrowClick', report]));
    await expect(target.element.getByText('2.800 €')).toHaveCount('hasArrow' in properties ? 0 : 1);
  });
}

test('a stepper shows where the process is, in small windows with the steps around it', async ({ page }) => {
  const { element, set } = await place(page, 'tw-progress-bar-3');
  const [done, active, open] = [{ status: 'compiled' }, { status: 'active' }, {}];
  for (const [width, statuses, label, looks] of [
    [390, [done, done, active, open, open], '3/5 c', 'done, current, open'],
    [800, [done, done, active, open, open], '3/5 c', 'done, done, current, open, open'],
    [800, [open, active, open, done, open], '2/5 b', 'done, current, done, done, open'],
    [390, [open, open, open, open], '1/4 a', 'current, open, open'],
    [390, [done, done, done, done], '4/4 d', 'done, done, current'],
    [390, [done, open, open], '2/3 b', 'done, current, open'],
  ] as const) {
    await page.setViewportSize({ width, height: 800 });
    const steps = statuses.map((step, id) => ({ ...step, id, text: 'abcde'[id] }));
    await set({ steps });
    await expect(element.locator('.label')).toHaveText(label);
    const shown = () =>
      element
        .locator('.step')
        .evaluateAll((all) =>
          all.map(({ classList }) => ['current', 'done'].find((look) => classList.contains(look)) ?? 'open'),
        );
    await expect.poll(async () => (await shown()).join(', ')).toBe(looks);
  }
});

test('the texts of two to ten steps stand at their dots, none on another', async ({ page }) => {
  const names = ['Solicitud', 'Documentación del siniestro', 'Valoración', 'Aceptación de la oferta', 'Pago'];
  const { element, set } = await place(page, 'tw-progress-bar-4', { steps: [{}] });
  for (const [rootFont, counts] of [
    ['16px', [2, 3, 5, 10]],
    ['32px', [2, 4, 10]],
  ] as const) {
    await page.evaluate((size) => (document.documentElement.style.fontSize = size), rootFont);
    for (const count of counts) {
      const steps = Array.from({ length: count }, (_, id) => ({
        id,
        topText: names[id % 5],
        bottomText: `Paso ${id}`,
        status: id === count - 2 ? 'active' : '',
      }));
      await set({ steps });
      await expect(element.locator('.dot')).toHaveCount(count);
      await expect(element.locator('.current > .dot')).toBeInViewport();
      const dots = await extents(element, '.dot', '.dots');
      for (const row of ['.texts:first-child', '.texts:last-child']) {
        const texts = await extents(element, `${row} .text`, '.dots');
        texts.forEach(([start = 0, end = 0], index) => {
          const [left = 0, right = 0] = dots[index] ?? [];
          expect(start, `${count} steps, text ${index}`).toBeLessThanOrEqual(left + 0.01);
          expect(end, `${count} steps, text ${index}`).toBeGreaterThanOrEqual(right - 0.01);
          expect(start, `${count} steps, text ${index}`).toBeGreaterThan(texts[index - 1]?.[1] ?? -1);
        });
      }
    }
  }
});

test('a step without a text leaves the others at their places', async ({ page }) => {
  const steps = Array.from({ length: 4 }, () => ({ hasTopText: true, topText: 'Revisión' }));
  const { element, set } = await place(page, 'tw-step-wizard', { steps });
  const places = await extents(element, '.text', '.dots');
  for (const missing of steps.keys()) {
    await set({ steps: steps.with(missing, { hasTopText: false, topText: '' }) });
    await expect(element.locator('.text')).toHaveCount(3);
    const left = places.toSpliced(missing, 1).map((extent) => extent.map((x) => expect.closeTo(x, 1)));
    expect(await extents(element, '.text', '.dots')).toEqual(left);
  }
  const long = { hasTopText: true, topText: 'Documentación pendiente de la firma del cliente' };
  await set({ steps: [long, {}, {}, long, {}] });
  await expect(element.locator('.text')).toHaveCount(2);
  const [[, end]] = await extents(element, '.text', '.dots');
  expect(end, 'half of the row for each of two').toBeCloseTo(0.48, 1);
});

test('the history of a claim folds the steps behind it, until a tap', async ({ page }) => {
  const { element, set, get } = await place(page, 'tw-claim-stepper', { showHiddenText: '…' });
  const statuses = ['completed', 'completed', 'current', 'uncompleted'];
  for (const [stepsHidden, reached, topDown, titles] of [
    ['also-first', 2, false, '3 2 …'],
    ['not-first', 2, false, '3 2 … 0'],
    ['not-first', 2, true, '0 … 2 3'],
    ['not-first', 1, true, '0 … 1 2 3'],
    ['also-first', 0, true, '0 1 2 3'],
    [null, 2, false, '3 2 1 0'],
  ] as const) {
    const claims = statuses.map((_, index) => ({
      titleClaimText: String(index),
      status: index < reached ? 'completed' : index === reached ? 'current' : 'uncompleted',
    }));
    await set({ claims, stepsHidden, isOrderFromBottomToTop: !topDown });
    await expect(element.locator('.title')).toHaveText(titles.split(' '));
  }
  await set({ stepsHidden: 'also-first' });
  await element.getByRole('button', { name: '…' }).tap();
  await expect(element.locator('.title')).toHaveCount(4);
  expect(await get('stepsHidden')).toBeNull();
});

test('the card of a claim marks how far it has come', async ({ page }) => {
  const { element, set, get } = await place(page, 'tw-claim-recap');
  for (const [count, active, current, marked, dots] of [
    [4, [], [], '*...', 4],
    [5, [], [3], '---*.', 5],
    [7, [0, 1, 2, 3, 4, 5], [2], '--*---.', 7],
    [6, [], [1, 4], '----*.', 6],
    [9, [], [4], '----*....', 3],
    [9, [], [8], '--------*', 2],
  ] as const) {
    const progressBar = Array.from({ length: count }, (_, index) => ({
      active: (active as readonly number[]).includes(index),
      current: (current as readonly number[]).includes(index),
    }));
    await set({ progressBar });
    await expect(element.locator('.dot')).toHaveCount(dots);
    const steps = (await get('progressBar')) as { active: boolean; current: boolean }[];
    expect(steps.map((step) => (step.current ? '*' : step.active ? '-' : '.')).join('')).toBe(marked);
  }
});

test('a tap on the card of a claim reports what was hit, and then the card', async ({ page }) => {
  const events = ['emitCardClick', 'emitBadgeClick', 'emitLeftIconClick', 'emitButtonClick', 'click'];
  const properties = { titleText: 'Daños por agua', badgeText: 'En curso', buttonText: 'Enviar' };
  const { element, raised } = await place(page, 'tw-claim-recap', properties, events);
  for (const part of ['.title', '.badge', '.main > .icon', 'tw-primary-button button']) {
    await element.locator(part).tap();
  }
  expect((await raised()).map(([event]) => event)).toEqual([
    'emitCardClick',
    'emitBadgeClick',
    'emitLeftIconClick',
    'emitCardClick',
    'emitButtonClick',
    'emitCardClick',
  ]);
});

test("the ring of a trip's summary follows the window", async ({ page }) => {
  const { element, set } = await place(page, 'tw-summary-details', {
    widthCanvas: 100,
    timeSpentOnTravel: '1:5:3',
  });
  await expect(element.locator('.time')).toHaveText('01:05:03');
  for (const [width, ring] of [
    [1200, 110],
    [400, 50],
    [800, undefined],
  ] as const) {
    await page.setViewportSize({ width, height: 800 });
    await expect(element.locator('tw-doughnut-graph')).toHaveJSProperty('widthCanvas', ring);
  }
  await page.setViewportSize({ width: 430, height: 800 });
  expect((await element.boundingBox())?.height, 'one row').toBe(104);
  await set({ heightCanvas: 100 });
  await expect
    .poll(async () => (await element.locator('.ring').boundingBox())?.width, 'as large as the page wants it')
    .toBe(100);
});

test('those who want less motion see each change at once, and code still hears where a motion ends', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const { element } = await place(page, 'tw-completion-bar', { barValue: 10, belowTextsActive: true });
  const seen = await element.evaluate(
    async (bar, values) => {
      const [texts, part] = ['.texts', '.part'].map((name) =>
        bar.shadowRoot!.querySelector<HTMLElement>(name)!,
      );
      texts.style.opacity = '0.5';
      const ended = new Promise<string>((resolve) => {
        part.addEventListener('transitionend', ({ propertyName }) => resolve(propertyName));
      });
      Object.assign(bar, values);
      return [getComputedStyle(texts).opacity, await ended];
    },
    { barValue: 50 },
  );
  expect(seen).toEqual(['0.5', 'width']);
  await page.emulateMedia({ reducedMotion: null });
});
