import type { Locator } from '@playwright/test';
import { expect, place, test } from './bench.ts';

const button = (element: Locator, name: string) => element.getByRole('button', { name, exact: true });
/** What is marked below the tabs. */
const marked = (element: Locator) => element.locator('.cell[aria-pressed=true]');

test.describe('the picker of fixed periods', () => {
  const tag = 'tw-fixed-range-picker';
  const events = ['monthClicked', 'quarterClicked', 'yearClicked'];
  const spanish = { locale: 'es', referenceYear: 2026 };

  test('marks the month of the page until another is tapped, which keeps its mark through the years', async ({
    page,
  }) => {
    const { element, set, raised } = await place(page, tag, spanish, events);
    await set({ preSelectedMonth: { monthName: 'SEP', relatedYear: '2026' } });
    await expect(marked(element)).toHaveText(['Sept']);
    await button(element, 'Mar').click();
    await button(element, '2027').click();
    await expect(element.locator('.header-calendar-title')).toHaveText('2027');
    await expect(marked(element)).toHaveCount(0);
    await button(element, 'Quarterly').click();
    await button(element, 'Monthly').click();
    await button(element, '2026').click();
    await expect(marked(element)).toHaveText(['Mar']);
    expect(await raised()).toEqual([['monthClicked', { type: 'monthly', month: 'Mar', year: '2026' }]]);
    await set({ preSelectedMonth: { monthName: 'Dic', relatedYear: '2026' } });
    await expect(marked(element)).toHaveText(['Dic']);
  });

  test('marks the quarter of the page in every year, and a tapped one in its own', async ({ page }) => {
    const { element, raised } = await place(
      page,
      tag,
      { ...spanish, tabsSelected: 1, preSelectedQuarter: { index: 4 } },
      events,
    );
    await button(element, '2025').click();
    await expect(marked(element)).toHaveText(['Abr', 'May', 'Jun']);
    await button(element, 'Sept').click();
    await expect(marked(element)).toHaveText(['Jul', 'Ago', 'Sept']);
    await button(element, '2026').click();
    await expect(marked(element)).toHaveCount(0);
    expect(await raised()).toEqual([
      ['quarterClicked', { type: 'quarterly', startMonth: 'Jul', endMonth: 'Sept', year: '2025' }],
    ]);
  });

  for (const { limits, years, shown } of [
    { limits: { startingYear: 2030, endingYear: 2020 }, years: [2020, 2030], shown: '2022' },
    { limits: { startingYear: 2023, endingYear: 2025 }, years: [2023, 2025], shown: '2023' },
    { limits: { startingYear: 2022, endingYear: 2022 }, years: [1951, 2050], shown: '2022' },
  ]) {
    test(`the limits ${JSON.stringify(limits)} offer the years ${years.join(' to ')}`, async ({ page }) => {
      const { element } = await place(page, tag, { ...limits, referenceYear: 2022 });
      await expect(element.locator('.header-calendar-title')).toHaveText(shown);
      await button(element, 'Annual').click();
      await expect(element.locator('.cell').first()).toHaveText(`${years[0]}`);
      await expect(element.locator('.cell').last()).toHaveText(`${years[1]}`);
    });
  }
});

test('period tabs keep four of the first list, show a later one whole, and report every tap', async ({
  page,
}) => {
  const titles = (count: number) => Array.from({ length: count }, (_, index) => ({ title: `${index + 1}` }));
  const { element, set, raised } = await place(page, 'tw-calendar-picker', { timeArray: titles(5) }, [
    'change',
  ]);
  await expect(element.getByRole('button')).toHaveText(['1', '2', '3', '4']);
  await button(element, '2').click();
  await button(element, '2').click();
  await expect(element.locator('[aria-pressed=true]')).toHaveText(['2']);
  await set({ timeArray: titles(5) });
  await expect(element.getByRole('button')).toHaveCount(5);
  await set({ timeArray: titles(1) });
  await expect(element.getByRole('button')).toHaveCount(0);
  expect(await raised()).toEqual([
    ['change', '2'],
    ['change', '2'],
  ]);
});

test('days that come late can be switched on together', async ({ page }) => {
  const { element, set, get } = await place(page, 'tw-day-picker');
  await set({ radioButtons: [{ day: 'lunes' }, { day: '' }, { day: 'Martes' }] });
  await expect(element.getByRole('button')).toHaveText(['l', '', 'M']);
  for (const index of [0, 1, 2, 0]) await element.getByRole('button').nth(index).click();
  await expect(element.locator('[aria-pressed=true]')).toHaveCount(2);
  expect(await get('radioButtons')).toEqual([
    { day: 'lunes', selected: false },
    { day: '', selected: true },
    { day: 'Martes', selected: true },
  ]);
});
