import { daysFromToday, dayOf, readDay, readMoment, readStandardDay, writeMoment } from 'library/dates';
import type { ClientAddress, CustomerData } from '../../services/clients/client-data.records';
import type {
  ClaimsResponse,
  ClientTimelineItem,
  CustomerBusinessAmount,
} from '../../services/clients/client-profile.records';
import { npsBand } from '../../services/clients/client-rules';

const DAY_MS = 86_400_000;

/** The number to call; empty when there is none. */
export function getPhone({ cellphone1, telephone1, cellphone2, telephone2 }: CustomerData): string {
  return (
    [cellphone1, telephone1, cellphone2, telephone2].map((phone) => phone?.trim()).find((phone) => phone) ??
    ''
  );
}

export function getEmail({ email1, email2 }: CustomerData): string {
  return email1 || email2 || '';
}

/** The address to show on a map: the only one, or the main one of several. */
export function getAddress(addresses: ClientAddress[]): ClientAddress | undefined {
  return addresses.find(
    ({ adressCode, geoIconHidden }) => !geoIconHidden && (addresses.length === 1 || adressCode === '00'),
  );
}

/** Among the agent's clients. */
export function getRanking(business: CustomerBusinessAmount | null | undefined): string {
  const position = business?.rankingPosition ?? 0;
  const total = business?.rankingTotal ?? 0;
  return position || total ? `${position}/${total}` : 'NA';
}

/** The score from 0 to 10, without one that can't be, and the colour of its chip. */
export function getNPS(business: CustomerBusinessAmount | null | undefined) {
  const score = business?.likelihoodrecommend?.value ?? null;
  const band = npsBand(score);
  return band
    ? { score, color: { DETRACTOR: 'red', NEUTRAL: 'orange', PROMOTER: 'green' }[band] }
    : { score: null, color: 'gray' };
}

export function claimsOpenedLastMonth(claims: ClaimsResponse | null | undefined): number {
  const days = (claims?.clientClaimsOpened.listClaims ?? []).map(({ dateAperture }) =>
    readDay(dateAperture, 'DD-MM-YYYY'),
  );
  return days.filter((day) => day && daysFromToday(day) > -30).length;
}

/** What happened to the client as steps of a `tw-vertical-flow`, the newest first. */
export function loadTimeLine(items: ClientTimelineItem[]) {
  return items
    .map(({ itemDate, itemText }) => ({ label: itemText ?? '', moment: readMoment(itemDate ?? '') }))
    .filter((item): item is { label: string; moment: Date } => !!item.moment)
    .sort((one, other) => one.moment.getTime() - other.moment.getTime())
    .reverse()
    .map(({ label, moment }) => ({
      label,
      date: writeMoment(moment, 'DD.MM.YYYY'),
      status: calculateTimeLineStatus(moment),
    }));
}

/** Completed are today's items and those of a full day ago, in progress all others. */
function calculateTimeLineStatus(moment: Date): number {
  return daysFromToday(dayOf(moment)) === 0 || Date.now() - moment.getTime() >= DAY_MS ? 2 : 1;
}

/** Whether a day is today or past. */
export function isExpired(date: string | null): boolean {
  const day = readStandardDay(date);
  return !!day && daysFromToday(day) <= 0;
}
