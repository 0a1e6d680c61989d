import { Component, computed, input } from '@angular/core';
import { badgeText } from './badge-text';

/** A round badge with a count or initials. */
@Component({
  selector: 'app-badge',
  template: '{{ text() }}',
  host: {
    '[style.width]': 'size()',
    '[style.height]': 'size()',
    '[style.background]': 'color()',
    '[style.font-size.px]': 'fontSize()',
  },
  styles: `
    :host {
      display: grid;
      flex-shrink: 0;
      place-content: center;
      border-radius: 50%;
      color: var(--ion-color-primary);
    }
  `,
})
export class BadgeComponent {
  /** In pixels. */
  readonly size = input('32px');
  readonly color = input('white');
  readonly badge = input('');

  protected readonly text = computed(() => badgeText(this.badge()));
  protected readonly fontSize = computed(() => Math.round(parseFloat(this.size()) / 2));
}
