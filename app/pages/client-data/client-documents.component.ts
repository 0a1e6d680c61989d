import { Component, computed, inject, input, output, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { addCircle, removeCircleOutline } from 'ionicons/icons';
import { TranslationService } from '../../framework/translation.service';
import { ClientDataService } from '../../services/clients/client-data.service';
import { CLIENT_DOCUMENT, NEW_DOCUMENT } from '../../services/clients/client-hand-overs';
import type { ClientDocument } from '../../services/documents/documents.records';
import { HandOverService } from '../../services/screens/hand-over.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import type { Notice } from '../../shared/notice/notice.component';

/** The newest documents of a client or, on demand, all of them. */
@Component({
  selector: 'app-client-documents',
  imports: [IonIcon, TranslatePipe],
  template: `
    <header>
      <h2 class="heading">{{ 'CLIENT_DATA_PAGE.DOCUMENTATION.TITLE' | translate }}</h2>
      <button type="button" class="text-button" (click)="addDocumentation()">
        {{ 'COMMON.BUTTONS.ADD' | translate }}
      </button>
    </header>
    @for (document of shownDocuments(); track document.documentId) {
      <button type="button" class="row" (click)="detailDocumentation(document)">
        <img src="assets/img/icons/g07-pdf-document-r.svg" alt="pdf" />
        {{ nameOf(document) }}
      </button>
    }
    @if (documents().length > 2) {
      <button type="button" class="row" (click)="showAllDocuments()">
        <ion-icon aria-hidden="true" [icon]="showMoreDocuments() ? lessIcon : moreIcon" />
        {{ showMoreDocuments() ? 'Ver menos documentos' : 'Ver todos los documentos' }}
      </button>
    }
  `,
  styleUrl: './section.css',
})
export class ClientDocumentsComponent {
  private readonly analytics = new ScreenAnalytics('Datos de cliente');
  private readonly handOverService = inject(HandOverService);
  private readonly navigation = inject(NavController);
  private readonly translationService = inject(TranslationService);

  readonly customerId = input.required<string>();
  readonly changed = output<Notice>();

  protected readonly documents = inject(ClientDataService).getDocumentList;
  protected readonly showMoreDocuments = signal(false);
  protected readonly shownDocuments = computed(() =>
    this.showMoreDocuments() ? this.documents() : this.documents().slice(0, 2),
  );
  protected readonly moreIcon = addCircle;
  protected readonly lessIcon = removeCircleOutline;

  /** The back end names the types that the app has no text for. Without a type, a document's own names stand there. */
  protected nameOf({ bexDocumentBean: file }: ClientDocument): string {
    const type = this.translationService.ofCode('ADD_DOCUMENTATION.TYPES', file?.tipo);
    const isKnown = type && type !== file?.tipo;
    return isKnown ? type : file?.container?.nombre || file?.titulo || file?.nombreFichero || '';
  }

  protected showAllDocuments(): void {
    this.showMoreDocuments.update((isShown) => !isShown);
  }

  protected addDocumentation(): void {
    this.analytics.event('Abrir adjuntar documentación');
    this.handOverService.give(NEW_DOCUMENT, {
      customerId: this.customerId(),
      potentialCustomer: false,
      showDocumentSave: () => this.tell('ADD_DOCUMENTATION.DATA_SAVED', true),
    });
    void this.navigation.navigateForward('/main/add-documentation');
  }

  protected detailDocumentation(document: ClientDocument): void {
    this.analytics.event('Abrir detalle de documentación', document.urlFormateada ?? '');
    this.handOverService.give(CLIENT_DOCUMENT, {
      document,
      showDocumentDelete: () => this.tell('ADD_DOCUMENTATION.DATA_DELETED', false),
    });
    void this.navigation.navigateForward('/main/detail-documentation');
  }

  private tell(key: string, isSuccess: boolean): void {
    this.changed.emit({ text: this.translationService.instant(key), isSuccess, time: 5000 });
  }
}
