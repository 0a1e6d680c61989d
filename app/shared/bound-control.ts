import { computed, Directive, effect, input, signal } from '@angular/core';
import { NG_VALUE_ACCESSOR, type ControlValueAccessor, type FormControl } from '@angular/forms';

/**
 * The screen's form control behind a widget, given in `control`: what the widget shows of it are signals, so that a
 * change by the screen shows at once. The screen may also bind the widget to its form by name.
 */
@Directive({ providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: BoundControl, multi: true }] })
export class BoundControl implements ControlValueAccessor {
  readonly control = input.required<FormControl>();

  private readonly changes = signal(0);
  readonly value = this.follow((control) => control.value);
  readonly errors = this.follow((control) => control.errors);
  readonly invalid = this.follow((control) => control.invalid);
  readonly touched = this.follow((control) => control.touched);
  readonly disabled = this.follow((control) => control.disabled);

  private formChanged?: (value: unknown) => void;

  constructor() {
    effect((onCleanup) => {
      const events = this.control().events.subscribe(() => this.changes.update((count) => count + 1));
      onCleanup(() => events.unsubscribe());
    });
  }

  /** Writes what the user entered. */
  write(value: unknown): void {
    const control = this.control();
    control.markAsDirty();
    control.setValue(value);
  }

  touch(): void {
    this.control().markAsTouched();
  }

  /** Tells the form that the widget is bound to by name, if any. */
  tellFormChanged(value: unknown): void {
    this.formChanged?.(value);
  }

  /** The widget shows the value of `control` itself. */
  writeValue(): void {}

  registerOnChange(formChanged: (value: unknown) => void): void {
    this.formChanged = formChanged;
  }

  /** The widgets touch `control` themselves. */
  registerOnTouched(): void {}

  private follow<State>(read: (control: FormControl) => State) {
    return computed(() => {
      this.changes();
      return read(this.control());
    });
  }
}
