import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger, swipe } from './finger.ts';

test.describe('product tabs', () => {
  const off = { notificationCounter: { on: false, counter: 0 }, notificationIcon: { on: false, icon: '' } };
  const iconsTab = ['Hogar', 'Auto', null, 'Vida'].map((labelName) => ({
    iconName: 'f14-my-coverage-w.svg',
    labelName,
    ...off,
  }));

  const isInTheMiddle = (tab: Locator) =>
    expect
      .poll(() =>
        tab.evaluate((button) => {
          const { left, right } = button.getBoundingClientRect();
          const bar = button.closest('.bar')!.getBoundingClientRect();
          return Math.abs(left + right - bar.left - bar.right) < 2;
        }),
      )
      .toBe(true);

  test('bring the tapped one to the middle and report it once', async ({ page }) => {
    const { element, call, raised } = await place(page, 'tw-horizontal-product-tabs', { iconsTab }, [
      'indexIconActive',
    ]);
    const tabs = element.getByRole('button');
    await isInTheMiddle(tabs.first());
    await tabs.nth(1).tap();
    await isInTheMiddle(tabs.nth(1));
    await call('swipeSlider', 3);
    await isInTheMiddle(tabs.nth(3));
    expect(await raised()).toEqual([['indexIconActive', 1]]);
  });

  test('come into sight when the keyboard reaches them', async ({ page }) => {
    const { element, raised } = await place(page, 'tw-horizontal-product-tabs', { iconsTab }, [
      'indexIconActive',
    ]);
    const tabs = element.getByRole('button');
    for (let index = 0; index < 4; index++) await page.keyboard.press('Tab');
    await isInTheMiddle(tabs.last());
    await page.keyboard.press('Tab');
    await isInTheMiddle(tabs.first());
    expect(await raised()).toEqual([]);
  });

  test('stay in sight in a box that scrolls, and a finger that scrolls it chooses none', async ({ page }) => {
    const { element, raised } = await place(page, 'tw-horizontal-product-tabs', { iconsTab }, [
      'indexIconActive',
    ]);
    await element.evaluate((tabs) => {
      const box = document.createElement('div');
      box.style.cssText = 'height: 300px; overflow-y: auto';
      const page = document.createElement('div');
      page.style.height = '900px';
      tabs.replaceWith(box);
      box.append(tabs, page);
    });
    const effect = element.and(page.locator('.animation-effect'));
    await expect(effect).toHaveCount(0);
    const thumb = await finger(page);
    await thumb.down(element.getByRole('button').nth(1));
    await thumb.move(0, -20);
    await thumb.move(0, -60);
    await thumb.up();
    await expect(effect).toHaveCount(1);
    await expect(element.getByRole('button').first()).toBeInViewport();
    expect(await raised()).toEqual([]);
  });
});

test.describe('tab menu', () => {
  const tabs = (...labels: string[]) =>
    labels.map((label, index) => ({ id: 101 + index, label, active: index === 0 }));

  test('moves to the tapped tab, whatever its id', async ({ page }) => {
    const names = ['Resumen', 'Coberturas', 'Recibos', 'Siniestros', 'Documentos', 'Agente'];
    const { element, set, raised } = await place(page, 'tw-horizontal-tab-menu', {}, ['onClick']);
    await set({ tabs: tabs(...names) });
    const tab = (name: string) => element.getByRole('button', { name });
    await tab('Coberturas').tap();
    await expect(tab('Recibos')).toBeInViewport({ ratio: 1 });
    await expect(tab('Coberturas')).toBeInViewport({ ratio: 1 });
    await expect(element.locator('.selected')).toHaveText('Coberturas');
    expect(await raised()).toEqual([['onClick', { id: 102, label: 'Coberturas', active: false }]]);
  });

  test('lists its tabs in a narrow column of a large window', async ({ page }) => {
    await page.setViewportSize({ width: 1200, height: 800 });
    const { element } = await place(page, 'tw-horizontal-tab-menu', { tabs: tabs('A', 'B', 'C', 'D') });
    const top = (index: number) =>
      element
        .getByRole('button')
        .nth(index)
        .evaluate((tab: HTMLElement) => tab.offsetTop);
    expect(await top(3)).toBe(await top(0));
    await element.evaluate((menu) => (menu.style.width = '386px'));
    await expect.poll(async () => (await top(3)) - (await top(0))).toBeGreaterThan(200);
  });
});

test.describe('filter chips', () => {
  const chips = (...texts: string[]) => texts.map((text) => ({ text, active: false }));
  const seen = (page: Page) => page.locator('tw-filter .cell:not(.unseen) > .filter-item');

  test('that have no room in a large window wait behind "More", also when they come late', async ({
    page,
  }) => {
    await page.setViewportSize({ width: 1100, height: 800 });
    const { element, set, raised } = await place(page, 'tw-filter', {}, ['selectedFilter', 'selectedMore']);
    await element.evaluate((filter) => (filter.style.width = '400px'));
    await set({ filters: chips('Hogar', 'Auto', 'Comunidades', 'Salud', 'Vida', 'Decesos', 'Viajes') });
    await expect(seen(page)).toHaveText(['Hogar', 'Auto', 'More']);
    const chip = (name: string) => element.getByRole('button', { name });
    await chip('More').click();
    await chip('Vida').click();
    await expect(chip('Vida')).toHaveAttribute('aria-pressed', 'true');
    await chip('Hogar').click();
    await expect(chip('Vida')).toHaveCount(0);
    expect((await raised()).map(([event]) => event)).toEqual([
      'selectedMore',
      'selectedFilter',
      'selectedFilter',
    ]);
    await element.evaluate((filter) => (filter.style.width = '900px'));
    await expect(seen(page)).toHaveCount(6);
  });
});

test('the agent shown in a header is the selected one, also when the page starts with another', async ({
  page,
}) => {
  const { element, set, get, raised } = await place(page, 'tw-hero-header', {}, ['agentClick']);
  const selected = async () =>
    ((await get('agentsImage')) as { name: string; selected: boolean }[])
      .filter((agent) => agent.selected)
      .map(({ name }) => name);
  await set({
    startIndex: 1,
    agentsImage: ['Ana', 'Omar', 'Inés'].map((name) => ({ name, agentIcons: [] })),
  });
  await expect.poll(selected).toEqual(['Omar']);
  await set({ startIndex: 0 });
  await expect.poll(selected).toEqual(['Ana']);
  await expect(element.getByText('Ana')).toBeInViewport();
  const next = element.getByRole('button', { name: 'Siguiente' });
  await next.click();
  await expect.poll(selected).toEqual(['Omar']);
  await next.click();
  await expect.poll(selected).toEqual(['Inés']);
  expect(await raised()).toMatchObject([
    ['agentClick', { name: 'Omar' }],
    ['agentClick', { name: 'Inés' }],
  ]);
});

test('a header stays at its agent when the page starts with one that is not there', async ({ page }) => {
  const agentsImage = ['Ana', 'Omar'].map((name) => ({ name, agentIcons: [] }));
  const { element, set, get } = await place(page, 'tw-hero-header', { agentsImage, startIndex: -1 });
  expect(await get('agentsImage')).toMatchObject([{ selected: true }, { selected: false }]);
  await set({ startIndex: 1 });
  await expect(element.getByText('Omar')).toBeInViewport();
  await set({ startIndex: -1 });
  await page.waitForTimeout(300);
  await expect(element.getByText('Omar')).toBeInViewport();
});

test('quick steps between agents end at the last one, also where the page sends each back late', async ({
  page,
}) => {
  const agentsImage = ['Ana', 'Omar'].map((name) => ({ name, agentIcons: [] }));
  const { element, set, raised } = await place(page, 'tw-hero-header', { agentsImage }, ['agentClick']);
  await element.evaluate((header) => {
    header.addEventListener('agentClick', ({ detail }: CustomEventInit<{ name: string }>) => {
      setTimeout(() => Object.assign(header, { startIndex: detail!.name === 'Omar' ? 1 : 0 }), 800);
    });
  });
  for (const name of ['Siguiente', 'Anterior', 'Siguiente']) {
    await element.getByRole('button', { name }).click();
  }
  await page.waitForTimeout(1500);
  await expect(element.getByText('Omar')).toBeInViewport();
  // Other agents start where the page says.
  await set({ agentsImage: ['Eva', 'Leo'].map((name) => ({ name, agentIcons: [] })), startIndex: 0 });
  await expect(element.getByText('Eva')).toBeInViewport();
  expect(await raised()).toHaveLength(3);
});

test('other titles start where the page says, which keeps the place of the one shown', async ({ page }) => {
  const titles = (...colours: string[]) => colours.map((title) => ({ title, arrowColor: title }));
  const { element, set, raised } = await place(
    page,
    'tw-title-switch',
    // There is no such title: the first one shows.
    { switchTitleItems: titles('red', 'green'), startingSlide: 5 },
    ['slideChange'],
  );
  await element.evaluate((header) => {
    header.addEventListener('slideChange', ({ detail }: CustomEventInit<number>) => {
      Object.assign(header, { startingSlide: detail });
    });
  });
  const arrow = element.locator('tw-ionicon').first();
  await expect(arrow).toHaveJSProperty('color', 'red');
  await swipe(page, element, -200);
  // Whoever turns the phone meanwhile is told all the same.
  await page.setViewportSize({ width: 800, height: 390 });
  await expect(arrow).toHaveJSProperty('color', 'green');
  await set({ switchTitleItems: titles('white', 'grey'), startingSlide: 0 });
  await expect(element.getByText('white')).toBeInViewport();
  await expect(arrow).toHaveJSProperty('color', 'white');
  expect(await raised()).toEqual([['slideChange', 1]]);
});

test('a shorter list leaves no agent or title selected that is gone', async ({ page }) => {
  const named = (...names: string[]) =>
    names.map((name) => ({ name, title: name, arrowColor: name, agentIcons: [] }));
  const header = await place(page, 'tw-hero-header', { agentsImage: named('red', 'green', 'blue') }, [
    'agentClick',
  ]);
  const next = header.element.getByRole('button', { name: 'Siguiente' });
  await next.click();
  await next.click();
  await expect.poll(header.raised).toHaveLength(2);
  await header.set({ agentsImage: named('black') });
  await expect.poll(() => header.get('agentsImage')).toMatchObject([{ selected: true }]);
  await header.set({ agentsImage: named('white', 'grey', 'pink') });
  await expect.poll(() => header.get('agentsImage')).toMatchObject([{ selected: true }, {}, {}]);
  expect(await header.raised()).toHaveLength(2);

  const titles = await place(page, 'tw-title-switch', { switchTitleItems: named('red', 'green', 'blue') }, [
    'slideChange',
  ]);
  const thumb = await finger(page);
  for (const count of [1, 2]) {
    await thumb.down(titles.element);
    await thumb.move(-200);
    await thumb.up();
    await expect.poll(titles.raised).toHaveLength(count);
  }
  await titles.set({ switchTitleItems: named('white', 'grey') });
  await expect(titles.element.locator('tw-ionicon').first()).toHaveJSProperty('color', 'grey');
});

test.describe('with large text', () => {
  const large = (page: Page) => page.addStyleTag({ content: 'html { font-size: 32px !important }' });

  test('quick actions show whole words, and hide nothing of the header that they hang on', async ({
    page,
  }) => {
    await page.setViewportSize({ width: 360, height: 800 });
    const ctas = ['Llamar', 'Dar un parte', 'Escribir'].map((text, id) => ({ id, text, icon: '' }));
    const { element } = await place(page, 'tw-hero-header', {
      agentsImage: [{ name: 'Ana', agentIcons: [], badge: true, badgeTitle: 'Disponible' }],
      isCtaConfiguration: true,
      ctas,
    });
    await large(page);
    const lines = (text: string) =>
      element
        .getByText(text)
        .evaluate((label) => label.clientHeight / parseFloat(getComputedStyle(label).lineHeight));
    await expect.poll(() => lines('Llamar')).toBeCloseTo(1);
    expect(await lines('Escribir')).toBeCloseTo(1);
    const badge = await element.getByText('Disponible').boundingBox();
    const bar = await element.locator('tw-quick-action-bar').boundingBox();
    expect(bar!.y).toBeGreaterThan(badge!.y + badge!.height);
  });

  test('a long page title leaves the way back its name', async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 800 });
    const { element } = await place(page, 'tw-breadcrumbs', {
      breadcrumbs: ['Hogar', 'Multirriesgo de comunidades de propietarios'],
    });
    await large(page);
    const cut = () => element.getByText('Hogar').evaluate((text) => text.scrollWidth - text.clientWidth);
    await expect.poll(cut).toBe(0);
    await expect(element.getByText('Hogar')).toBeVisible();
  });
});

test('quick actions shimmer while they load, also when the page says so late', async ({ page }) => {
  const { element, set } = await place(page, 'tw-quick-action-bar');
  await set({ isLazyLoadingActive: true, isCtaAnimationPresent: true });
  await expect(element.locator('tw-label-skeleton')).toHaveCount(3);
  await set({ isLazyLoadingActive: false, ctas: [{ id: 1, icon: '', text: 'Llamar' }] });
  await expect(element.locator('.arrived')).toHaveText('Llamar');
});

test('the ways to get in touch are told apart by the tapped picture', async ({ page }) => {
  const { element } = await place(page, 'tw-toolbar', { fabButton: true, presence: true });
  await element.evaluate((toolbar: HTMLElement & { told?: unknown }) =>
    toolbar.addEventListener('redirect', ({ detail }: CustomEventInit<CustomEvent<MouseEvent>>) => {
      toolbar.told = (detail?.detail.target as HTMLImageElement).src;
    }),
  );
  // It lies over the button.
  await element.locator('.dot').click();
  await element.getByRole('button', { name: 'Chat' }).click();
  const told = await element.evaluate((toolbar: HTMLElement & { told?: string }) => toolbar.told);
  expect(told).toContain('g01-ask-question-r');
  await expect(element.getByRole('button', { name: 'Chat' })).toHaveCount(0);
});

test('the agents beside quick actions take no more than their place', async ({ page }) => {
  await page.setViewportSize({ width: 1024, height: 768 });
  const agents = ['Ana', 'Omar'].map((name, id) => ({
    id,
    image: '/assets/img/ok.png',
    name,
    surname: 'Gil',
  }));
  const { element } = await place(page, 'tw-quick-action-bar', {
    ctas: [{ id: 1, icon: '', text: 'Llamar' }],
    agents,
  });
  const slide = element.getByRole('button', { name: 'Ana' });
  await expect(slide).toBeVisible();
  await page.waitForTimeout(300); // Each measuring would widen it a little more.
  expect((await slide.boundingBox())?.width).toBeLessThan(301);
});
