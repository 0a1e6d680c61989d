import { compareDays, daysOfMonth, readDay, readTime, writeDay } from '../../core/dates';

/** What is typed in segments: a time in two, a date in three, a range of two dates in six. */
export type Form = 'time' | 'date' | 'range';

export type Kind = 'hour' | 'minute' | 'day' | 'month' | 'year';

const date: Kind[] = ['day', 'month', 'year'];
export const kinds: Record<Form, Kind[]> = {
  time: ['hour', 'minute'],
  date,
  range: [...date, ...date],
};

export const sizeOf = (kind: Kind | undefined): number => (kind === 'year' ? 4 : 2);

/** The lowest digit that no second one can follow, the highest value, and what zero and a higher one turn into. */
const rules = {
  hour: { alone: 3, highest: 23, zero: '00', beyond: '00' },
  minute: { alone: 10, highest: 59, zero: '00', beyond: '59' },
  day: { alone: 4, highest: 31, zero: '01', beyond: '31' },
  month: { alone: 2, highest: 12, zero: '01', beyond: '12' },
};

function correctedPart(kind: Kind, digits: string, [first, last]: [number, number]): string {
  const value = Number(digits);
  if (kind === 'year') return digits.length < 4 ? digits : String(Math.max(first, Math.min(value, last)));
  const { alone, highest, zero, beyond } = rules[kind];
  if (digits.length < 2) return value >= alone ? `0${digits}` : digits;
  if (value > highest) return beyond;
  return value === 0 ? zero : digits;
}

/** A day that its month doesn't have becomes the month's last one; 29 February waits for the year. */
function correctedDay(date: string[]): string[] {
  const [day = '', month = '', year = ''] = date;
  if (month.length < 2) return date;
  const last = daysOfMonth(year.length === 4 ? Number(year) : 2000, Number(month));
  return Number(day) > last ? [String(last), month, year] : date;
}

/** The digits of all segments as a plausible time or date. */
export function corrected(form: Form, digits: string[], years: [number, number]): string[] {
  const parts = kinds[form].map((kind, index) => correctedPart(kind, digits[index] ?? '', years));
  return form === 'time' ? parts : [...correctedDay(parts.slice(0, 3)), ...correctedDay(parts.slice(3))];
}

/** The typed texts, whole or not: a time, a date, or the two dates of a range. */
export function textsOf(form: Form, digits: string[]): string[] {
  if (form === 'time') return [digits[1] ? digits.join(':') : (digits[0] ?? '')];
  const dates = form === 'range' ? [digits.slice(0, 3), digits.slice(3)] : [digits];
  return dates.map((date) => (date.some(Boolean) ? date.join('/') : ''));
}

/** The same digits, unless they are those of a range whose second date is the earlier one. */
export function ordered(form: Form, digits: string[]): string[] {
  const [start, end] = textsOf(form, digits).map((text) => readDay(text));
  return start && end && compareDays(start, end) > 0 ? [...digits.slice(3), ...digits.slice(0, 3)] : digits;
}

/** The digits of a time or a date, also of "1/2/2020"; empty ones where the text is neither. */
export function digitsOf(form: Form, text: string): string[] {
  if (form !== 'time') {
    const day = readDay(text);
    return day ? writeDay(day).split('/') : ['', '', ''];
  }
  return readTime(text) === undefined ? ['', ''] : text.split(':').map((part) => part.padStart(2, '0'));
}

/** The same for what was written elsewhere, with any signs and perhaps the year first: "2020-02-01", "9.30". */
export function digitsWithin(form: Form, text: string): string[] {
  const parts = text.trim().split(/\D+/);
  const isYearFirst = parts[0]?.length === 4;
  return digitsOf(form, (isYearFirst ? parts.reverse() : parts).join(form === 'time' ? ':' : '/'));
}
