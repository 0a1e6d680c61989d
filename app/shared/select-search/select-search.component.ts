import { Component, computed, inject, input, linkedSignal, output, signal } from '@angular/core';
import { BoundControl } from '../bound-control';
import { DropDownComponent } from '../drop-down/drop-down.component';

/** The id "disabled" marks a row that can't be picked. */
export interface ScopeOption {
  name: string;
  id: string;
}

/** Chooses one of many rows by its code or name. The screen's control holds the code, or code and name joined by "-". */
@Component({
  selector: 'app-select-search',
  imports: [DropDownComponent],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './select-search.component.html',
})
export class SelectSearchComponent {
  protected readonly bound = inject(BoundControl);

  readonly options = input<readonly ScopeOption[]>();
  readonly label = input<string>();
  readonly placeholder = input('');
  readonly selectClass = input('');
  readonly withoutResults = input('Without results');
  readonly type = input('text');
  /** The name of a first row without a code, offered while the user searches. */
  readonly defaultOption = input<string>();

  readonly newValueSelect = output<string>();
  readonly changeValue = output<string>();

  protected readonly panelState = signal(false);
  protected readonly invalid = computed(() => this.bound.invalid() && this.bound.touched());

  private readonly state = computed(() => ({
    value: String(this.bound.value() ?? ''),
    options: this.options() ?? [],
  }));
  protected readonly boxText = computed(() => nameToShow(this.state()));

  /** New rows show whole; a new value shows what holds it. */
  private readonly listed = linkedSignal<
    { value: string; options: readonly ScopeOption[] },
    readonly ScopeOption[]
  >({
    source: this.state,
    computation: ({ value, options }, before) =>
      before?.source.options === options && split(value).code
        ? search(options, value, 'Sin resultados')
        : options,
  });
  /** Null while nothing is searched for. */
  private readonly typed = linkedSignal<unknown, string | null>({
    source: this.state,
    computation: () => null,
  });
  protected readonly filteredOptions = computed(() => {
    const [typed, defaultOption] = [this.typed(), this.defaultOption()];
    if (typed === null) return this.listed();
    const { options } = this.state();
    const candidates = defaultOption ? [{ name: defaultOption, id: '' }, ...options] : options;
    return search(
      candidates.filter(({ name }) => name),
      typed,
      this.withoutResults(),
    );
  });
  protected readonly rows = computed(() => {
    const { code } = split(this.state().value);
    return this.filteredOptions().map(({ id, name }) => ({
      text: id && id !== 'disabled' ? `${id} - ${name}` : name,
      selected: id === code,
      disabled: id === 'disabled',
    }));
  });

  protected togglePanelState(open: boolean): void {
    this.panelState.set(open);
    if (!open) this.typed.set(null);
  }

  protected currentValueChange(text: string): void {
    this.typed.set(text);
    this.changeValue.emit(text);
  }

  protected optionSelected({ id }: ScopeOption): void {
    this.togglePanelState(false);
    this.bound.write(id);
    this.newValueSelect.emit(id);
  }
}

function split(text: string): { code: string; name: string } {
  const [code, ...name] = text.split('-');
  return { code, name: name.join('-') };
}

function nameToShow({ value, options }: { value: string; options: readonly ScopeOption[] }): string {
  const { code, name } = split(value);
  return code && (name || (options.find(({ id }) => id === code)?.name ?? ''));
}

function search(
  options: readonly ScopeOption[],
  text: string,
  withoutResults: string,
): readonly ScopeOption[] {
  const found = options.filter(({ id, name }) => `${id}-${name}`.toLowerCase().includes(text.toLowerCase()));
  return found.length > 0 ? found : [{ name: withoutResults, id: 'disabled' }];
}
