import { Component, computed, input } from '@angular/core';
import type { FormControl } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { ClientControlType, type ClientFormElement } from '../../services/clients/client-data-form';
import { DatePickerComponent } from '../../shared/date-picker/date-picker.component';
import { FieldErrorsComponent } from '../../shared/field-errors/field-errors.component';
import { InputFieldComponent } from '../../shared/input-field/input-field.component';
import { SelectComponent } from '../../shared/select/select.component';

/** One piece of a client's data, to read or, where the user may, to change. */
@Component({
  selector: 'app-element-client-data',
  imports: [DatePickerComponent, FieldErrorsComponent, InputFieldComponent, SelectComponent, TranslatePipe],
  templateUrl: './element-client-data.component.html',
  styleUrl: './element-client-data.component.css',
  host: {
    '[class]': 'formComponentGeneratorObject().class',
    '[class.editing]': 'editEnabled()',
    '[class.editable]': 'isEdited()',
    '(click)': 'scrollToField($event.target)',
  },
})
export class ElementClientDataComponent {
  readonly formComponentGeneratorObject = input.required<ClientFormElement>();
  /** The controls of the screen's form by their keys. */
  readonly controlsClientData = input.required<Record<string, FormControl>>();
  readonly editableByClient = input(false);
  readonly editEnabled = input(false);

  protected readonly isEdited = computed(() => this.editEnabled() && this.editableByClient());
  protected readonly kinds = ClientControlType;

  /** A field in use stands at the top, where neither the keyboard nor what it opens can cover it. */
  protected scrollToField(tapped: EventTarget | null): void {
    const field = (tapped as Element).closest('.editableBlock');
    // What the tap opens comes into view first.
    setTimeout(() => field?.scrollIntoView({ behavior: 'smooth' }));
  }
}
