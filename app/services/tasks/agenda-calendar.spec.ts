import { readDay, writeDay } from 'library/dates';
import { type AgendaCalendar, fold, marksAround, stepMonth, stepWeek, unfold } from './agenda-calendar';

const day = (text: string) => readDay(text, 'YYYY-MM-DD')!;

describe('Calendar of the agenda', () => {
  it.each([
    // Selected, shown, the step, and the day that the month or week then shows.
    ['month', '2025-03-10', '2025-03-10', 1, '2025-04-01'],
    ['month', '2025-03-10', '2025-04-01', -1, '2025-03-10'],
    ['month', '2025-01-31', '2025-01-31', -1, '2024-12-01'],
    ['week', '2025-03-09', '2025-03-09', 1, '2025-03-10'],
    ['week', '2025-03-09', '2025-03-09', -1, '2025-02-24'],
    ['week', '2025-03-09', '2025-03-10', -1, '2025-03-09'],
  ] as const)('moves by one %s from %s', (kind, selected, shown, step, reached) => {
    const calendar: AgendaCalendar = {
      dateInterface: 2,
      daySelected: day(selected),
      monthDate: day(shown),
      weekDate: day(shown),
    };
    const moved = kind === 'month' ? stepMonth(calendar, step).monthDate : stepWeek(calendar, step).weekDate;
    expect(writeDay(moved, 'YYYY-MM-DD')).toBe(reached);
  });

  it('unfolds and folds between none, week and month, which take over what the other showed', () => {
    const [month, week] = [day('2025-04-01'), day('2025-03-31')];
    const calendar: AgendaCalendar = {
      dateInterface: 2,
      daySelected: week,
      monthDate: month,
      weekDate: week,
    };
    const asWeek = fold(calendar);
    expect(asWeek).toMatchObject({ dateInterface: 1, weekDate: month });
    expect(fold(asWeek).dateInterface).toBe(0);
    expect(fold(fold(asWeek)).dateInterface).toBe(0);
    expect(unfold(fold(asWeek)).dateInterface).toBe(1);
    expect(unfold(asWeek)).toMatchObject({ dateInterface: 2, monthDate: month });
    expect(unfold(calendar)).toMatchObject({ dateInterface: 2, monthDate: week });
  });

  it.each([
    ['2025-03-10', '2025-02-01', '2025-04-30'],
    ['2025-12-15', '2025-11-01', '2026-01-31'],
    ['2025-01-31', '2024-12-01', '2025-02-28'],
  ])('asks for the marks of three months around %s', (around, fechaActuacionInicio, fechaActuacionFin) => {
    expect(marksAround(day(around))).toEqual({ fechaActuacionInicio, fechaActuacionFin });
  });
});
