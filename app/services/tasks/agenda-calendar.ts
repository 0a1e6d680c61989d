import { addDays, addMonths, compareDays, type Day, isSameMonth, weekOf, writeDay } from 'library/dates';

/** The calendar above the tasks of one day. */
export interface AgendaCalendar {
  /** 2 the month, 1 the week, 0 none. */
  dateInterface: 0 | 1 | 2;
  daySelected: Day;
  /** A day of the month, and one of the week, that show. */
  monthDate: Day;
  weekDate: Day;
}

/** Towards later days, or towards earlier ones. */
export type Step = 1 | -1;

export function selectDay(calendar: AgendaCalendar, day: Day): AgendaCalendar {
  return { ...calendar, daySelected: day, monthDate: day, weekDate: day };
}

/** The next month starts at its first day, that of the selected day at this one. */
export function stepMonth(calendar: AgendaCalendar, step: Step): AgendaCalendar {
  const { daySelected, monthDate } = calendar;
  const reached = addMonths({ ...monthDate, day: 1 }, step);
  return { ...calendar, monthDate: isSameMonth(daySelected, reached) ? daySelected : reached };
}

export function stepWeek(calendar: AgendaCalendar, step: Step): AgendaCalendar {
  const { daySelected, weekDate } = calendar;
  const reached = weekOf(addDays(weekDate, 7 * step), true);
  return { ...calendar, weekDate: reached.find((day) => compareDays(day, daySelected) === 0) ?? reached[0] };
}

/** From none over the week to the month, which the next swipe leads back to that of the week. */
export function unfold(calendar: AgendaCalendar): AgendaCalendar {
  if (calendar.dateInterface === 0) return { ...calendar, dateInterface: 1 };
  return { ...calendar, dateInterface: 2, monthDate: calendar.weekDate };
}

export function fold(calendar: AgendaCalendar): AgendaCalendar {
  if (calendar.dateInterface < 2) return { ...calendar, dateInterface: 0 };
  return { ...calendar, dateInterface: 1, weekDate: calendar.monthDate };
}

/** The marks are asked for with the months before and after. */
export function marksAround(day: Day): { fechaActuacionInicio: string; fechaActuacionFin: string } {
  const first = { ...day, day: 1 };
  return {
    fechaActuacionInicio: writeDay(addMonths(first, -1), 'YYYY-MM-DD'),
    fechaActuacionFin: writeDay(addDays(addMonths(first, 2), -1), 'YYYY-MM-DD'),
  };
}
