import { FormControl, FormGroup } from '@angular/forms';
import { getAcronym, legalPerson, naturalPerson, phisicalPersonValidator } from './search-rules';

it.each([
  ['12345678z', '', { nifCif: '12345678Z' }, true],
  ['x1234567l', '', { nifCif: 'X1234567L' }, true],
  ['12345678', 'Li', { nombre: '12345678' }, false],
  [' 12345678Z', ' Li ', { nombre: ' 12345678Z' }, false],
  ['Ana', 'Gil', { nombre: 'Ana' }, true],
])('seeks the natural person "%s" "%s" by %o; enough to search: %s', (nameNIF, surname1, asked, isEnough) => {
  const person = { nameNIF, surname1, surname2: '' };
  expect(naturalPerson(person)).toEqual({ apell1: surname1, apell2: '', ...asked });
  const controls = Object.entries(person).map(([name, value]) => [name, new FormControl(value)]);
  expect(new FormGroup(Object.fromEntries(controls), phisicalPersonValidator).valid).toBe(isEnough);
});

it.each([
  ['b1234567c', { nifCif: 'B1234567C' }],
  ['I12345674', { nombreEmpresa: 'I12345674' }],
  ['B1234567K', { nombreEmpresa: 'B1234567K' }],
])('seeks the legal person "%s" by %o', (name, asked) => expect(legalPerson(name)).toEqual(asked));

it.each([
  [' Carmen Navarro Ibáñez ', 'CN'],
  ['Corvanta', 'C'],
  ['Ana  Gil', 'A'],
  ['', ''],
])('shortens the name "%s" to "%s"', (name, initials) => expect(getAcronym(name)).toBe(initials));
