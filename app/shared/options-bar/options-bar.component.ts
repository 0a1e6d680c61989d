import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import type { TaskOption } from '../../services/tasks/task-options.records';
import '../task-icons';

/** Large buttons side by side. Each runs its option's callback at a tap, disabled or not. */
@Component({
  selector: 'app-options-bar',
  imports: [IonIcon],
  template: `
    @for (option of taskOptions(); track option.id) {
      <button
        type="button"
        [class]="option.unSelected ? 'unSelected' : option.color"
        [class.disable]="option.disable"
        (click)="option.event()"
      >
        <ion-icon aria-hidden="true" [class]="option.iconColor" [name]="option.icon" />
        {{ option.text }}
      </button>
    }
  `,
  styleUrl: './options-bar.component.css',
})
export class OptionsBarComponent {
  readonly taskOptions = input<readonly TaskOption[]>([]);
}
