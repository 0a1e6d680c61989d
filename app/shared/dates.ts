const twoDigits = (number: number) => String(number).padStart(2, '0');
const parts = (day: Date) => [
  String(day.getFullYear()),
  twoDigits(day.getMonth() + 1),
  twoDigits(day.getDate()),
];

/** "DD/MM/YYYY", as forms and filters hold a day. */
export function dayText(date: Date): string {
  return parts(date).reverse().join('/');
}

/** "YYYY-MM-DD", as the back end names a day. */
export function dayKey(date: Date): string {
  return parts(date).join('-');
}

/** "MM/DD/YYYY", as a calendar and the bounds of a date take a day. */
export function calendarDate(date: Date): string {
  const [year, month, day] = parts(date);
  return [month, day, year].join('/');
}

/** Reads "DD/MM/YYYY", day and month with one digit too; null for everything that is no real day. */
export function readDay(text: unknown): Date | null {
  const [, day, month, year] = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/.exec(String(text))?.map(Number) ?? [];
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day ? date : null;
}

/** Reads "MM/DD/YYYY" or what the back end sends ("YYYY-MM-DD"), as 00:00 here; an invalid date for anything else. */
export function readBound(text: string): Date {
  const date = new Date(/^\d{4}-\d\d-\d\d$/.test(text) ? `${text}T00:00` : text);
  date.setHours(0, 0, 0, 0);
  return date;
}

/** The minutes since midnight of "HH:mm", either part with one digit too; null for everything that is no time. */
export function readMinutes(text: unknown): number | null {
  const [, hours, minutes] = /^(\d{1,2}):(\d{1,2})$/.exec(String(text))?.map(Number) ?? [];
  return hours < 24 && minutes < 60 ? hours * 60 + minutes : null;
}

/** The English names by which the texts under `DATES` are looked up. */
export function monthName(date: Date): string {
  return date.toLocaleDateString('en', { month: 'long' }).toLowerCase();
}

export function weekdayName(date: Date): string {
  return date.toLocaleDateString('en', { weekday: 'long' }).toLowerCase();
}
