import { type Day, readDay, today } from 'library/dates';
import type {
  ClientDataParams,
  ClientDataUpdate,
  CustomerData,
} from '../../services/clients/client-data.records';
import type { ClientRelations } from '../../services/clients/client-profile.records';
import type { Sparse } from '../../services/sparse';

type EnteredData = ClientDataUpdate['data'];

/** What a client's form holds, as the back end takes it. */
export function enteredData(values: Record<string, string | null>): EnteredData {
  return Object.entries(values).map(([key, value]) => ({
    key,
    value: key === 'advertisement' ? value === 'YES' : value,
  }));
}

/** The client's record once the back end has taken the data. */
export function changedClient(client: ClientDataParams, data: EnteredData): ClientDataParams {
  const entered: Partial<CustomerData> = Object.fromEntries(data.map(({ key, value }) => [key, value]));
  const { birthDate, potentialBankAccount: accountNumber } = entered;
  const [account, ...others] = client.contactDataBank;
  return {
    ...client,
    ...entered,
    ...(birthDate !== undefined && { age: ageOf(readDay(birthDate)) }),
    ...(account &&
      accountNumber !== undefined && {
        contactDataBank: [{ ...account, accountNumber }, ...others],
      }),
  };
}

function ageOf(birth: Day | undefined): string {
  if (!birth) return '';
  const now = today();
  const hadBirthday = now.month > birth.month || (now.month === birth.month && now.day >= birth.day);
  return String(now.year - birth.year - (hadBirthday ? 0 : 1));
}

export type RelatedPerson = Sparse<{
  name: string;
  surNames: string;
  /** A relation group's code. */
  code: string;
  tag: string;
}>;

/** Everybody whom a client is related to, group by group. */
export function relatedPeople(relations: ClientRelations | null): RelatedPerson[] {
  return Object.entries(relations ?? {})
    .sort(([one], [other]) => (one < other ? -1 : 1))
    .flatMap(([key, group]) => (key === 'relation' ? [] : (group ?? [])))
    .flatMap(({ code, relationTags }) =>
      (relationTags ?? []).flatMap(({ name: tag, relations: people }) =>
        (people ?? []).map(({ name, surNames }) => ({ name, surNames, code, tag })),
      ),
    );
}

export function getAcronym(first: string | null, second: string | null): string {
  return (first ?? '').charAt(0) + (second ?? '').charAt(0);
}
