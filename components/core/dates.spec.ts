import { expect, test } from 'vitest';
import {
  addDays,
  addMonths,
  compareDays,
  dayNames,
  halfHours,
  monthGrid,
  monthNames,
  readDay,
  readTime,
  writeDay,
} from './dates.ts';

test.each([
  ['05/03/2026', { day: 5, month: 3, year: 2026 }],
  ['29/02/2024', { day: 29, month: 2, year: 2024 }],
  ['29/02/2026', undefined],
  ['31/13/2026', undefined],
  ['05/03/26', undefined],
  ['', undefined],
  [undefined, undefined],
])('%s is read as %o', (text, day) => {
  expect(readDay(text)).toEqual(day);
  if (day) expect(writeDay(day)).toBe(text);
});

test.each([
  { what: 'a February of four whole weeks gets one more', month: [2026, 2, false], cells: [0, 28, 7] },
  { what: 'the same, with weeks from Monday', month: [2027, 2, true], cells: [0, 28, 7] },
  { what: '31 days from the sixth column fill six weeks', month: [2026, 5, false], cells: [5, 31, 6] },
  { what: 'a month of five weeks gets a sixth', month: [2026, 4, true], cells: [2, 30, 10] },
] as const)('$what', ({ month, cells }) => {
  const [year, number, mondayFirst] = month;
  const { leading, days, trailing } = monthGrid(year, number, mondayFirst);
  expect([leading.length, days.length, trailing.length]).toEqual(cells);
});

test('the days around a month are those of its neighbours', () => {
  const { leading, trailing } = monthGrid(2026, 1);
  expect(leading).toEqual([28, 29, 30, 31]);
  expect(trailing).toEqual([1, 2, 3, 4, 5, 6, 7]);
});

test('days and months are counted across the turn of the year', () => {
  expect(writeDay(addDays({ day: 31, month: 12, year: 2026 }, 1))).toBe('01/01/2027');
  expect(writeDay(addDays({ day: 1, month: 3, year: 2024 }, -1))).toBe('29/02/2024');
  expect(addMonths({ year: 2026, month: 1 }, -1)).toEqual({ year: 2025, month: 12 });
  expect(addMonths({ year: 2026, month: 12 }, 2)).toEqual({ year: 2027, month: 2 });
});

test('days compare as they follow one another', () => {
  const days = ['01/02/2026', '31/01/2026', '15/12/2025'].map((text) => readDay(text)!);
  expect(days.sort(compareDays).map(writeDay)).toEqual(['15/12/2025', '31/01/2026', '01/02/2026']);
});

test.each([
  ['09:30', 570],
  ['10:15 05/03/2026', 615],
  ['00:00', 0],
  ['9:30', undefined],
  ['24:00', undefined],
  ['', undefined],
])('%s is read as %o minutes', (text, minutes) => {
  expect(readTime(text)).toBe(minutes);
});

test('names and half hours', () => {
  expect(dayNames('en')).toEqual(['S', 'M', 'T', 'W', 'T', 'F', 'S']);
  expect(dayNames('es', 'long', true)[0]).toBe('lunes');
  expect([monthNames()[0], monthNames('es')[11]]).toEqual(['January', 'diciembre']);
  expect([halfHours.length, halfHours[0], halfHours[19], halfHours[47]]).toEqual([
    48,
    '00:00',
    '09:30',
    '23:30',
  ]);
});
