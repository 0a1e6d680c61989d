import { expect, place, test } from './bench.ts';

test('a property set before the tag is defined shows afterwards', async ({ page }) => {
  await page.route('**/tidewell.esm.js', async (route) => {
    await expect(page.locator('tw-badge').first()).toBeAttached();
    await route.continue();
  });
  await page.goto('/showcase?tag=tw-badge');
  await expect(page.getByText('Vencida')).toBeVisible();
});

test('a tag whose code fails to load once draws after all', async ({ page }) => {
  let failures = 0;
  await page.route(/entry\.js/, (route) => (failures++ === 0 ? route.abort() : route.continue()));
  await page.goto('/showcase?tag=tw-badge');
  await expect(page.getByText('Vencida')).toBeVisible({ timeout: 15_000 });
  expect(failures).toBeGreaterThan(1);
});

test('tags whose code was asked for while the server was away draw once it is back', async ({ page }) => {
  await page.goto('/showcase?tag=none');
  await page.waitForFunction(() => customElements.get('tw-badge'));
  const files: string[] = [];
  await page.route(/\.js/, (route) => {
    // The runtime itself gives up after three tries, which take it five seconds.
    files.push(route.request().url());
    return files.length < 6 ? route.fulfill({ status: 503 }) : route.continue();
  });
  await page.evaluate(() => {
    const tags = ['tw-badge', 'tw-divider'].map((tag) => document.createElement(tag));
    document.querySelector('main')?.append(...tags);
  });
  await expect(page.locator('tw-badge.hydrated, tw-divider.hydrated')).toHaveCount(2, { timeout: 20_000 });
});

test('the widest size class that applies decides a column, and no row is wider than its container', async ({
  page,
}) => {
  const { element } = await place(page, 'tw-divider');
  await element.evaluate(({ shadowRoot }) => {
    if (shadowRoot) shadowRoot.innerHTML += '<div class="row"><i class="col-xs-6 col-lg-12"></i></div>';
  });
  const shares = [];
  for (const width of [991, 992]) {
    await page.setViewportSize({ width, height: 600 });
    shares.push(
      await element.evaluate((host) => {
        const [row, column] = host.shadowRoot?.querySelectorAll('.row, .row > *') ?? [];
        const widths = [column, row, host].map((part) => part?.getBoundingClientRect().width ?? 0);
        return widths.map((part) => part / (widths[2] ?? 1));
      }),
    );
  }
  expect(shares).toEqual([
    [0.5, 1, 1],
    [1, 1, 1],
  ]);
});

test('the styles of tags without a shadow root leave the page as it is', async ({ page }) => {
  await page.goto('/showcase?tag=none');
  const looks = () =>
    page.evaluate(() => {
      const tags = ['p', 'button', 'input', 'label', 'ul', 'i', 'h3'];
      const elements = tags.map((tag) => document.body.appendChild(document.createElement(tag)));
      const found = elements.map((element) => {
        const { margin, padding, border, font, listStyle, display } = getComputedStyle(element);
        element.remove();
        return [margin, padding, border, font, listStyle, display];
      });
      return found;
    });
  const before = await looks();
  await page.evaluate(() =>
    document.body.append(
      ...['tw-input', 'tw-tooltip', 'tw-ionicon'].map((tag) => document.createElement(tag)),
    ),
  );
  await expect(page.locator('tw-input.hydrated, tw-tooltip.hydrated, tw-ionicon.hydrated')).toHaveCount(3);
  expect(await looks()).toEqual(before);
});
