import type { Locator } from '@playwright/test';
import { expect, place, test } from './bench.ts';

interface Loader {
  create(): Promise<void>;
  dismiss(): Promise<void>;
}

const call = (loader: Locator, ...methods: ('create' | 'dismiss')[]) =>
  loader.evaluate(async (element, names) => {
    await Promise.all(names.map((name) => (element as unknown as Loader)[name]()));
    await new Promise((resolve) => setTimeout(resolve, 50));
  }, methods);

for (const { calls, shown } of [
  { calls: ['create'], shown: true },
  { calls: ['create', 'create'], shown: true },
  { calls: ['create', 'dismiss'], shown: false },
  { calls: ['create', 'dismiss', 'create'], shown: true },
  { calls: ['dismiss', 'create', 'dismiss'], shown: false },
] as const) {
  test(`a loader is ${shown ? 'shown' : 'hidden'} after ${calls.join(' and ')} in one tick`, async ({
    page,
  }) => {
    const { element } = await place(page, 'tw-loader', { text: 'Cargando', gifIcon: 'loading' });
    await call(element, ...calls);
    await expect(page.getByText('Cargando')).toBeVisible({ visible: shown });
    await expect(page.locator(shown ? 'body > tw-loader' : 'main > tw-loader')).toBeAttached();
  });
}

test('a loader called before its code has arrived shows as soon as it can', async ({ page }) => {
  await page.goto('/showcase?tag=none');
  await page.evaluate(async () => {
    await customElements.whenDefined('tw-loader');
    const loader = document.createElement('tw-loader');
    document.querySelector('main')?.append(Object.assign(loader, { text: 'Cargando' }));
    return (loader as unknown as Loader).create();
  });
  await expect(page.getByText('Cargando')).toBeVisible();
});

test('isActive shows and hides the loader', async ({ page }) => {
  const { set } = await place(page, 'tw-loader', {
    text: 'Cargando',
    gifIcon: 'loading',
    isActive: true,
  });
  await expect(page.getByText('Cargando')).toBeVisible();
  await set({ isActive: false });
  await expect(page.getByText('Cargando')).toBeHidden();
  await expect(page.locator('main > tw-loader')).toBeAttached();
});
