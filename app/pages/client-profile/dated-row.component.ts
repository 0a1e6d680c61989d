import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronForward } from 'ionicons/icons';
import { DayOfMonthPipe, MonthAbbreviationPipe } from './day-badge.pipes';

/** A row that leads on at a tap, with its day in a badge. */
@Component({
  selector: 'app-dated-row',
  imports: [DayOfMonthPipe, IonIcon, MonthAbbreviationPipe],
  template: `
    <button type="button">
      @let day = date() | dayOfMonth;
      <span class="badge" [class.expired]="expired() || !day">
        <b>{{ day || '-' }}</b>
        {{ date() | monthAbbreviation }}
      </span>
      <span class="text"><ng-content /></span>
      <ion-icon aria-hidden="true" [icon]="forwardIcon" />
    </button>
  `,
  styles: `
    :host {
      display: block;
    }

    button {
      display: flex;
      align-items: center;
      gap: 12px;
      width: 100%;
      min-height: 64px;
      padding: 8px 16px;
      background: none;
      color: inherit;
      font: inherit;
      text-align: start;
      touch-action: manipulation;
    }

    button:active {
      background: #ececf0;
    }

    .badge {
      display: grid;
      flex: none;
      place-content: center;
      /* Leaves room for long words beside it in large text. */
      width: min(3rem, 56px);
      height: min(3rem, 56px);
      border-radius: 50%;
      background: #72cdb9;
      font-size: min(0.75rem, 16px);
      line-height: 1.33;
      text-align: center;
    }

    .badge.expired {
      background: #aeb0b1;
    }

    b {
      font: 1.42em/1.06 var(--app-font-medium);
    }

    .text {
      flex: 1;
      min-width: 0;
      overflow-wrap: anywhere;
    }

    ion-icon {
      flex: none;
      color: var(--app-text-soft);
      font-size: min(1.25rem, 24px);
    }
  `,
})
export class DatedRowComponent {
  readonly date = input.required<string | null>();
  readonly expired = input(false);

  protected readonly forwardIcon = chevronForward;
}
