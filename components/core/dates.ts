/*
 * Days and times for the library and, as `library/dates`, for the app. In patterns a D is a day, M a month, Y a year, H
 * an hour and m a minute; MMM and MMMM are the month's name, dd to dddd the weekday's.
 */

/** A day of the calendar, without a time or a zone; months count from 1. */
export interface Day {
  day: number;
  month: number;
  year: number;
}

type NameLength = 'long' | 'short' | 'narrow';

const twoDigits = (value: number): string => String(value).padStart(2, '0');
const countFrom = (first: number, count: number): number[] =>
  Array.from({ length: count }, (_, index) => first + index);

const digits: Record<string, string> = {
  DD: '(?<day>\\d{1,2})',
  MM: '(?<month>\\d{1,2})',
  // A year that is still being typed would lead far into the past.
  YYYY: '(?<year>[1-9]\\d{3})',
};

/** Reads a day, also one such as "1/2/2020"; nothing when the text names no day of the calendar. */
export function readDay(text: string | null | undefined, pattern = 'DD/MM/YYYY'): Day | undefined {
  const form = pattern.replace(/DD|MM|YYYY/g, (part) => digits[part] ?? part);
  const parts = new RegExp(`^${form}$`).exec(text ?? '')?.groups;
  if (!parts) return undefined;
  const [day, month, year] = [parts['day'] ?? 1, parts['month'], parts['year']].map(Number) as [
    number,
    number,
    number,
  ];
  const exists = month >= 1 && month <= 12 && day >= 1 && day <= daysOfMonth(year, month);
  return exists ? { day, month, year } : undefined;
}

export function writeDay(day: Day, pattern = 'DD/MM/YYYY', locale = 'en'): string {
  return writeMoment(dateOf(day), pattern, locale);
}

/** Reads a standard date or "DD/MM/YYYY", each with or without a time; a date alone is its midnight here. */
export function readMoment(text: string | number | null | undefined): Date | undefined {
  const [date = '', time = '00:00'] = String(text ?? '').split(' ');
  if (!/^\d+\//.test(date)) return readStandardMoment(text ?? '');
  const [day, minutes] = [readDay(date), readTime(time)];
  return day && minutes !== undefined ? new Date(day.year, day.month - 1, day.day, 0, minutes) : undefined;
}

/** The day of a standard date or, unlike `readMoment`, of "MM/DD/YYYY". */
export function readStandardDay(text: string | null | undefined): Day | undefined {
  const date = readStandardMoment(text ?? '');
  return date && dayOf(date);
}

function readStandardMoment(text: string | number): Date | undefined {
  const date = new Date(/^\d{4}-\d\d-\d\d$/.test(String(text)) ? `${text}T00:00` : text);
  return Number.isNaN(date.getTime()) ? undefined : date;
}

/** What `writeRecent` calls these days, unless the page has other words. */
export const recentDays = { today: 'Today', yesterday: 'Yesterday' };

/** A moment by a word of its own when it is of today or yesterday, otherwise as `writeMoment` writes it. */
export function writeRecent(
  date: Date,
  words: typeof recentDays | null | undefined,
  pattern: string,
  locale?: string,
): string {
  const { today, yesterday } = words ?? recentDays;
  const days = daysFromToday(dayOf(date));
  return days === 0 ? today : days === -1 ? yesterday : writeMoment(date, pattern, locale);
}

/**
 * What stands in [brackets] is written as it is, and so is an h that stands alone. Only a pattern with names needs the
 * locale.
 */
export function writeMoment(date: Date, pattern: string, locale = 'en'): string {
  const day = Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  const name = (part: 'month' | 'weekday', length: NameLength) =>
    nameFormat(locale, part, length).format(day);
  const year = String(date.getFullYear());
  const parts: Record<string, () => string> = {
    D: () => String(date.getDate()),
    DD: () => twoDigits(date.getDate()),
    dd: () => name('weekday', 'short').slice(0, 2),
    ddd: () => name('weekday', 'short'),
    dddd: () => name('weekday', 'long'),
    M: () => String(date.getMonth() + 1),
    MM: () => twoDigits(date.getMonth() + 1),
    MMM: () => name('month', 'short'),
    MMMM: () => name('month', 'long'),
    Y: () => year,
    YY: () => year.slice(-2),
    YYYY: () => year,
    H: () => String(date.getHours()),
    HH: () => twoDigits(date.getHours()),
    h: () => String(date.getHours() % 12 || 12),
    hh: () => twoDigits(date.getHours() % 12 || 12),
    mm: () => twoDigits(date.getMinutes()),
    ss: () => twoDigits(date.getSeconds()),
  };
  return pattern.replace(
    /\[(.*?)\]|([A-Za-z])\2+|[DMY]|[Hh](?=[:.]mm)/g,
    (token, literal?: string) => literal ?? parts[token]?.() ?? token,
  );
}

/** The minutes after midnight of "HH:mm", also of "9:5"; nothing when the text names no time of a day. */
export function readTime(text: string | null | undefined): number | undefined {
  const [, hour, minutes] = /^(\d{1,2}):(\d{1,2})$/.exec(text ?? '')?.map(Number) ?? [];
  return hour !== undefined && minutes !== undefined && hour < 24 && minutes < 60
    ? hour * 60 + minutes
    : undefined;
}

/** The 48 half hours of a day, "00:00" to "23:30". */
export const halfHours: readonly string[] = countFrom(0, 48).map(
  (index) => `${twoDigits(Math.floor(index / 2))}:${index % 2 ? '30' : '00'}`,
);

export function dayOf(date: Date): Day {
  return { day: date.getDate(), month: date.getMonth() + 1, year: date.getFullYear() };
}

function dateOf({ day, month, year }: Day): Date {
  return new Date(year, month - 1, day);
}

export function today(): Day {
  return dayOf(new Date());
}

/** 0 today, -1 yesterday, 1 tomorrow, whatever the clocks do in between. */
export function daysFromToday(day: Day): number {
  const count = ({ year, month, day }: Day) => Date.UTC(year, month - 1, day) / 86_400_000;
  return count(day) - count(today());
}

/** The day so many days later or, with a negative number, earlier. */
export function addDays({ year, month, day }: Day, days: number): Day {
  return dayOf(new Date(year, month - 1, day + days));
}

/** The same day so many months later or earlier, or the last one of a month that is too short for it. */
export function addMonths({ day, month, year }: Day, months: number): Day {
  const first = dayOf(new Date(year, month - 1 + months, 1));
  return { ...first, day: Math.min(day, daysOfMonth(first.year, first.month)) };
}

/** Negative when the first day is earlier, 0 when both are the same. */
export function compareDays(one: Day, other: Day): number {
  return one.year - other.year || one.month - other.month || one.day - other.day;
}

/** Whether the day lies between two others or is one of them; one that is missing sets no limit. */
export function isWithin(day: Day, earliest: Day | undefined, latest: Day | undefined): boolean {
  return !(earliest && compareDays(day, earliest) < 0) && !(latest && compareDays(day, latest) > 0);
}

export function daysOfMonth(year: number, month: number): number {
  return new Date(year, month, 0).getDate();
}

export function isSameMonth(one: Day, other: Day): boolean {
  return one.month === other.month && one.year === other.year;
}

/** The column of a day in its week, from 0. */
export function weekday(day: Day, mondayFirst = false): number {
  return (dateOf(day).getDay() + (mondayFirst ? 6 : 0)) % 7;
}

/** The seven days of the week that holds the day. */
export function weekOf(day: Day, mondayFirst = false): Day[] {
  return daysFrom(addDays(day, -weekday(day, mondayFirst)), 7);
}

/** How many weeks hold days of the day's month: four to six. */
export function weeksOfMonth(day: Day, mondayFirst = false): number {
  return Math.ceil((weekday({ ...day, day: 1 }, mondayFirst) + daysOfMonth(day.year, day.month)) / 7);
}

/**
 * The day's month in whole weeks, with the days around it: six weeks, unless told otherwise. Only a February that ends
 * on a Monday has seven where weeks start with that day.
 */
export function monthGrid(day: Day, mondayFirst = false, weeks?: number): Day[] {
  const [first] = weekOf({ ...day, day: 1 }, mondayFirst) as [Day];
  const last = { ...day, day: daysOfMonth(day.year, day.month) };
  const isOdd = mondayFirst && day.month === 2 && weekday(last, true) === 0;
  return daysFrom(first, 7 * (weeks ?? (isOdd ? 7 : 6)));
}

function daysFrom(first: Day, count: number): Day[] {
  return countFrom(0, count).map((days) => addDays(first, days));
}

/** The months' names, January first. */
export function monthNames(locale: string, length: NameLength = 'long'): string[] {
  const format = nameFormat(locale, 'month', length);
  return countFrom(0, 12).map((month) => format.format(Date.UTC(2024, month)));
}

/** The weekdays' names in the order of a calendar's columns. */
export function dayNames(locale: string, length: NameLength = 'long', mondayFirst = false): string[] {
  const format = nameFormat(locale, 'weekday', length);
  // 7 January 2024 was a Sunday.
  return countFrom(mondayFirst ? 8 : 7, 7).map((day) => format.format(Date.UTC(2024, 0, day)));
}

/** "yesterday", "ayer". */
export function yesterdayName(locale: string): string {
  return new Intl.RelativeTimeFormat(known(locale), { numeric: 'auto' }).format(-1, 'day');
}

/** What a part of a date or a time is called: "day", "día". */
export function partName(part: 'day' | 'month' | 'year' | 'hour' | 'minute', locale: string): string {
  const names = (partNames[locale] ??= new Intl.DisplayNames(known(locale), { type: 'dateTimeField' }));
  return names.of(part) ?? part;
}

/** They take long to make. */
const nameFormats: Record<string, Intl.DateTimeFormat> = {};
const partNames: Record<string, Intl.DisplayNames> = {};

/** Takes days in UTC: a format keeps the zone in which it was made, and the phone may have travelled since. */
function nameFormat(locale: string, part: 'month' | 'weekday', length: NameLength): Intl.DateTimeFormat {
  return (nameFormats[`${locale} ${part} ${length}`] ??= new Intl.DateTimeFormat(known(locale), {
    [part]: length,
    timeZone: 'UTC',
  }));
}

/** Names are English where the locale is none that the browser can read. */
function known(locale: string): string {
  try {
    return Intl.getCanonicalLocales(locale)[0] ?? 'en';
  } catch {
    return 'en';
  }
}
