import { readTime } from '../core/dates';
import { given } from '../core/given';

/** Up to two spans of time, each from one HH:mm to another. */
interface Hours {
  time1?: string;
  time2?: string;
  time3?: string;
  time4?: string;
}

export interface OpeningHoursRow extends Hours {
  /** The label, and the day that the row holds for when it is one of the week's names. */
  weekdays: string;
}

export interface WeekendHoursRow extends Hours {
  /** One day or, with a hyphen, the first and the last. */
  weekenddays: string;
  /** Shows the hours in place of the text for a closed weekend; the table writes it on a day of the weekend. */
  openWeekend?: boolean;
}

const spansOf = ({ time1, time2, time3, time4 }: Hours): (string | undefined)[][] => [
  [time1, time2],
  [time3, time4],
];

/** Each span as a line of text. */
export const spanTexts = (hours: Hours): string[] =>
  spansOf(hours)
    .map((span) => span.filter(given).join(' - '))
    .filter(given);

/** Whether a time, in minutes after midnight, lies in one of the spans, whose ends may stand in either order. */
export const isOpenAt = (time: number, hours: Hours | undefined): boolean =>
  !!hours &&
  spansOf(hours).some((span) => {
    const [start, end] = span.map((text) => (text === '24:00' ? 24 * 60 : readTime(text)));
    if (start === undefined || end === undefined) return false;
    return time >= Math.min(start, end) && time <= Math.max(start, end);
  });

/** Whether a day of the week, from 0, is the one that a text such as "Saturday - Sunday" names, or lies between both. */
export function isAmong(day: number, days: string | undefined, week: readonly string[]): boolean {
  const [start = -1, end = start] = (days ?? '').split('-').map((name) => week.indexOf(name.trim()));
  return start <= end ? day >= start && day <= end : day >= start || day <= end;
}
