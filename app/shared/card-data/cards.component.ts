import { Component, input, output } from '@angular/core';
import type { GeneralCard } from '../../services/clients/card-list';
import { CardDataComponent } from './card-data.component';

/** A client's policies, claims or receipts, one below the other, or the text that stands for none. */
@Component({
  selector: 'app-cards',
  imports: [CardDataComponent],
  template: `
    @for (card of cards(); track $index) {
      <app-card-data
        [icon]="card.icon"
        [title]="card.title"
        [titleId]="card.titleId"
        [chips]="card.chips"
        [tap]="card.tap"
        [lineData]="card.lineData"
        [cardClick]="card.cardClick"
        [buttonLinkText]="card.buttonLinkText"
        [buttonLink]="card.buttonLink"
        [link]="card.link"
        [showDownloadButton]="card.showDownloadButton"
        [downloadLinkText]="card.downloadLinkText"
        (open)="open.emit($event)"
        (clickDownloadFile)="card.clickDownloadFile?.()"
      />
    } @empty {
      <p>{{ pageVoid() }}</p>
    }
  `,
  styles: `
    p {
      margin: 32px 0;
      font-family: var(--app-font-medium);
      text-align: center;
    }
  `,
})
export class CardsComponent {
  readonly cards = input.required<readonly GeneralCard[]>();
  readonly pageVoid = input('');
  readonly open = output<string>();
}
