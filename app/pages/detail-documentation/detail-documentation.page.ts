import { Component, inject } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { IonToolbar } from '@ionic/angular/ion-toolbar';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../framework/environment';
import { CallsService } from '../../services/overlays/calls.service';
import { ClientDataService } from '../../services/clients/client-data.service';
import { CLIENT_DOCUMENT } from '../../services/clients/client-hand-overs';
import { DialogService } from '../../services/overlays/dialog.service';
import { HandOverService } from '../../services/screens/hand-over.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import { SsoService } from '../../services/links/sso.service';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { PrimaryButtonComponent } from '../../shared/primary-button/primary-button.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { wayBack } from '../../shared/way-back';

/** One document of a client, to open or delete. */
@Component({
  selector: 'app-detail-documentation',
  imports: [
    IonButton,
    IonContent,
    IonFooter,
    IonToolbar,
    PrimaryButtonComponent,
    ScreenHeaderComponent,
    TranslatePipe,
  ],
  templateUrl: './detail-documentation.page.html',
  styleUrl: './detail-documentation.page.css',
})
export class DetailDocumentationPage {
  private readonly analytics = new ScreenAnalytics('Detalle de documento');
  private readonly callsService = inject(CallsService);
  private readonly clientDataService = inject(ClientDataService);
  private readonly dialogService = inject(DialogService);
  private readonly leave = wayBack();
  private readonly ssoService = inject(SsoService);
  private readonly handedOver = inject(HandOverService).get(CLIENT_DOCUMENT)!;

  private readonly document = this.handedOver.document;
  protected readonly file = this.document.bexDocumentBean;

  constructor() {
    this.analytics.enter();
  }

  protected readonly removeDocument = oneAtATime(async () => {
    if (!(await this.dialogService.confirmDeleteDocument())) return;
    const { documentId } = this.document;
    const isDeleted = await this.callsService.waitFor(
      this.clientDataService.deleteDocumentClient(documentId),
    );
    if (isDeleted === undefined) return;
    const outcome = isDeleted ? 'Éxito' : 'Error';
    this.analytics.event(
      'Eliminar documento',
      `${outcome}, Identificador del documento: ${documentId.toUpperCase()}`,
    );
    if (!isDeleted) {
      void this.dialogService.genericError('');
      return;
    }
    this.clientDataService.removeDocumentOfList(documentId);
    await this.leave();
    this.handedOver.showDocumentDelete();
  });

  protected readonly downloadDocument = oneAtATime(async () => {
    const { documentId, url } = this.document;
    const name = this.file?.nombreFichero || documentId;
    if (url) await this.ssoService.openDocument(environment.host + url, name);
    else await this.dialogService.openUrlError();
  });
}
