import { afterEach, expect, test, vi } from 'vitest';
import {
  addDays,
  addMonths,
  compareDays,
  dayNames,
  daysFromToday,
  halfHours,
  isWithin,
  monthGrid,
  monthNames,
  partName,
  readDay,
  readMoment,
  readStandardDay,
  readTime,
  weekOf,
  weeksOfMonth,
  writeDay,
  writeMoment,
  writeRecent,
  yesterdayName,
} from './dates.ts';

const day = (text: string) => readDay(text)!;

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

test.each([
  ['05/03/2026', 'DD/MM/YYYY', '05/03/2026'],
  ['1/2/2020', 'DD/MM/YYYY', '01/02/2020'],
  ['02/01/2020', 'MM/DD/YYYY', '01/02/2020'],
  ['2024-02-29', 'YYYY-MM-DD', '29/02/2024'],
  ['20260305', 'YYYYMMDD', '05/03/2026'],
  ['03/2026', 'MM/YYYY', '01/03/2026'],
  ['29/02/2026', 'DD/MM/YYYY', undefined],
  ['31/13/2026', 'DD/MM/YYYY', undefined],
  ['05/03/26', 'DD/MM/YYYY', undefined],
  ['05/03/0202', 'DD/MM/YYYY', undefined],
  ['05/03/2026 10:00', 'DD/MM/YYYY', undefined],
  ['', 'DD/MM/YYYY', undefined],
  [undefined, 'DD/MM/YYYY', undefined],
])('%s, a day as %s, is %s', (text, pattern, written) => {
  const read = readDay(text, pattern);
  expect(read && writeDay(read)).toBe(written);
});

test.each([
  ['2026-03-05', '05/03/2026 00:00'],
  ['2026-03-05T09:04', '05/03/2026 09:04'],
  [new Date(2026, 2, 5, 9, 4).getTime(), '05/03/2026 09:04'],
  ['05/03/2026', '05/03/2026 00:00'],
  ['5/3/2026 9:04', '05/03/2026 09:04'],
  ['31/02/2026 09:04', undefined],
  ['05/13/2026', undefined],
  ['05/03/2026 25:00', undefined],
  ['soon', undefined],
  ['', undefined],
  [null, undefined],
])('%s is the moment %s', (text, written) => {
  const read = readMoment(text);
  expect(read && writeMoment(read, 'DD/MM/YYYY HH:mm')).toBe(written);
});

test.each([
  ['2026-03-05', '05/03/2026'],
  ['2026-03-05T09:04', '05/03/2026'],
  ['03/05/2026', '05/03/2026'],
  ['soon', undefined],
  [null, undefined],
])('%s is the standard day %s', (text, written) => {
  expect(readStandardDay(text)).toEqual(readDay(written));
});

test('recent moments are told by a word', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 30, 0, 1), toFake: ['Date'] });
  const words = { today: 'hoy', yesterday: 'ayer' };
  const told = ['30/03/2026 23:59', '29/03/2026 23:59', '28/03/2026', '31/03/2026'].map((text) =>
    writeRecent(readMoment(text)!, words, 'D MMM', 'es'),
  );
  expect(told).toEqual(['hoy', 'ayer', '28 mar', '31 mar']);
});

test.each([
  ['dddd, D [de] MMMM', 'es', 'lunes, 4 de enero'],
  ['dd MMM hh:mm', 'en', 'Mo Jan 03:05'],
  ['DD/MM/YY HH:mm:ss', 'es', '04/01/21 15:05:09'],
  ['MMMM, Y', 'de_AT!', 'January, 2021'],
  ['D/M H:mm h', 'es', '4/1 15:05 h'],
  ['HH h mm', 'es', '15 h 05'],
  ['[at] h:mm', 'en', 'at 3:05'],
])('a moment written as "%s" in %s is %s', (pattern, locale, text) => {
  expect(writeMoment(new Date(2021, 0, 4, 15, 5, 9), pattern, locale)).toBe(text);
});

test.each([
  { what: 'a month of four whole weeks', month: '01/02/2026', mondayFirst: false, weeks: 4, cells: [0, 14] },
  { what: 'a month of five weeks', month: '15/01/2026', mondayFirst: false, weeks: 5, cells: [4, 7] },
  { what: 'a month of six weeks', month: '31/05/2026', mondayFirst: false, weeks: 6, cells: [5, 6] },
  { what: 'weeks from Monday', month: '01/03/2020', mondayFirst: true, weeks: 6, cells: [6, 5] },
  {
    what: 'a February that ends on a Monday',
    month: '01/02/2022',
    mondayFirst: true,
    weeks: 5,
    cells: [1, 20],
  },
  {
    what: 'the same with weeks from Sunday',
    month: '01/02/2022',
    mondayFirst: false,
    weeks: 5,
    cells: [2, 12],
  },
])('the grid of $what', ({ month, mondayFirst, weeks, cells }) => {
  const grid = monthGrid(day(month), mondayFirst);
  const own = grid.filter((cell) => cell.month === day(month).month);
  expect([grid.indexOf(own[0]), grid.length - 1 - grid.indexOf(own.at(-1)!)]).toEqual(cells);
  expect(grid).toEqual(grid.map((_, index) => addDays(grid[0], index)));
  expect(weeksOfMonth(day(month), mondayFirst)).toBe(weeks);
});

test('a Sunday ends or begins its week', () => {
  const week = (mondayFirst: boolean) => weekOf(day('10/01/2021'), mondayFirst).map(({ day }) => day);
  expect(week(true)).toEqual([4, 5, 6, 7, 8, 9, 10]);
  expect(week(false)).toEqual([10, 11, 12, 13, 14, 15, 16]);
});

test('days and months are counted across the turn of the year, and a short month has no 31st', () => {
  expect(writeDay(addDays(day('31/12/2026'), 1))).toBe('01/01/2027');
  expect(writeDay(addDays(day('01/03/2024'), -1))).toBe('29/02/2024');
  expect(writeDay(addMonths(day('05/01/2026'), -1))).toBe('05/12/2025');
  expect(writeDay(addMonths(day('31/12/2026'), 2))).toBe('28/02/2027');
  expect(writeDay(addMonths(day('29/02/2024'), 12))).toBe('28/02/2025');
});

test('days and months keep their names on a journey to a zone where they begin earlier', () => {
  const names = () => [writeDay(day('01/02/2027'), 'dddd, D MMMM'), dayNames('en')[0], monthNames('en')[0]];
  vi.stubEnv('TZ', 'Atlantic/Canary');
  names();
  vi.stubEnv('TZ', 'Europe/Madrid');
  expect(names()).toEqual(['Monday, 1 February', 'Sunday', 'January']);
});

test('yesterday is one day ago, also when the clocks have changed', () => {
  vi.stubEnv('TZ', 'Europe/Madrid');
  expect(new Date(2026, 2, 30).getTime() - new Date(2026, 2, 29).getTime()).toBe(23 * 60 * 60 * 1000);
  vi.useFakeTimers({ now: new Date(2026, 2, 30, 0, 30), toFake: ['Date'] });
  expect(['30/03/2026', '29/03/2026', '31/03/2026'].map((text) => daysFromToday(day(text)))).toEqual([
    0, -1, 1,
  ]);
});

test('days compare as they follow one another', () => {
  const days = ['01/02/2026', '31/01/2026', '15/12/2025'].map(day);
  expect(days.sort(compareDays).map((each) => writeDay(each))).toEqual([
    '15/12/2025',
    '31/01/2026',
    '01/02/2026',
  ]);
});

test.each([
  ['09:30', 570],
  ['9:5', 545],
  ['00:00', 0],
  ['24:00', undefined],
  ['10:60', undefined],
  ['10:15h', undefined],
  ['', undefined],
])('%s is read as %o minutes', (text, minutes) => {
  expect(readTime(text)).toBe(minutes);
});

test.each([
  { limits: ['01/02/2026', '28/02/2026'], inside: ['01/02/2026', '28/02/2026'] },
  { limits: ['01/02/2026', undefined], inside: ['01/02/2026', '28/02/2026', '01/03/2026'] },
  { limits: [undefined, undefined], inside: ['31/01/2026', '01/02/2026', '28/02/2026', '01/03/2026'] },
])('within $limits lie $inside', ({ limits: [earliest, latest], inside }) => {
  const days = ['31/01/2026', '01/02/2026', '28/02/2026', '01/03/2026'];
  expect(days.filter((text) => isWithin(day(text), readDay(earliest), readDay(latest)))).toEqual(inside);
});

test('names and half hours', () => {
  expect(dayNames('en', 'narrow')).toEqual(['S', 'M', 'T', 'W', 'T', 'F', 'S']);
  expect(dayNames('es', 'long', true)[0]).toBe('lunes');
  expect([partName('day', 'es'), partName('minute', 'de_AT!')]).toEqual(['día', 'minute']);
  expect([monthNames('en')[0], monthNames('es')[11]]).toEqual(['January', 'diciembre']);
  expect(['es', '', 'de_AT!'].map(yesterdayName)).toEqual(['ayer', 'yesterday', 'yesterday']);
  expect([halfHours.length, halfHours[0], halfHours[19], halfHours[47]]).toEqual([
    48,
    '00:00',
    '09:30',
    '23:30',
  ]);
});
