import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { BoundControl } from '../bound-control';
import { DropDownComponent } from '../drop-down/drop-down.component';

/** The code null means no choice; "disabled" marks an entry that can't be picked. */
export interface SelectOption {
  value: string;
  code: string | number | null;
}

/** Chooses one of several entries and writes its code into the screen's control. */
@Component({
  selector: 'app-select',
  imports: [DropDownComponent],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './select.component.html',
  host: { '[class]': 'selectClass()' },
})
export class SelectComponent {
  protected readonly bound = inject(BoundControl);

  readonly options = input<readonly object[]>([]);
  /** Names the fields of `options` that hold an entry's text and code. */
  readonly optionFormat = input<{ value: string; code: string }>({ value: 'value', code: 'code' });
  /** The text of a first entry that means no choice. */
  readonly defaultOption = input<string>();
  /** Typing into the box narrows the entries. */
  readonly searchSelect = input(false);
  readonly withoutResults = input('Without results');
  readonly label = input<string>();
  readonly placeholder = input('');
  readonly type = input('text');
  readonly selectClass = input('');

  readonly newValueSelect = output<SelectOption['code']>();
  readonly changeValue = output<string>();

  protected readonly open = signal(false);
  protected readonly invalid = computed(() => this.bound.invalid() && this.bound.touched());

  private readonly entries = computed(() => {
    const { value, code } = this.optionFormat();
    const entries = (this.options() as Record<string, never>[]).map((option): SelectOption => ({
      value: option[value],
      code: option[code],
    }));
    const defaultOption = this.defaultOption();
    return defaultOption && entries.every((entry) => entry.code !== null)
      ? [{ value: defaultOption, code: null }, ...entries]
      : entries;
  });

  /** Follows the control; new entries only fill an empty box. */
  protected readonly boxText = linkedSignal<{ code: unknown; entries: SelectOption[] }, string>({
    source: () => ({ code: this.bound.value(), entries: this.entries() }),
    computation: ({ code, entries }, before) => {
      if (before?.source.code === code && (before?.value || !code)) return before?.value ?? '';
      const matches =
        before || code
          ? (entry: SelectOption) => entry.code !== null && String(entry.code) === String(code)
          : (entry: SelectOption) => code !== null && !entry.code;
      return entries.find(matches)?.value ?? '';
    },
  });

  /** What was typed since the entries last changed. */
  private readonly search = linkedSignal({ source: this.entries, computation: () => '' });
  protected readonly filteredOptions = computed(() => {
    const search = plain(this.search());
    if (!search) return this.entries();
    const found = this.entries().filter(({ value }) => value && plain(value).includes(search));
    return found.length > 0 ? found : [{ value: this.withoutResults(), code: 'disabled' }];
  });

  protected readonly rows = computed(() =>
    this.filteredOptions().map(({ value, code }) => ({
      text: value,
      selected: code === this.bound.value(),
      disabled: code === 'disabled',
    })),
  );

  /** Nothing is missing before the user could choose it. */
  protected togglePanelState(open: boolean): void {
    this.open.set(open);
    if (open) return;
    this.search.set('');
    this.bound.touch();
  }

  protected currentValueChange(text: string): void {
    this.search.set(text);
    this.changeValue.emit(text);
  }

  protected optionSelected({ code, value }: SelectOption): void {
    this.open.set(false);
    this.bound.write(code);
    this.boxText.set(code ? value : '');
    this.newValueSelect.emit(code);
  }
}

/** Capitals and accents make no difference to a search. */
function plain(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
}
