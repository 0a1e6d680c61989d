import { Component, input, output } from '@angular/core';

/** A wide button. Its looks are classes: `big`, with `redButton` for the main action, `outlineButton whiteButton` else. */
@Component({
  selector: 'app-primary-button',
  template: `
    <button type="button" class="button" [disabled]="disabled()" (click)="buttonClicked.emit()">
      {{ text() }}
    </button>
  `,
  styleUrl: './primary-button.component.css',
  host: { class: 'buttonBlock', '[class]': 'classButton()' },
})
export class PrimaryButtonComponent {
  readonly text = input('');
  readonly classButton = input('');
  readonly disabled = input(false);

  readonly buttonClicked = output();
}
