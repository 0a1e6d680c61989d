import { Component, computed, inject, input, linkedSignal, output, signal, viewChild } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { BoundControl } from '../bound-control';
import { DropDownComponent } from '../drop-down/drop-down.component';

/**
 * A text with suggestions: those of `options` that contain it or, with `staticOptions`, all that the screen found for it,
 * until the text changes.
 */
@Component({
  selector: 'app-input-autocomplete',
  imports: [DropDownComponent, IonIcon],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './input-autocomplete.component.html',
  styleUrl: './input-autocomplete.component.css',
})
export class InputAutocompleteComponent {
  protected readonly bound = inject(BoundControl);

  readonly options = input<readonly string[]>([]);
  readonly staticOptions = input(false);
  readonly label = input('');
  readonly placeholder = input('');
  /** "always" keeps the label above an empty field too. */
  readonly floatLabel = input<'auto' | 'always'>('auto');
  readonly icon = input<string>();
  readonly svgIcon = input<string>();

  /** Whether the text has errors. */
  readonly iconClick = output<boolean>();
  /** The position of the picked text with `staticOptions`, else 0. */
  readonly optionClick = output<number>();

  private readonly dropDown = viewChild.required(DropDownComponent);
  readonly open = signal(false);
  protected readonly text = computed(() => this.bound.value() ?? '');
  /** ion-icon finds no name with an underscore in it. */
  protected readonly iconName = computed(() => (this.svgIcon() ?? this.icon())?.replaceAll('_', '-'));

  /** New options show whole. */
  protected readonly suggestions = linkedSignal<
    { text: string; options: readonly string[] },
    readonly string[]
  >({
    source: () => ({ text: this.text(), options: this.options() }),
    computation: ({ text, options }, before) => {
      if (before?.source.options !== options) return options;
      if (this.staticOptions()) return [];
      return options.filter((option) => option.toLowerCase().includes(text.toLowerCase()));
    },
  });

  protected readonly rows = computed(() => this.suggestions().map((text) => ({ text })));

  requestInputFocus(): void {
    this.open.set(true);
    this.dropDown().nativeInput.focus();
  }

  /** Shows the start of a long text and puts the keyboard away. */
  moveCaretToStart(): void {
    const { nativeInput } = this.dropDown();
    nativeInput.focus();
    nativeInput.setSelectionRange(0, 0);
    nativeInput.blur();
  }

  protected pick(index: number): void {
    this.open.set(false);
    this.bound.write(this.suggestions()[index]);
    this.optionClick.emit(this.staticOptions() ? index : 0);
  }
}
