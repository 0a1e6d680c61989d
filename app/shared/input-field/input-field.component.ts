import { Component, computed, inject, input, output } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { BoundControl } from '../bound-control';

/** The texts under `COMMON.FORMS.ERRORS` by the checks that they explain, in the order in which they show. */
const errorTexts = {
  required: 'REQUIRED',
  minlength: 'MINLENGHT',
  maxlength: 'MAXLENGTH',
  min: 'MIN',
  max: 'MAX',
  pattern: 'PATTERN',
  correctEmailPattern: 'EMAIL',
  correctPhonePattern: 'PHONE',
  correctMobilePhonePattern: 'MOBILE_PHONE',
  correctBothPhonePattern: 'PHONE',
  numberInvalid: 'NUMBER_INVALID',
  accountNumberInvalid: 'ACCOUNT_NUMBER_INVALID',
};

/**
 * A line of text in a form, with its errors under it. Looks, given as classes: `input`, `input-transparent` (white on a
 * dark ground), `borderDark` and `prePhone` (a "+" before the number).
 */
@Component({
  selector: 'app-input-field',
  imports: [ReactiveFormsModule, TranslatePipe],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  templateUrl: './input-field.component.html',
  styleUrls: ['../widget.css', '../field.css', './input-field.component.css'],
  // The identifier belongs to the text input.
  host: { '[attr.id]': 'null' },
})
export class InputFieldComponent {
  protected readonly bound = inject(BoundControl);

  readonly id = input<string>();
  readonly type = input('text');
  readonly label = input<string>();
  readonly placeholder = input('');
  readonly maxlength = input<number | string>();
  readonly required = input(false);
  readonly min = input<number | string>();
  readonly max = input<number | string>();
  readonly inputmode = input<string>();
  /** What the phone may fill in, such as "username". */
  readonly autocomplete = input<string>();
  readonly autocapitalize = input<string>();
  readonly enterkeyhint = input<string>();
  readonly hidden = input(false);
  readonly showErrors = input(true);
  /** Whether errors show while the user types, not only afterwards. */
  readonly touchedActivate = input(true);
  /** Whether a change by the user is passed on to the screen's form binding. */
  readonly changeActivate = input(true);
  /** The screen puts icons beside the field and draws the line under all of them. */
  readonly multiIcon = input(false);

  readonly changeValue = output<string>();

  protected readonly hasErrors = computed(
    () => this.showErrors() && this.bound.touched() && this.bound.errors() !== null,
  );
  protected readonly messages = computed(() => {
    const errors = this.bound.errors();
    if (!this.hasErrors() || !errors) return [];
    return Object.entries(errorTexts)
      .filter(([check]) => check in errors)
      .map(([, text]) => `COMMON.FORMS.ERRORS.${text}`);
  });

  protected currentValueChange(value: string): void {
    this.changeValue.emit(value);
    if (this.touchedActivate()) this.bound.touch();
    if (this.changeActivate()) this.bound.tellFormChanged(value);
  }
}
