const two = (value: number) => String(value).padStart(2, '0');

/** A moment counted in days from today, at a time such as "09:30". */
export function fromToday(days: number, time = '00:00'): Date {
  const now = new Date();
  const [hours, minutes] = time.split(':').map(Number);
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + days, hours, minutes);
}

/** "YYYY-MM-DD" */
export function isoDay(date: Date): string {
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}

/** "DD/MM/YYYY", or with another sign between the parts. */
export function spanishDay(date: Date, sign = '/'): string {
  return isoDay(date).split('-').reverse().join(sign);
}

/** "HH:mm" */
export function timeOfDay(date: Date): string {
  return `${two(date.getHours())}:${two(date.getMinutes())}`;
}

/** "DD/MM/YYYY HH:mm" */
export function spanishMoment(date: Date): string {
  return `${spanishDay(date)} ${timeOfDay(date)}`;
}

/** Reads "DD/MM/YYYY HH:mm"; nothing when the text is no such moment. */
export function readMoment(text: string): Date | undefined {
  const parts = /^(\d{2})\/(\d{2})\/(\d{4}) (\d{2}):(\d{2})$/.exec(text)?.slice(1).map(Number);
  if (!parts) return undefined;
  const [day, month, year, hours, minutes] = parts as [number, number, number, number, number];
  const date = new Date(year, month - 1, day, hours, minutes);
  return spanishMoment(date) === text ? date : undefined;
}
