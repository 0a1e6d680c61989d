import { expect, test } from 'vitest';
import { buildNumber } from './version.ts';

test('a later version has a greater number', () => {
  const versions = ['0.9.12', '1.3.0', '1.3.1', '1.3.10', '1.12.0', '2.0.0'];
  const numbers = versions.map(buildNumber);
  expect(new Set(numbers).size).toBe(versions.length);
  expect(numbers).toEqual([...numbers].sort((a, b) => a - b));
});

test.each(['1.3', '1.3.0-beta', '1.1000.0'])('%s is no version for the stores', (version) => {
  expect(() => buildNumber(version)).toThrow(version);
});
