import { addDays, today, writeDay } from 'library/dates';
import type { ClientDataParams } from '../../services/clients/client-data.records';
import { changedClient, enteredData, relatedPeople } from './client-record';

const client = {
  age: '30',
  birthDate: '01/01/1990',
  advertisement: false,
  contactDataBank: [{ accountNumber: 'ES1' }, { accountNumber: 'ES2' }],
} as ClientDataParams;
const birthday = ({ year, ...day }: ReturnType<typeof today>) => writeDay({ ...day, year: year - 20 });

it.each([
  [{ birthDate: birthday(today()) }, { age: '20' }],
  [{ birthDate: birthday(addDays(today(), 1)) }, { age: '19' }],
  [{ birthDate: '' }, { age: '' }],
  [{ email1: 'ana@example.org' }, { age: '30', email1: 'ana@example.org' }],
  [{ advertisement: 'YES' }, { advertisement: true }],
  [
    { potentialBankAccount: 'ES9' },
    { contactDataBank: [{ accountNumber: 'ES9' }, { accountNumber: 'ES2' }] },
  ],
])('after %j was saved the client has %j', (values, changed) => {
  expect(changedClient(client, enteredData(values))).toMatchObject(changed);
});

it('lists related people in the order of their groups, without what is no group', () => {
  const group = (code: string, name: string) => ({
    code,
    relationTags: [{ name: 'Socio', relations: [{ name, surNames: '' }] }],
  });
  const relations = {
    b: group('BUS', 'Eva'),
    relation: group('FAM', 'Nadie'),
    c: null,
    a: group('AMI', 'Luz'),
  };
  expect(relatedPeople(relations).map(({ name, code }) => [name, code])).toEqual([
    ['Luz', 'AMI'],
    ['Eva', 'BUS'],
  ]);
  expect(relatedPeople(null)).toEqual([]);
});
