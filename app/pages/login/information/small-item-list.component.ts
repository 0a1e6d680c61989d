import { Component, computed, input, output } from '@angular/core';
import { IconComponent } from './icon.component';

/** What the types with an icon of their own show at the right, unless they are given another. */
const rightIcons: Record<string, string> = {
  '1e': 'f09-edit-r',
  '1f': 'f09-edit-r',
  '3a': 'g25-exclamation-mark-rounded-pos-r',
  '3b': 'g25-exclamation-mark-rounded-pos-r',
};

/** A row that does something. Types of the menu: `1h` on its first level, `1d` on the second, `2d` on the third. */
@Component({
  selector: 'app-small-item-list',
  imports: [IconComponent],
  template: `
    <button type="button" [class]="'item item-' + itemType()" (click)="onClick.emit()">
      @if (icon(); as icon) {
        <app-icon [icon]="icon" [size]="iconSize()" />
      }
      <span class="title">
        {{ title() }}
        @if (subtitle()) {
          <small>{{ subtitle() }}</small>
        }
      </span>
      @if (shownIconRight(); as icon) {
        <app-icon size="24px" [icon]="icon" />
      } @else {
        <span class="arrow"></span>
      }
    </button>
  `,
  styleUrl: './row.css',
})
export class SmallItemListComponent {
  readonly title = input('');
  readonly subtitle = input('');
  readonly icon = input<string>();
  readonly iconSize = input('32px');
  readonly itemType = input('1c');
  readonly iconRight = input<string>();

  // eslint-disable-next-line @angular-eslint/no-output-on-prefix
  readonly onClick = output();

  protected readonly shownIconRight = computed(() => {
    const ownIcon = rightIcons[this.itemType()];
    return ownIcon && (this.iconRight() || ownIcon);
  });
}
