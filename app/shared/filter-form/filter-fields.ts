import { type AbstractControl, FormControl, FormGroup } from '@angular/forms';
import { readStandardDay, writeDay } from 'library/dates';
import type { FilterCode, TaskFilterDefinition } from '../../services/tasks/tasks.records';
import {
  dateFormatValidator,
  dateRangeValidator,
  maxDateValidator,
  minDateValidator,
} from '../../services/validators';

/** Stands for the code of what has no value, such as tasks without an origin. */
const NO_VALUE = '%%';
/** The preset whose days the agent chooses, within its range. */
export const FREE_RANGE = 'ZRANG';

/** Something to choose, named by its label. */
export interface FilterOption {
  code: FilterCode | null;
  value: string;
}

/** The text of a key, or what is to stand there if it has none. */
export type Texts = (key: string, otherwise: string) => string;

/** One filter of the form. The days of a range are "DD/MM/YYYY". */
export type FilterField = CodesField | DatesField | CodeField | OtherField;

export function createField(definition: TaskFilterDefinition, texts: Texts): FilterField {
  switch (definition.codType) {
    case 0:
      return new CodesField(definition, texts);
    case 1:
      return new DatesField(definition, texts);
    case 2:
      return new CodeField(definition, texts);
    default:
      return new OtherField(definition, texts);
  }
}

abstract class Field {
  abstract readonly codType: number;
  readonly key: string;
  readonly title: string;
  abstract readonly control: AbstractControl;

  constructor({ key }: TaskFilterDefinition, texts: Texts) {
    this.key = key;
    this.title = texts(`${groupOf(key)}.TITLE`, key);
  }

  /** What the list is to be filtered by; nothing when nothing is chosen. */
  getValue(): FilterCode[] {
    return this.getChosen().map(({ code }) => code!);
  }

  /** The choice in short, beside the title. */
  abstract getFilterValue(): string;

  /** The options chosen, with the codes that the filter gives them. */
  getChosen(): FilterOption[] {
    return [];
  }

  /** Shows a filter that applies. A code that is no longer offered is passed over. */
  abstract restore(value: FilterCode[], preset?: string | null): void;
}

/** Any number of codes, each with a box to tick. */
export class CodesField extends Field {
  readonly codType = 0;
  readonly boxes: { code: string; label: string; control: FormControl<boolean | null> }[];
  readonly control: FormGroup;

  constructor(definition: TaskFilterDefinition, texts: Texts) {
    super(definition, texts);
    this.boxes = optionsOf(definition, texts)
      .filter(({ code }) => code !== null)
      .map(({ code, value }) => ({ code: String(code), label: value, control: new FormControl(false) }));
    this.control = new FormGroup(Object.fromEntries(this.boxes.map(({ code, control }) => [code, control])));
  }

  getFilterValue(): string {
    const count = this.getChosen().length;
    return count > 0 ? `(${count})` : '';
  }

  override getChosen(): FilterOption[] {
    return this.boxes
      .filter(({ control }) => control.value)
      .map(({ code, label }) => ({ code, value: label }));
  }

  restore(value: FilterCode[]): void {
    const codes = value.map((code) => String(code) || NO_VALUE);
    for (const { code, control } of this.boxes) control.setValue(codes.includes(code));
  }
}

/** A range of days, from a preset. */
export class DatesField extends Field {
  readonly codType = 1;
  readonly presets: FilterOption[];
  readonly select = new FormControl<string | null>('');
  readonly start = new FormControl<string | null>('', dateFormatValidator());
  readonly end = new FormControl<string | null>('', dateFormatValidator());
  readonly dates = new FormGroup({ 'date-start': this.start, 'date-end': this.end }, dateRangeValidator());
  readonly control = new FormGroup({ select: this.select, dates: this.dates });
  private readonly ranges: Map<FilterCode | null, readonly string[]>;

  constructor(definition: TaskFilterDefinition, texts: Texts) {
    super(definition, texts);
    const { elements } = definition;
    this.ranges = new Map(elements.map(({ code, value }) => [code, value as [string, string]]));
    this.presets = elements.map(({ code }) => ({
      code,
      value: texts(`FILTERS_ADVANCED.DATE.${String(code).toUpperCase()}`, String(code)),
    }));
  }

  /** The first and the last day that the agent may choose. */
  get freeRange(): readonly string[] {
    return this.ranges.get(FREE_RANGE) ?? [];
  }

  /** A preset fills both days, and no preset empties them. */
  setDate(preset: FilterCode | null): void {
    const range = this.ranges.get(preset);
    this.measureBy(range);
    const [first, last] = (range ?? []).map((text) => {
      const day = readStandardDay(text);
      return day ? writeDay(day) : null;
    });
    this.dates.setValue({ 'date-start': first ?? null, 'date-end': last ?? null });
  }

  /** The key of what is wrong with the range as a whole. */
  getErrorDate(): string {
    const { errors } = this.dates;
    if (!errors) return '';
    return `FILTERS_ADVANCED.DATE.${errors['dateMinor'] ? 'ERROR_DATE_MINOR' : 'ERROR_DATE_VOID'}`;
  }

  override getValue(): FilterCode[] {
    const { start, end } = this;
    return this.dates.valid && start.value && end.value ? [start.value, end.value] : [];
  }

  getFilterValue(): string {
    const days = this.getValue();
    return days.length > 0 ? `(${days.join('-')})` : '';
  }

  restore([first, last]: FilterCode[], preset?: string | null): void {
    const range = this.ranges.get(preset ?? null);
    if (range) this.select.setValue(preset!);
    this.dates.setValue({ 'date-start': String(first), 'date-end': String(last) });
    // From their next change on: the days of a preset that was chosen yesterday may lie outside it today.
    this.measureBy(range);
  }

  private measureBy(range: readonly string[] | undefined): void {
    const checks = [dateFormatValidator()];
    if (range) checks.push(minDateValidator(range[0]), maxDateValidator(range[1]));
    for (const date of [this.start, this.end]) date.setValidators(checks);
  }
}

/** One code of many. */
export class CodeField extends Field {
  readonly codType = 2;
  readonly options: FilterOption[];
  readonly control = new FormControl<FilterCode | null>('');

  constructor(definition: TaskFilterDefinition, texts: Texts) {
    super(definition, texts);
    this.options = optionsOf(definition, texts);
  }

  getFilterValue(): string {
    const [chosen] = this.getChosen();
    return chosen ? `(${chosen.value})` : '';
  }

  override getChosen(): FilterOption[] {
    const chosen = this.find(this.control.value);
    return chosen ? [{ ...chosen, code: chosen.code === NO_VALUE ? '' : chosen.code }] : [];
  }

  restore([code]: FilterCode[]): void {
    this.control.setValue(this.find(code === '' ? NO_VALUE : code)?.code ?? '');
  }

  private find(wanted: FilterCode | null): FilterOption | undefined {
    return this.options.find(({ code }) => code !== null && String(code) === String(wanted));
  }
}

/** A filter whose kind this app doesn't know: a title, and nothing to choose. */
export class OtherField extends Field {
  readonly codType = -1;
  readonly control = new FormGroup({});

  getFilterValue(): string {
    return '';
  }

  restore(): void {}
}

function groupOf(key: string): string {
  return `FILTERS_ADVANCED.${key.toUpperCase()}`;
}

function optionsOf({ key, elements }: TaskFilterDefinition, texts: Texts): FilterOption[] {
  return elements.map(({ code, value }) => ({
    code: code === '' ? NO_VALUE : code,
    value: String(value || texts(`${groupOf(key)}.${code}`, String(code))),
  }));
}
