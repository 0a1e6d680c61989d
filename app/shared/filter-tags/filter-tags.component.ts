import { Component, input, output } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { close } from 'ionicons/icons';
import type { FilterTag } from '../../services/tasks/task-list.service';

/** The applied filters of a list, each with a button that takes it away. */
@Component({
  selector: 'app-filter-tags',
  imports: [IonIcon],
  template: `
    <ul>
      @for (tag of tags(); track tag.key + tag.code) {
        <li>
          <span class="text">{{ tag.tag }}</span>
          <button type="button" [attr.aria-label]="'Quitar ' + tag.tag" (click)="removed.emit(tag)">
            <ion-icon aria-hidden="true" [icon]="closeIcon" />
          </button>
        </li>
      }
    </ul>
  `,
  styleUrl: './filter-tags.component.css',
})
export class FilterTagsComponent {
  readonly tags = input.required<readonly FilterTag[]>();

  readonly removed = output<FilterTag>();

  protected readonly closeIcon = close;
}
