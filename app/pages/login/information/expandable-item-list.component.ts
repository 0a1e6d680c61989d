import { Component, input, signal } from '@angular/core';
import { IconComponent } from './icon.component';

/** A row that opens and closes what is placed inside the tag. Types: `2b` on the first level, `3b` on the second. */
@Component({
  selector: 'app-expandable-item-list',
  imports: [IconComponent],
  template: `
    <button
      type="button"
      [class]="'item list-' + itemType() + ' ' + expClass()"
      [attr.aria-expanded]="open()"
      (click)="toggle()"
    >
      @if (icon(); as icon) {
        <app-icon [icon]="icon" />
      }
      <span class="title">{{ title() }}</span>
      <span class="arrow" [class.up]="open()" [class.down]="!open()"></span>
    </button>
    @if (open()) {
      <div [class]="'item-list list-' + itemType()"><ng-content /></div>
    }
  `,
  styleUrl: './row.css',
})
export class ExpandableItemListComponent {
  readonly icon = input<string>();
  readonly title = input('');
  readonly itemType = input('');
  readonly expClass = input('');

  readonly open = signal(false);

  protected toggle(): void {
    this.open.update((isOpen) => !isOpen);
  }
}
