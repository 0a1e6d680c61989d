import { FormControl } from '@angular/forms';
import { passwordPattern, userNamePattern } from './credentials';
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
  [userNamePattern, 'AGT0001', null],
  [userNamePattern, 'AB[1234', null],
  [userNamePattern, 'AGT001', { incorrectUserNamePattern: 'AGT001' }],
  [userNamePattern, 'AGT00011', { incorrectUserNamePattern: 'AGT00011' }],
  [userNamePattern, 'AGT_001', { incorrectUserNamePattern: 'AGT_001' }],
  [userNamePattern, 'AGTÑ001', { incorrectUserNamePattern: 'AGTÑ001' }],
  [passwordPattern, 'Agente2026', null],
  [passwordPattern, 'Agente 2026', { incorrectPasswordPattern: 'Agente 2026' }],
])('check %# of "%s" gives %j', (check, value, expected) => {
  expect(check(new FormControl(value))).toEqual(expected);
});
