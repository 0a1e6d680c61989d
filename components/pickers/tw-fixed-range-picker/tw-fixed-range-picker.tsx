import { Component, Event, h, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { bringIntoView } from '../../core/calendar';
import { monthNames, today } from '../../core/dates';
import { given } from '../../core/given';
import { IconButton } from '../../core/icon';

/** A month by its short name, and its year in four digits. */
export interface MonthChoice {
  monthName: string;
  relatedYear: string;
}

/** A quarter by any of its months, counted from 0. */
export interface QuarterChoice {
  index: number;
}

/** A month or a quarter, counted from 0, of a year. */
interface Choice {
  index: number;
  year: number;
}

export interface MonthClicked {
  type: 'monthly';
  month: string;
  year: string;
}

export interface QuarterClicked {
  type: 'quarterly';
  startMonth: string;
  endMonth: string;
  year: string;
}

export interface YearClicked {
  type: 'yearly';
  year: string;
}

const firstYear = 1951;
const lastYear = 2050;
const [monthly, quarterly, annual] = [0, 1, 2];

/** A month, a quarter or a year to choose, each on a tab of its own. */
@Component({
  tag: 'tw-fixed-range-picker',
  styleUrls: ['../../core/measured.css', '../../core/calendar.css', 'tw-fixed-range-picker.css'],
  shadow: true,
})
export class TwFixedRangePicker {
  /** The years of the annual tab; two equal ones count as not given. */
  @Prop() startingYear = firstYear;
  @Prop() endingYear = lastYear;
  /** The year that the months belong to at first. */
  @Prop() referenceYear: number;
  @Prop() locale = 'en';
  @Prop() monthlyText = 'Monthly';
  @Prop() quarterlyText = 'Quarterly';
  @Prop() annualText = 'Annual';
  @Prop() preSelectedMonth: MonthChoice;
  /** Holds in every year. */
  @Prop() preSelectedQuarter: QuarterChoice;
  @Prop() preSelectedYear: string;
  /** 0 monthly, 1 quarterly, 2 annual. */
  @Prop({ mutable: true }) tabsSelected = monthly;

  /** What the user has turned to and tapped; until then, and once the page changes them, the properties hold. */
  @State() yearViewed?: number;
  @State() monthSelected?: Choice;
  @State() quarterlySelected?: Choice;
  @State() yearSelected?: number;

  @Event() monthClicked: EventEmitter<MonthClicked>;
  @Event() quarterClicked: EventEmitter<QuarterClicked>;
  @Event() yearClicked: EventEmitter<YearClicked>;

  private yearBox?: HTMLElement;

  @Watch('preSelectedMonth')
  takeMonth(): void {
    this.monthSelected = undefined;
  }

  @Watch('preSelectedQuarter')
  takeQuarter(): void {
    this.quarterlySelected = undefined;
  }

  @Watch('preSelectedYear')
  takeYear(): void {
    this.yearSelected = undefined;
  }

  componentDidRender(): void {
    const year = this.chosenYear() ?? today().year;
    const cell = this.yearBox?.children[this.yearArray().indexOf(year)];
    if (this.yearBox && cell) bringIntoView(this.yearBox, cell as HTMLElement);
  }

  private limits(): [number, number] {
    const [start, end] = [this.startingYear ?? firstYear, this.endingYear ?? lastYear];
    return start < end ? [start, end] : [end, start];
  }

  private yearArray(): number[] {
    const limits = this.limits();
    const [start, end] = limits[0] === limits[1] ? [firstYear, lastYear] : limits;
    return Array.from({ length: end - start + 1 }, (_, index) => start + index);
  }

  private shownYear(): number {
    const [start, end] = this.limits();
    const isOffered = (year: number) => year >= start && year <= end;
    return this.yearViewed ?? [this.referenceYear, today().year].find(isOffered) ?? start;
  }

  private chosenYear(): number | undefined {
    return this.yearSelected ?? (given(this.preSelectedYear) ? Number(this.preSelectedYear) : undefined);
  }

  private chosenMonth(names: string[]): Choice | undefined {
    const { monthName, relatedYear } = this.preSelectedMonth ?? {};
    if (this.monthSelected || !given(monthName)) return this.monthSelected;
    const wanted = monthName.toLowerCase();
    const texts = names.map((name) => name.toLowerCase());
    // Browsers shorten differently: "sep" is "sept" to another.
    const isAlike = (text: string) => text.startsWith(wanted) || wanted.startsWith(text);
    const index = texts.includes(wanted) ? texts.indexOf(wanted) : texts.findIndex(isAlike);
    return { index, year: Number(relatedYear) };
  }

  private chosenQuarter(): Choice {
    const index = Math.floor((this.preSelectedQuarter?.index ?? -1) / 3);
    return this.quarterlySelected ?? { index, year: this.shownYear() };
  }

  /** The month or its quarter, as the chosen tab wants it, of the year that was drawn around it. */
  private choose(names: string[], month: number, year: number): void {
    this.yearViewed = year;
    if (this.tabsSelected === quarterly) this.chooseQuarter(names, Math.floor(month / 3), year);
    else this.chooseMonth(names, month, year);
  }

  private chooseMonth(names: string[], index: number, year: number): void {
    this.monthSelected = { index, year };
    this.monthClicked.emit({ type: 'monthly', month: names[index] ?? '', year: String(year) });
  }

  private chooseQuarter(names: string[], index: number, year: number): void {
    const [startMonth = '', , endMonth = ''] = names.slice(index * 3);
    this.quarterlySelected = { index, year };
    this.quarterClicked.emit({ type: 'quarterly', startMonth, endMonth, year: String(year) });
  }

  private chooseYear(year: number): void {
    this.yearSelected = year;
    this.yearClicked.emit({ type: 'yearly', year: String(year) });
  }

  private renderTab(label: string, tab: number) {
    const isActive = tab === this.tabsSelected;
    return (
      <button
        type="button"
        class={{ tab: true, active: isActive }}
        aria-pressed={String(isActive)}
        onClick={() => (this.tabsSelected = tab)}
      >
        <span>{label}</span>
      </button>
    );
  }

  private renderArrow(icon: string, years: number) {
    return (
      <IconButton
        name={icon}
        glyph
        size="2.4rem"
        color="var(--grey-10)"
        label={String(this.shownYear() + years)}
        onClick={() => (this.yearViewed = this.shownYear() + years)}
      />
    );
  }

  private renderCell(text: string, isSelected: boolean, choose: () => void) {
    return (
      <button
        type="button"
        class={{ cell: true, selected: isSelected }}
        aria-pressed={String(isSelected)}
        onClick={choose}
      >
        <span class="pill">{text}</span>
      </button>
    );
  }

  private renderMonths() {
    const year = this.shownYear();
    const names = monthNames(this.locale, 'short').map(
      (name) => name.charAt(0).toUpperCase() + name.slice(1),
    );
    const isQuarterly = this.tabsSelected === quarterly;
    const chosen = isQuarterly ? this.chosenQuarter() : this.chosenMonth(names);
    return [
      <div class="calendar-month">
        {this.renderArrow('ios-arrow-back', -1)}
        <div class="header-calendar-title" aria-live="polite">
          {year}
        </div>
        {this.renderArrow('ios-arrow-forward', 1)}
      </div>,
      <div class={{ months: true, quarters: isQuarterly }}>
        {names.map((name, month) => {
          const index = isQuarterly ? Math.floor(month / 3) : month;
          const isSelected = chosen?.index === index && chosen.year === year;
          return this.renderCell(name, isSelected, () => this.choose(names, month, year));
        })}
      </div>,
    ];
  }

  private renderYears() {
    const chosen = this.chosenYear();
    return (
      <div class="years" ref={(box) => (this.yearBox = box)}>
        {this.yearArray().map((year) =>
          this.renderCell(String(year), year === chosen, () => this.chooseYear(year)),
        )}
      </div>
    );
  }

  render() {
    const isAnnual = this.tabsSelected === annual;
    return (
      <div class="picker">
        <div class={{ tabs: true, raised: isAnnual }}>
          {[this.monthlyText, this.quarterlyText, this.annualText].map((label, tab) =>
            this.renderTab(label, tab),
          )}
          <div class="underline" style={{ translate: `${this.tabsSelected * 100}%` }} />
        </div>
        {isAnnual ? this.renderYears() : this.renderMonths()}
      </div>
    );
  }
}
