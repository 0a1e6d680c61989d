import { Employee, InsuranceBranch, memberOf, ReportOperation, taskTypeColor } from './task-codes';

test.each([
  [InsuranceBranch, '01', 'AUTOS_PARTICULARES'],
  [InsuranceBranch, '1', undefined],
  [Employee, 'EMP05', 'EMP5'],
  [Employee, 'EMP5', undefined],
  [ReportOperation, 'reportarOK', 'REPORTOK'],
])('a code is looked up exactly: %$', (table: Record<string, string>, code, member) => {
  expect(memberOf(table, code)).toBe(member);
});

test.each([
  ['OP', 'green'],
  ['op', ''],
  ['', ''],
  ['toString', ''],
])('the kind "%s" has the colour class "%s"', (kind, color) => {
  expect(taskTypeColor(kind)).toBe(color);
});
