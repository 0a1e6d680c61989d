import { ChangeDetectionStrategy, Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonItem } from '@ionic/angular/ion-item';
import { IonLabel } from '@ionic/angular/ion-label';
import { IonList } from '@ionic/angular/ion-list';
import { IonSegment } from '@ionic/angular/ion-segment';
import { IonSegmentButton } from '@ionic/angular/ion-segment-button';
import { TranslatePipe } from '@ngx-translate/core';
import { DevicePlatform } from '../../device';
import { COMMERCIAL_SUPPORTS } from '../../services/commercial-supports';
import { DialogService } from '../../services/dialog.service';
import { HandOverService } from '../../services/hand-over.service';
import { ScreenAnalytics } from '../../services/screen-analytics';
import { SsoService } from '../../services/sso.service';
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
  styles: 'ion-list { margin: 16px 0 0; }',
  changeDetection: ChangeDetectionStrategy.OnPush,
})
export class CommercialSupportsPage {
  private readonly dialogService = inject(DialogService);
  private readonly analytics = new ScreenAnalytics('Soportes comerciales');
  private readonly ssoService = inject(SsoService);
  private readonly platform = inject(DevicePlatform);
  private readonly supports = inject(HandOverService).get(COMMERCIAL_SUPPORTS);

  protected readonly segmentSelected = signal<Segment>('documents');
  protected readonly rows = computed(() => {
    const groups = this.segmentSelected() === 'documents' ? this.supports?.documentos : this.supports?.urls;
    return (groups ?? []).flatMap(({ listDocumentation }) => listDocumentation);
  });

  constructor() {
    this.analytics.enter();
  }

  protected segmentChanged(segment: unknown): void {
    this.segmentSelected.set(segment as Segment);
  }

  /** Where a document will be downloaded, the user is told so first. */
  protected async openLink(url: string, name: string): Promise<void> {
    this.analytics.event('Abrir url soporte comercial', url);
    if (this.platform.is('ios') || this.segmentSelected() === 'urls') {
      this.ssoService.openWithToken(url);
      return;
    }
    await this.dialogService.downloadFile();
    this.ssoService.openWithToken(url, false, name.replace(/\s/g, '_'));
  }
}
