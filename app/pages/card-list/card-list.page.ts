import { Component, computed, inject, signal } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { CARD_LIST } from '../../services/clients/card-list';
import { HandOverService } from '../../services/screens/hand-over.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { CardsComponent } from '../../shared/card-data/cards.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';

/** What analytics calls the screen and the opening of a card. */
const names = {
  claims: { screen: 'Siniestros', open: 'Abrir siniestro' },
  polices: { screen: 'Pólizas', open: 'Abrir póliza' },
};

/** The policies or the claims of a client, in segments. */
@Component({
  selector: 'app-card-list',
  imports: [
    CardsComponent,
    IonButton,
    IonContent,
    IonLabel,
    IonSegment,
    IonSegmentButton,
    ScreenHeaderComponent,
  ],
  templateUrl: './card-list.page.html',
  styles: 'ion-segment { margin-bottom: 16px; }',
})
export class CardListPage {
  private readonly ssoService = inject(SsoService);
  private readonly cardListPage = inject(HandOverService).get(CARD_LIST)!;
  private readonly names = names[this.cardListPage.key];
  private readonly analytics = new ScreenAnalytics(this.names.screen);

  protected readonly title = this.cardListPage.title;
  protected readonly documentation = this.cardListPage.documentation;
  protected readonly segments = this.cardListPage.segments;
  protected readonly segmentsKey = Object.keys(this.segments);
  protected readonly segmentSelected = signal(this.segmentsKey[0]);
  protected readonly segment = computed(() => this.segments[this.segmentSelected() ?? '']);

  constructor() {
    this.analytics.enter();
  }

  protected segmentChanged(key: unknown): void {
    this.segmentSelected.set(String(key));
  }

  protected openLink(url: string): void {
    this.analytics.event(this.names.open, url);
    this.ssoService.openWithToken(url);
    console.log('URL to Open: ', url);
  }

  protected openDocumentation(url: string): void {
    this.analytics.event('Abrir documentación', url);
    this.ssoService.openWithToken(url);
  }
}
