import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { BoundControl } from '../bound-control';

/** What is wrong with a date or an hour, once the user has been there. */
@Component({
  selector: 'app-field-errors',
  imports: [TranslatePipe],
  hostDirectives: [{ directive: BoundControl, inputs: ['control'] }],
  template: `
    @for (error of errors(); track error) {
      <p role="alert">{{ 'FILTERS_ADVANCED.DATE.ERROR.' + error | translate }}</p>
    }
  `,
  styles: `
    p {
      margin: 4px 0 0;
      color: var(--app-error);
      font-size: 0.875rem;
    }
  `,
})
export class FieldErrorsComponent {
  private readonly bound = inject(BoundControl);

  protected readonly errors = computed(() =>
    this.bound.touched() ? Object.keys(this.bound.errors() ?? {}).map((key) => key.toUpperCase()) : [],
  );
}
