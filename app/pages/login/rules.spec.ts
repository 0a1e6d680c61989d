import { isPassword, isUserCode } from './credentials';
import { isOlder } from './older-version';

it.each([
  ['1.3.0', '1.3.0', false],
  ['1.10.0', '1.9.0', false],
  ['1.9.0', '1.10.0', true],
  ['1.9.9', '2.0.0', true],
  ['2.0.0', '1.9.9', false],
  ['1.3.0', '1.3.1', true],
  ['1.3.0', '1.3', false],
  ['1.3.0', 'x.9.9', false],
])('version %s against a minimum of %s: older %s', (version, minimum, expected) => {
  expect(isOlder(version, minimum)).toBe(expected);
});

it.each([
  ['AGT0001', true],
  ['AB[1234', true],
  ['', false],
  ['AGT001', false],
  ['AGT00011', false],
  ['AGT_001', false],
  ['AGTÑ001', false],
])('"%s" is a user code: %s', (text, expected) => {
  expect(isUserCode(text)).toBe(expected);
});

it.each([
  ['Agente2026', true],
  ['', false],
  ['Agente 2026', false],
])('"%s" may be a password: %s', (text, expected) => {
  expect(isPassword(text)).toBe(expected);
});
