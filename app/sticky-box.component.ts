import { Component, input, output } from '@angular/core';

/** The notice that a notification has arrived: a tap on its text opens it, one on its icon closes it. */
@Component({
  selector: 'app-sticky-box',
  template: `
    <div class="main-content {{ class() }}" role="alert">
      <div class="block-sticky" [class.withIcon]="showIcon()">
        <button type="button" class="texts" (click)="stickyBoxClicked.emit()">
          <strong>{{ title() }}</strong>
          <span>{{ subtitle() }}</span>
        </button>
        @if (showIcon()) {
          <button type="button" class="close" aria-label="Cerrar" (click)="iconClicked.emit()">
            <img src="./assets/img/icons/close-circle.svg" alt="" />
          </button>
        }
      </div>
    </div>
  `,
  styleUrl: './sticky-box.component.css',
})
export class StickyBoxComponent {
  readonly class = input('');
  readonly title = input.required<string>();
  readonly subtitle = input.required<string>();
  readonly showIcon = input(false);

  readonly stickyBoxClicked = output();
  readonly iconClicked = output();
}
