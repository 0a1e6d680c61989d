import { expect, test } from '../fixtures.ts';
import { place } from './bench.ts';

const wednesday = '2026-03-11T12:00+01:00';
const saturday = '2026-03-14T12:00+01:00';

const weekTable = [{ weekdays: 'Wednesday', time1: '09:00', time2: '11:00' }];
const weekenddays = 'Saturday - Sunday';
const hours = { time1: '10:00', time2: '13:00' };

for (const { at, weekend, told, shown } of [
  { at: wednesday, weekend: hours, told: false, shown: '10:00 - 13:00' },
  { at: wednesday, weekend: {}, told: false, shown: 'Cerrado' },
  { at: wednesday, weekend: { ...hours, openWeekend: false }, told: false, shown: 'Cerrado' },
  { at: saturday, weekend: { ...hours, openWeekend: false }, told: true, shown: '10:00 - 13:00' },
  { at: saturday, weekend: { openWeekend: true }, told: false, shown: 'Cerrado' },
]) {
  test(`${at.slice(0, 10)} the weekend ${JSON.stringify(weekend)} shows "${shown}"`, async ({ page }) => {
    await page.clock.setFixedTime(at);
    const weekendTable = { weekenddays, ...weekend };
    const { element, raised } = await place(
      page,
      'tw-day-table',
      { weekTable, weekendTable, closedText: 'Cerrado' },
      ['isOpened'],
    );
    await expect(element.locator('.line')).toHaveText(['Wednesday09:00 - 11:00', weekenddays + shown]);
    expect(await raised()).toEqual([['isOpened', told]]);
  });
}

for (const { tag, late } of [
  { tag: 'tw-opening-hours-per-day', late: [{ weekdays: 'Wednesday', time1: '09:00', time2: '14:00' }] },
  { tag: 'tw-opening-hours-table', late: { weekdays: 'Todos los días', time1: '09:00', time2: '14:00' } },
]) {
  test(`the badge of ${tag} follows hours that come late`, async ({ page }) => {
    await page.clock.setFixedTime(wednesday);
    const { element, set, get } = await place(page, tag, { badgeActive: true, badgeBgColor: 'blue' });
    await expect(element.getByRole('button')).toHaveText('Closed');
    expect(await get('badgeBgColor')).toBe('red');
    await set({ weekTable: late });
    await expect(element.getByRole('button')).toHaveText('Open');
    expect(await get('badgeBgColor')).toBe('green');
    await set({ weekTable: undefined });
    await expect(element.getByRole('button')).toHaveText('Closed');
  });
}
