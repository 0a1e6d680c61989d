import { expect, place, test } from './bench.ts';
import { samplesOf } from '../../components/showcase/samples.ts';

test('nothing on the page moves when the code of a tag arrives', async ({ page }) => {
  const tags = {
    'tw-bottom-navigation-bar': {
      navigationItems: [{ text: 'Tareas', icon: 'tab-menu02-home', destination: '', highlighted: true }],
    },
    'tw-link-with-icon': { title: 'Ver todas', icon: 'add-circle', iconsize: true },
    'tw-primary-button': { text: 'Reportar', big: true, redButton: true },
    'tw-progress-bar': { padding: true, topLeftLabel: 'Tareas completadas', progressBar: 40 },
  };
  const heights = () =>
    page.locator('main > *').evaluateAll((elements) => elements.map(({ clientHeight }) => clientHeight));
  let before: number[] = [];
  await page.route('**/tidewell.esm.js', async (route) => {
    await page.evaluate((given) => {
      for (const [tag, properties] of Object.entries(given)) {
        document.querySelector('main')?.append(Object.assign(document.createElement(tag), properties));
      }
    }, tags);
    before = await heights();
    await route.continue();
  });
  await page.goto('/showcase?tag=none');
  await page.locator('main > .hydrated').nth(3).waitFor();
  expect(await heights()).toEqual(before);
  expect(Math.min(...before)).toBeGreaterThan(20);
});

test('content for certain sizes comes and goes with the size of the window', async ({ page }) => {
  const { element } = await place(page, 'tw-responsive', { breakpoints: ['L', 'XL'] });
  await element.evaluate((wrapper) => wrapper.append('Para ventanas anchas'));
  for (const [width, visible] of [
    [991, false],
    [992, true],
    [767, false],
  ] as const) {
    await page.setViewportSize({ width, height: 600 });
    await expect(element.locator('slot')).toHaveCount(visible ? 1 : 0);
  }
});

test('a card has a width in a flex row, and widens no narrow column', async ({ page }) => {
  for (const tag of [
    'tw-title-switch',
    'tw-to-do-card',
    'tw-contextual-notification',
    'tw-date',
    'tw-distribution-bar-graph',
    'tw-hour-picker',
    'tw-legend-sector-graph',
    'tw-linear-graph',
    'tw-semicircle-chart',
    'tw-sliding-range',
  ]) {
    const samples = await samplesOf(tag);
    const { element } = await place(page, tag, samples[0]?.properties);
    const widthIn = (style: string) =>
      element.evaluate((placed, given) => {
        placed.parentElement!.style = given;
        return placed.clientWidth;
      }, style);
    expect(await widthIn('display: flex'), tag).toBeGreaterThan(300);
    expect(await widthIn('width: min-content'), tag).toBeLessThan(180);
  }
});

test('what the page lays over the lower edge of a card keeps its width', async ({ page }) => {
  const { element } = await place(page, 'tw-timer-card');
  const widths = await element.evaluate((card) => {
    card.parentElement!.style.width = '250px';
    card.insertAdjacentHTML('afterend', '<div style="display: flow-root; margin-top: -10px">Texto</div>');
    return [card.nextElementSibling!.clientWidth, card.clientWidth];
  });
  expect(widths[0]).toBe(widths[1]);
});

test('a row that the page turns into a flex container does not scroll sideways', async ({ page }) => {
  const { element } = await place(page, 'tw-list-item-8');
  for (const style of ['display: flex', 'display: flex; justify-content: center']) {
    await element.evaluate((row, given) => (row.style = given), style);
    expect(await element.evaluate((row) => row.scrollWidth - row.clientWidth), style).toBe(0);
  }
});

test('beside a long text a tag keeps a width of which four fit side by side', async ({ page }) => {
  for (const tag of ['tw-swiper', 'tw-progress-bar', 'tw-sliding-range']) {
    const { element } = await place(page, tag);
    const share = await element.evaluate((placed) => {
      const row = placed.parentElement!;
      row.style = 'display: flex';
      row.prepend('Un texto largo '.repeat(40));
      placed.style.flex = '1';
      return placed.clientWidth / row.clientWidth;
    });
    expect(share, tag).toBeGreaterThan(0.1);
    expect(share, tag).toBeLessThan(0.25);
  }
});

test('columns share a row equally, whatever they hold', async ({ page }) => {
  const { element } = await place(page, 'tw-divider');
  const shares = await element.evaluate(({ shadowRoot }) => {
    const row = document.createElement('div');
    row.className = 'row';
    row.innerHTML = ['a', 'Responsabilidad'.repeat(9), 'c']
      .map((text) => `<div class="col-xs">${text}</div>`)
      .join('');
    shadowRoot?.append(row);
    return [...row.children].map((column) => (column.clientWidth / row.clientWidth).toFixed(2));
  });
  expect(shares).toEqual(['0.33', '0.33', '0.33']);
});

test('the progress bar fills by its share, never beyond its end', async ({ page }) => {
  const { element, set } = await place(page, 'tw-progress-bar', { progressBar: 50 });
  for (const [progressBar, share] of [
    [50, 0.5],
    [150, 1],
    [undefined, 0],
  ] as const) {
    await set({ progressBar });
    await expect
      .poll(() =>
        element.evaluate(({ shadowRoot }) => {
          const width = (part: string) => shadowRoot?.querySelector(part)?.getBoundingClientRect().width ?? 0;
          return width('.fill') / width('.track');
        }),
      )
      .toBe(share);
  }
});

test('the main button takes its colours only with a size, and is pale while disabled', async ({ page }) => {
  const { element, set, raised } = await place(page, 'tw-primary-button', { redButton: true }, [
    'buttonClicked',
  ]);
  const button = element.locator('button');
  await expect(button).toHaveCSS('background-color', 'rgba(0, 0, 0, 0)');
  await set({ big: true });
  await expect(button).toHaveCSS('background-color', 'rgb(197, 40, 28)');
  await set({ disabled: true });
  await expect(button).toHaveCSS('opacity', '0.4');
  await button.click({ force: true });
  expect(await raised()).toEqual([]);
});

test('a badge keeps its text in the pill, however long it is', async ({ page }) => {
  const badgeText = 'Multirriesgo de comunidades de propietarios con garantía ampliada de daños por agua';
  const { element, set } = await place(page, 'tw-badge', { badgeText, backgroundColor: 'red' });
  const isInside = () =>
    element.evaluate(({ shadowRoot }) => {
      const [pill, text] = ['.badge-container', '.badge-text'].map((part) =>
        shadowRoot!.querySelector(part)!.getBoundingClientRect(),
      ) as [DOMRect, DOMRect];
      return text.right <= pill.right && text.bottom <= pill.bottom && pill.right <= innerWidth;
    });
  expect(await isInside()).toBe(true);
  const whole = await element.boundingBox();
  await set({ isEllipsisActive: true });
  await expect.poll(async () => (await element.boundingBox())!.height).toBeLessThan(whole!.height);
  expect(await isInside()).toBe(true);
});
