export interface CalendarDay {
  /** At 00:00. */
  date: Date;
  /** The day of the month; empty for a blank cell. */
  numDay: number | '';
}

/** The Monday-first weeks that show a month: five or six, or without the days of other months as many as it has. */
export function monthGrid(month: Date, showAllDays: boolean): CalendarDay[][] {
  const first = new Date(month.getFullYear(), month.getMonth(), 1);
  const days = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
  const weeks = Math.ceil((daysSinceMonday(first) + days) / 7);
  return Array.from({ length: showAllDays ? Math.max(weeks, 5) : weeks }, (_, week) =>
    weekFrom(dayAfter(mondayOf(first), 7 * week), first.getMonth(), showAllDays),
  );
}

/** The week of a day; its month is that of its Monday. */
export function weekGrid(day: Date, showAllDays: boolean): CalendarDay[][] {
  const monday = mondayOf(day);
  return [weekFrom(monday, monday.getMonth(), showAllDays)];
}

function weekFrom(monday: Date, month: number, showAllDays: boolean): CalendarDay[] {
  return Array.from({ length: 7 }, (_, index) => {
    const date = dayAfter(monday, index);
    return { date, numDay: showAllDays || date.getMonth() === month ? date.getDate() : '' };
  });
}

function daysSinceMonday(day: Date): number {
  return (day.getDay() + 6) % 7;
}

function mondayOf(day: Date): Date {
  return dayAfter(day, -daysSinceMonday(day));
}

function dayAfter(day: Date, days: number): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() + days);
}
