/** A day of the calendar, without a time or a zone; months count from 1. */
export interface Day {
  day: number;
  month: number;
  year: number;
}

const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** Reads dd/mm/yyyy by position; nothing when the text names no day of the calendar. */
export function readDay(text: string | undefined): Day | undefined {
  const [day, month, year] = [text?.slice(0, 2), text?.slice(3, 5), text?.slice(6)].map(Number) as [
    number,
    number,
    number,
  ];
  // A year that is still being typed would lead far into the past.
  const exists = year > 999 && month >= 1 && month <= 12 && day >= 1 && day <= daysOfMonth(year, month);
  return exists ? { day, month, year } : undefined;
}

export function writeDay({ day, month, year }: Day): string {
  return `${twoDigits(day)}/${twoDigits(month)}/${year}`;
}

const dayOf = (date: Date): Day => ({
  day: date.getDate(),
  month: date.getMonth() + 1,
  year: date.getFullYear(),
});

export function today(): Day {
  return dayOf(new Date());
}

/** The day so many days later or, with a negative number, earlier. */
export function addDays({ year, month, day }: Day, days: number): Day {
  return dayOf(new Date(year, month - 1, day + days));
}

/** Negative when the first day is earlier, 0 when both are the same. */
export function compareDays(one: Day, other: Day): number {
  return one.year - other.year || one.month - other.month || one.day - other.day;
}

export function daysOfMonth(year: number, month: number): number {
  return new Date(year, month, 0).getDate();
}

/** The month so many months later or, with a negative number, earlier. */
export function addMonths({ year, month }: Pick<Day, 'year' | 'month'>, months: number): Omit<Day, 'day'> {
  const index = year * 12 + month - 1 + months;
  return { year: Math.floor(index / 12), month: (((index % 12) + 12) % 12) + 1 };
}

/** The column of a day in its week, from 0. */
export function weekday({ year, month, day }: Day, mondayFirst = false): number {
  return (new Date(year, month - 1, day).getDay() + (mondayFirst ? 6 : 0)) % 7;
}

export interface MonthGrid {
  /** Days of the previous month that fill the first week. */
  leading: number[];
  days: number[];
  /** Days of the next month that fill the last week. */
  trailing: number[];
}

/** A month in whole weeks; a month of few weeks gets one more, so that the calendar keeps about the same height. */
export function monthGrid(year: number, month: number, mondayFirst = false): MonthGrid {
  const length = daysOfMonth(year, month);
  const previous = addMonths({ year, month }, -1);
  const previousLength = daysOfMonth(previous.year, previous.month);
  const before = weekday({ year, month, day: 1 }, mondayFirst);
  const after = 6 - weekday({ year, month, day: length }, mondayFirst);
  const isShort = before + length + after < 36;
  return {
    leading: countFrom(previousLength - before + 1, before),
    days: countFrom(1, length),
    trailing: countFrom(1, isShort ? after + 7 : after),
  };
}

const countFrom = (first: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => first + index);

/** Reads hh:mm by position, as minutes after midnight; nothing when the text names no time of a day. */
export function readTime(text: string | undefined): number | undefined {
  const [, hour, minutes] = /^([01]\d|2[0-3]).([0-5]\d)/.exec(text ?? '') ?? [];
  return hour === undefined ? undefined : Number(hour) * 60 + Number(minutes);
}

/** The 48 half hours of a day, "00:00" to "23:30". */
export const halfHours: readonly string[] = countFrom(0, 48).map(
  (index) => `${twoDigits(Math.floor(index / 2))}:${index % 2 ? '30' : '00'}`,
);

/** The names that a page doesn't give are in the page's own language. */
const pageLanguage = () => globalThis.document?.documentElement.lang || 'en';

/** The months' names, January first. */
export function monthNames(locale = pageLanguage(), length: 'long' | 'short' = 'long'): string[] {
  const format = new Intl.DateTimeFormat(locale, { month: length, timeZone: 'UTC' });
  return countFrom(0, 12).map((month) => format.format(Date.UTC(2024, month, 1)));
}

/** The weekdays' names in the order of the calendar's columns. */
export function dayNames(
  locale = pageLanguage(),
  length: 'long' | 'short' | 'narrow' = 'narrow',
  mondayFirst = false,
): string[] {
  const format = new Intl.DateTimeFormat(locale, { weekday: length, timeZone: 'UTC' });
  // 7 January 2024 was a Sunday.
  return countFrom(mondayFirst ? 8 : 7, 7).map((day) => format.format(Date.UTC(2024, 0, day)));
}
