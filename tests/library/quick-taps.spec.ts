import type { Locator } from '@playwright/test';
import { expect, place, tapAtOnce, test } from './bench.ts';

const january = { setDateSelected: '31/01/2027' };

test.describe('taps on a busy page, which draws nothing between them', () => {
  for (const { tag, properties, taps, raised } of [
    {
      tag: 'tw-size-variant',
      properties: { maxValue: 3 },
      taps: ['Más', 'Más', 'Más', 'Menos'],
      raised: [2, 3, 2].map((value) => ['valueChanged', value]),
    },
    {
      tag: 'tw-slider-range-buttons',
      properties: { rightLabel: 20, step: 5, initialValue: 10 },
      taps: ['Más', 'Más', 'Más', 'Menos'],
      raised: [15, 20, 15].map((value) => ['twSlideChange', value]),
    },
    {
      tag: 'tw-calendar-type',
      properties: january,
      taps: ['febrero 2027', '31'],
      raised: [['dateOutPut', '31/01/2027']],
    },
    {
      tag: 'tw-calendar-type-hour',
      properties: { setDateSelected: '01/01/2027', minHour: '10:00 31/12/2026' },
      taps: ['31 diciembre', '01:30'],
      raised: [['hourOutPut', { hour: '01:30', date: [{ day: 1, month: 1, year: 2027 }] }]],
    },
    {
      tag: 'tw-time',
      properties: { ...january, hourDisabled: ['02:00 01/02/2027'] },
      taps: ['1 February', '02:00', 'Confirm'],
      raised: ['selectedHour', 'hourOutput'].map((event) => [event, { time: '02:00', date: '31/01/2027' }]),
    },
    {
      tag: 'tw-fixed-range-picker',
      properties: { referenceYear: 2026 },
      taps: ['2027', 'Mar'],
      raised: [['monthClicked', { type: 'monthly', month: 'Mar', year: '2026' }]],
    },
    {
      tag: 'tw-fixed-range-picker',
      properties: { referenceYear: 2026 },
      taps: ['Quarterly', 'Feb'],
      raised: [['quarterClicked', { type: 'quarterly', startMonth: 'Jan', endMonth: 'Mar', year: '2026' }]],
    },
  ]) {
    test(`${tag}: ${taps.join(', ')}`, async ({ page }) => {
      const events = raised.map(([event]) => String(event));
      const placed = await place(page, tag, properties, [...new Set(events)]);
      await tapAtOnce(...named(placed.element, taps));
      expect(await placed.raised()).toEqual(raised);
    });
  }

  for (const { tag, properties, arrow, title } of [
    { tag: 'tw-calendar-type', properties: january, arrow: 'febrero 2027', title: 'abr 2027' },
    { tag: 'tw-fixed-range-picker', properties: { referenceYear: 2026 }, arrow: '2027', title: '2029' },
    {
      tag: 'tw-date',
      properties: { ...january, maxDate: '10/03/2027' },
      arrow: 'February 2027',
      title: 'Mar 2027',
    },
  ]) {
    test(`${tag}: three on an arrow lead to ${title}`, async ({ page }) => {
      const { element } = await place(page, tag, properties);
      await tapAtOnce(...named(element, [arrow, arrow, arrow]));
      await expect(element.locator('.header-calendar-title')).toHaveText(title);
    });
  }
});

const named = (element: Locator, names: string[]): Locator[] =>
  names.map((name) => element.getByRole('button', { name, exact: true }).first());
