import { NgTemplateOutlet } from '@angular/common';
import { afterRenderEffect, Component, computed, type TemplateRef, viewChild } from '@angular/core';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { keyboardUp } from '../keyboard-up';

/** Fields that open a panel keep themselves in sight. */
const TEXT_FIELDS = 'app-input-autocomplete, app-input-field, app-textarea-field';

/**
 * The buttons of a form, in the `ion-footer` of its screen. While the keyboard leaves little room, they stand at the end of
 * the form instead, where the screen places `inForm()`.
 */
@Component({
  selector: 'app-form-foot',
  imports: [IonToolbar, NgTemplateOutlet],
  template: `
    <ng-template #buttons><ng-content /></ng-template>
    @if (!keyboardUp()) {
      <ion-toolbar><ng-container [ngTemplateOutlet]="buttons" /></ion-toolbar>
    }
  `,
  styles: ':host { display: block }',
})
export class FormFootComponent {
  protected readonly keyboardUp = keyboardUp();
  private readonly buttons = viewChild.required<TemplateRef<unknown>>('buttons');
  readonly inForm = computed(() => (this.keyboardUp() ? this.buttons() : null));

  constructor() {
    // The keyboard may have opened over the field in use.
    afterRenderEffect(() => {
      if (!this.keyboardUp()) return;
      const field = document.activeElement?.closest(TEXT_FIELDS);
      field?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
    });
  }
}
