import { expect, place, test } from './bench.ts';

test('the bar above a list takes away the filter that was tapped, and closes its actions with the selection', async ({
  page,
}) => {
  const filters = ['Auto', 'Vida', 'Auto'].map((tag, id) => ({ tag, id }));
  const properties = {
    filterIcon: 'filter_Funnel-512.png',
    filters,
    rightText: 'Seleccionar',
    cancelSelectText: 'Cancelar',
    dropdownTitle: 'Acciones',
    dropdownActions: ['Cerrar'],
  };
  const {
    element: bar,
    get,
    raised,
  } = await place(page, 'tw-subheader-actions', properties, ['filterClosed']);
  await bar.getByRole('button', { name: 'Filtros 3' }).click();
  await bar.getByRole('button', { name: 'Auto' }).last().click();
  await expect(bar.locator('.count')).toHaveText('2');
  expect(await raised()).toEqual([['filterClosed', filters[2]]]);
  expect(await get('filters')).toEqual([filters[0], filters[1]]);

  await bar.getByText('Seleccionar').click();
  await bar.getByText('Acciones').click();
  await expect(bar.getByRole('button', { name: 'Cerrar' })).toBeVisible();
  await bar.getByText('Cancelar').click();
  await bar.getByText('Seleccionar').click();
  await expect(bar.getByRole('button', { name: 'Cerrar' })).toHaveCount(0);
});

test('the way to a page shows whole in a large window, and its last step in a small one', async ({
  page,
}) => {
  const { element: way, raised } = await place(page, 'tw-breadcrumbs', { breadcrumbs: ['A', 'B', 'C'] }, [
    'goBack',
    'goBackTo',
  ]);
  const texts = way.getByRole('button');
  await expect(texts).toHaveText(['B']);
  await page.setViewportSize({ width: 1024, height: 768 });
  await expect(texts).toHaveText(['Back', 'A', 'B']);
  await texts.first().click();
  await texts.last().click();
  expect(await raised()).toEqual([
    ['goBack', null],
    ['goBackTo', 1],
  ]);
});

test('a loading band shows again only when it is asked to', async ({ page }) => {
  const { element: band, set, call } = await place(page, 'tw-loader-2', { isActive: true, text: 'Buscando' });
  const text = band.getByText('Buscando');
  await expect(text).toBeVisible();
  await call('dismiss');
  await expect(text).toHaveCount(0);
  await set({ isActive: false });
  await set({ isActive: true });
  await expect(text).toBeVisible();
});
