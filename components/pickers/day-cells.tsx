import { h, type FunctionalComponent } from '@stencil/core';
import { compareDays, isSameMonth, monthGrid, writeDay, type Day } from '../core/dates';

/** A day of a calendar, with what marks it. */
export interface CalendarDayCell {
  item: Day;
  /** It is today. */
  current: boolean;
  selected: boolean;
  /** A day of another month, or one that can't be chosen. */
  unselectable: boolean;
  /** Strictly between the ends of the chosen range. */
  redUnderline: boolean;
  selectableFromOtherMonths?: boolean;
  isOutOfRange?: boolean;
}

/** The chosen day, or the first and the last one of a range. */
export interface Choice {
  start?: Day | undefined;
  end?: Day | undefined;
}

const isSame = (day: Day, other: Day | undefined): boolean => !!other && compareDays(day, other) === 0;

/** A day's cell in a calendar that shows the given month, and marks today if it is given. */
export function dayCell(
  item: Day,
  month: Day,
  today: Day | undefined,
  { start, end }: Choice,
): CalendarDayCell {
  return {
    item,
    current: isSame(item, today),
    selected: isSame(item, start) || isSame(item, end),
    unselectable: !isSameMonth(item, month),
    redUnderline: !!start && !!end && compareDays(item, start) > 0 && compareDays(item, end) < 0,
  };
}

/** The cells of a month's grid. Today has its mark in its own month only. */
export function monthCells(month: Day, mondayFirst: boolean, today: Day, choice: Choice): CalendarDayCell[] {
  const marked = isSameMonth(today, month) ? today : undefined;
  return monthGrid(month, mondayFirst).map((item) => dayCell(item, month, marked, choice));
}

/** A day to tap; `day-cells.css` has its look. Draw it in a `MonthGrid`. */
export const DayButton: FunctionalComponent<{
  cell: CalendarDayCell;
  choice: Choice;
  locale: string;
  disabled?: boolean;
  onClick: () => void;
}> = ({ cell, choice: { start, end }, locale, disabled = false, onClick }) => {
  const { item, selected, current, unselectable, redUnderline, isOutOfRange } = cell;
  const isRange = !!start && !!end && !isSame(start, end);
  return (
    <button
      type="button"
      class={{
        day: true,
        unselectable,
        'out-of-range': !!isOutOfRange,
        between: redUnderline,
        'between-start': isRange && isSame(item, start),
        'between-end': isRange && isSame(item, end),
      }}
      aria-label={writeDay(item, 'D MMMM', locale)}
      aria-pressed={String(selected)}
      aria-current={current ? 'date' : undefined}
      aria-disabled={String(disabled)}
      onClick={onClick}
    >
      <span class={{ circle: true, selected, current }}>{item.day}</span>
    </button>
  );
};
