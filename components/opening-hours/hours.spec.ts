import { expect, test } from 'vitest';
import { isAmong, isOpenAt } from './hours';

test.each([
  ['14:00', { time1: '09:00', time2: '14:00' }, true],
  ['14:01', { time1: '09:00', time2: '14:00' }, false],
  ['09:00', { time1: '14:00', time2: '09:00' }, true],
  ['12:00', { time1: '22:00', time2: '02:00' }, true],
  ['23:00', { time1: '22:00', time2: '02:00' }, false],
  ['23:59', { time1: '00:00', time2: '24:00' }, true],
  ['17:00', { time1: '09:00', time3: '16:00', time4: '19:00' }, true],
  ['10:00', { time1: '09:00', time2: '', time3: 'noon', time4: '19:00' }, false],
])('at %s a place with the hours %o is open: %s', (time, hours, isOpen) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  expect(isOpenAt(hour * 60 + minute, hours)).toBe(isOpen);
});

const week = ['Domingo', 'Lunes', 'Martes', 'Miércoles', 'Jueves', 'Viernes', 'Sábado'];

test.each([
  ['Sábado - Domingo', [0, 6]],
  ['Viernes-Domingo', [0, 5, 6]],
  ['Jueves - Sábado', [4, 5, 6]],
  ['Domingo', [0]],
  ['Saturday - Sunday', []],
  [undefined, []],
])('%s are the days %o of the week', (days, expected) => {
  expect([0, 1, 2, 3, 4, 5, 6].filter((day) => isAmong(day, days, week))).toEqual(expected);
});
