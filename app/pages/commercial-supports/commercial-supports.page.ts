import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { TranslatePipe } from '@ngx-translate/core';
import { COMMERCIAL_SUPPORTS } from '../../services/clients/commercial-supports';
import { HandOverService } from '../../services/screens/hand-over.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';

type Segment = 'documents' | 'urls';

/** The sales material of the product that is recommended to a client. */
@Component({
  selector: 'app-commercial-supports',
  imports: [
    IonContent,
    IonItem,
    IonLabel,
    IonList,
    IonSegment,
    IonSegmentButton,
    ScreenHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './commercial-supports.page.html',
  styles: `
    ion-list {
      margin: 16px 0 0;
    }

    ion-item ion-label {
      font-size: 1rem;
    }
  `,
})
export class CommercialSupportsPage {
  private readonly analytics = new ScreenAnalytics('Soportes comerciales');
  private readonly ssoService = inject(SsoService);
  private readonly supports = inject(HandOverService).get(COMMERCIAL_SUPPORTS);

  protected readonly segmentSelected = signal<Segment>('documents');
  protected readonly rows = computed(() => {
    const groups = this.segmentSelected() === 'documents' ? this.supports?.documentos : this.supports?.urls;
    const rows = (groups ?? []).flatMap(({ listDocumentation }) => listDocumentation ?? []);
    return rows.flatMap(({ documentCode, name }) =>
      documentCode ? { url: documentCode, name: name ?? '' } : [],
    );
  });

  constructor() {
    this.analytics.enter();
  }

  protected segmentChanged(segment: unknown): void {
    this.segmentSelected.set(segment as Segment);
  }

  protected readonly openLink = oneAtATime(async (url: string, name: string) => {
    this.analytics.event('Abrir url soporte comercial', url);
    if (this.segmentSelected() === 'urls') this.ssoService.openWithToken(url);
    else await this.ssoService.openDocument(url, name);
  });
}
