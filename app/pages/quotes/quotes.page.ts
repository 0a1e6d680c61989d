import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonSkeletonText } from '@ionic/angular/ion-skeleton-text';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, of } from 'rxjs';
import { CallsService } from '../../services/overlays/calls.service';
import { QuotesService } from '../../services/links/quotes.service';
import { SsoService } from '../../services/links/sso.service';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';

/** The quoting tools that the user may use; each opens outside the app. */
@Component({
  selector: 'app-quotes',
  imports: [IonContent, IonSkeletonText, ScreenHeaderComponent, TranslatePipe],
  template: `
    <app-screen-header backId="buttonReturn" [title]="'QUOTES.TITLE' | translate" />
    <ion-content>
      <div class="column tiles">
        @if (quotes(); as offered) {
          @for (quote of offered; track quote.id) {
            <button type="button" class="card" (click)="openUrl(quote.url)">
              <span class="icon"><img alt="" [src]="'assets/img/icons/' + quote.icon" /></span>
              {{ 'QUOTES.QUOTES_TITLES.' + quote.id | translate }}
            </button>
          }
        } @else {
          @for (tile of [1, 2, 3, 4]; track tile) {
            <ion-skeleton-text class="card" [animated]="true" />
          }
        }
      </div>
    </ion-content>
  `,
  styleUrl: './quotes.page.css',
})
export class QuotesPage {
  private readonly callsService = inject(CallsService);
  private readonly ssoService = inject(SsoService);

  /** Undefined until they are known; none after a failed call, of which the user is told. */
  protected readonly quotes = toSignal(
    inject(QuotesService)
      .getQuotes()
      .pipe(
        catchError((failure) => {
          this.callsService.tell(failure);
          return of([]);
        }),
      ),
  );

  protected openUrl(url: string): void {
    this.ssoService.openWithToken(url);
  }
}
