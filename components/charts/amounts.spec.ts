import { expect, test } from 'vitest';
import { tickLabel, total, withUnit, writeAmount } from './amounts.ts';

test.each([
  [1234.5, '1.234,50', '1.234,50'],
  [1_234_567, '1.234.567,00', '1.234.567'],
  [12.349, '12,34', '12,34'],
  [0.29, '0,29', '0,29'],
  [-123, '-123,00', '-123'],
  [0, '0,00', '0'],
  [undefined, '', ''],
])('the amount %s is written "%s", in short "%s"', (amount, written, short) => {
  expect(writeAmount(amount)).toBe(written);
  expect(writeAmount(amount, { short: true })).toBe(short);
});

test.each([
  [[0.1, 0.7], 0.8],
  [[33.335, 33.335, 33.335], 99.99],
  [[], 0],
])('%j make a total of %d, the sum of what is written', (amounts, sum) => {
  expect(total(amounts)).toBe(sum);
});

test('a unit stands on either side, and one that is missing leaves no blank', () => {
  const written = ['left', 'right', undefined].map((position) => withUnit(5, '€', position));
  expect(written).toEqual(['€\u00a05', '5\u00a0€', '5\u00a0€']);
  expect(withUnit(5, '', 'left')).toBe('5');
});

test('an axis tells thousands without rounding noise, and nothing at 0', () => {
  expect([0, 2500, 4.35].map((value) => tickLabel(value, true))).toEqual([undefined, '2.5k', '0.00435k']);
});
