import type { Locator, Page } from '@playwright/test';
import { expect, place, test } from './bench.ts';
import { finger } from './finger.ts';

test.describe('product tabs', () => {
  const off = { notificationCounter: { on: false, counter: 0 }, notificationIcon: { on: false, icon: '' } };
  const iconsTab = ['Hogar', 'Auto', 'Salud', 'Vida'].map((labelName) => ({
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

test('the agent shown in a header is the selected one, from the start and after a swipe', async ({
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
  await element.getByRole('button', { name: 'Siguiente' }).click();
  await expect.poll(selected).toEqual(['Inés']);
  expect(await raised()).toEqual([['agentClick', { name: 'Inés', agentIcons: [], selected: true }]]);
});

test('the ways to get in touch are told apart by the tapped picture', async ({ page }) => {
  const { element } = await place(page, 'tw-toolbar', { fabButton: true });
  await element.evaluate((toolbar: HTMLElement & { told?: unknown }) =>
    toolbar.addEventListener('redirect', ({ detail }: CustomEventInit<CustomEvent<MouseEvent>>) => {
      toolbar.told = (detail?.detail.target as HTMLImageElement).src;
    }),
  );
  await element.getByRole('button', { name: 'Contacto' }).click();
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
