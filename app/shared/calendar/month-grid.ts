import { type Day, isSameMonth, monthGrid, weekOf, weeksOfMonth } from 'library/dates';

export interface CalendarDay {
  date: Day;
  /** The day of the month; empty for a blank cell. */
  numDay: number | '';
}

/** The Monday-first weeks that show a month: five or six, or without the days of other months as many as it has. */
export function monthWeeks(month: Day, showAllDays: boolean): CalendarDay[][] {
  const count = weeksOfMonth(month, true);
  const days = monthGrid(month, true, showAllDays ? Math.max(count, 5) : count);
  return Array.from({ length: days.length / 7 }, (_, week) =>
    cells(days.slice(7 * week, 7 * week + 7), month, showAllDays),
  );
}

/** The week of a day; its month is that of its Monday. */
export function dayWeek(day: Day, showAllDays: boolean): CalendarDay[][] {
  const days = weekOf(day, true);
  return [cells(days, days[0], showAllDays)];
}

function cells(days: Day[], month: Day, showAllDays: boolean): CalendarDay[] {
  return days.map((date) => ({ date, numDay: showAllDays || isSameMonth(date, month) ? date.day : '' }));
}
