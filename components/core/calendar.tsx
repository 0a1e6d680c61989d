import { h, Listen, Prop, State, type FunctionalComponent, type MixedInCtor } from '@stencil/core';
import { monthNames, type Day } from './dates';
import { Icon } from './icon';
import { textScale } from './lengths';
import { pageLanguage, testPlatform } from './platform';

/** A cell of a month's grid. */
export interface DayCell {
  day: number;
  disabled: boolean;
}

const narrowWindow = 405;

/** The month that a calendar's header names, in three letters where the window is narrow. */
export const calendar = <Base extends MixedInCtor>(base: Base) => {
  class Calendar extends base {
    /** The selected day, dd/mm/yyyy. The month or day that is shown at first follows from it. */
    @Prop() setDateSelected = '';
    @Prop() monthNames: string[] = monthNames(pageLanguage());

    @State() currentMonth: string;
    @State() currentYear: number;
    @State() monthView: string;
    /** The registry promises these of every calendar, also of the one that needs no more than the first. */
    @State() currentDate: number;
    @State() currentDay: number;
    @State() daysInLastMonth: number[] = [];
    @State() daysInThisMonth: DayCell[] = [];
    @State() daysInNextMonth: number[] = [];

    monthName(month: number): string {
      return (this.monthNames ?? monthNames(pageLanguage()))[month - 1] ?? '';
    }

    nameMonth({ year, month }: Day): void {
      this.currentMonth = this.monthName(month);
      this.currentYear = year;
      this.monthResize();
    }

    @Listen('resize', { target: 'window', passive: true })
    monthResize(): void {
      // The window may change before the calendar has been drawn.
      const isNarrow = window.innerWidth < narrowWindow * textScale();
      this.monthView = isNarrow ? this.currentMonth?.slice(0, 3) : this.currentMonth;
    }
  }
  return Calendar;
};

/**
 * An arrow in a calendar's header; `label` names what it leads to. One that was drawn `disabled` takes taps all the same,
 * and keeps the focus: Escape and the phone's back key are heard there.
 */
export const HeaderArrow: FunctionalComponent<{
  icon: string;
  label: string;
  class?: string;
  disabled?: boolean;
  onClick: () => void;
}> = ({ icon, label, class: classes, disabled = false, onClick }) => (
  <button type="button" class={classes} aria-label={label} aria-disabled={String(disabled)} onClick={onClick}>
    <Icon name={icon} glyph size="24px" color="rgba(153, 153, 153, 1)" />
  </button>
);

/** The end of a choice. Confirm takes taps also where it was drawn `disabled`, since nothing was chosen yet. */
export const CalendarButtons: FunctionalComponent<{
  cancelText: string;
  confirmText: string;
  cancelled: () => void;
  confirmed: () => void;
  disabled?: boolean;
}> = ({ cancelText, confirmText, cancelled, confirmed, disabled = false }) => (
  <div class="calendar-buttons">
    <button type="button" class="cancel" onClick={cancelled}>
      {cancelText}
    </button>
    <button type="button" class="confirm" aria-disabled={String(disabled)} onClick={confirmed}>
      {confirmText}
    </button>
  </div>
);

/** A month in weeks: the weekdays' names above its cells; `hold` gets the box of the cells. */
export const MonthGrid: FunctionalComponent<{
  daysNames: string[];
  hold?: (cells?: HTMLElement) => void;
}> = ({ daysNames, hold }, cells) => (
  <div class="calendar-body">
    <div class="calendar-weekday">
      {daysNames.map((name) => (
        <span class="text-grey">{name}</span>
      ))}
    </div>
    <div class="calendar-date" ref={hold}>
      {cells}
    </div>
  </div>
);

/** Whether the page shows a calendar already: one that is still being placed must not scroll the page. */
const isPlaced = (part: Element): boolean => getComputedStyle(part).visibility === 'visible';

/** Android's keyboard leaves little of the page: what matters of a calendar moves to the middle. */
export function centreOnAndroid(part: Element): void {
  if (!testPlatform('android') || !isPlaced(part)) return;
  part.scrollIntoView({ behavior: 'smooth', block: 'center', inline: 'center' });
}

/**
 * Shows a part of a box that scrolls by itself, near the box's top. The page stays: the next tap is meant for what lies
 * under the finger now.
 */
export function bringIntoView(box: HTMLElement, part: HTMLElement): void {
  if (testPlatform('ios') || testPlatform('android')) box.scrollTop = part.offsetTop - 50;
}
