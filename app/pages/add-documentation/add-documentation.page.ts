import { NgTemplateOutlet } from '@angular/common';
import { Component, inject, signal } from '@angular/core';
import { FormControl, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { TranslationService } from '../../framework/translation.service';
import { AgentCodeService } from '../../services/session/agent-code.service';
import { CallsService } from '../../services/overlays/calls.service';
import { NEW_DOCUMENT } from '../../services/clients/client-hand-overs';
import { DialogService } from '../../services/overlays/dialog.service';
import { DocumentService } from '../../services/documents/document.service';
import type { DocumentUpload } from '../../services/documents/documents.records';
import { HandOverService } from '../../services/screens/hand-over.service';
import { ScreenAnalytics } from '../../services/screens/screen-analytics';
import {
  AgentDocumentationComponent,
  type AttachedDocument,
} from '../../shared/documentation/agent-documentation.component';
import { shortenClientDocument } from '../../shared/file-names';
import { FormFootComponent } from '../../shared/form-foot/form-foot.component';
import { InputFieldComponent } from '../../shared/input-field/input-field.component';
import { type Notice, NoticeComponent } from '../../shared/notice/notice.component';
import { oneAtATime } from '../../services/overlays/one-at-a-time';
import { PrimaryButtonComponent } from '../../shared/primary-button/primary-button.component';
import { ScreenHeaderComponent } from '../../shared/screen-header/screen-header.component';
import { Choices } from '../../shared/select/choices';
import { SelectComponent } from '../../shared/select/select.component';
import { TextareaFieldComponent } from '../../shared/text-area/textarea-field.component';
import { wayBack } from '../../shared/way-back';

/** Adds a picture or PDF document to those of a client. */
@Component({
  selector: 'app-add-documentation',
  imports: [
    AgentDocumentationComponent,
    FormFootComponent,
    InputFieldComponent,
    IonContent,
    IonFooter,
    NgTemplateOutlet,
    NoticeComponent,
    PrimaryButtonComponent,
    ScreenHeaderComponent,
    SelectComponent,
    TextareaFieldComponent,
    TranslatePipe,
  ],
  templateUrl: './add-documentation.page.html',
  styleUrl: './add-documentation.page.css',
})
export class AddDocumentationPage {
  private readonly agentCodeService = inject(AgentCodeService);
  private readonly analytics = new ScreenAnalytics('Adjuntar documentación');
  private readonly callsService = inject(CallsService);
  private readonly dialogService = inject(DialogService);
  private readonly documentService = inject(DocumentService);
  private readonly leave = wayBack();
  private readonly translationService = inject(TranslationService);
  private readonly handedOver = inject(HandOverService).get(NEW_DOCUMENT)!;

  protected readonly documentTypes = new Choices(this.callsService, () =>
    this.documentService.loadListAliasDocuments(),
  );
  protected readonly controls = {
    document: new FormControl('', Validators.required),
    filename: new FormControl('', Validators.required),
    description: new FormControl('', Validators.required),
  };
  protected readonly loadedDocument = signal<AttachedDocument | null>(null);
  protected readonly notice = signal<Notice | null>(null);

  constructor() {
    this.analytics.enter();
    void this.documentTypes.load();
  }

  protected newDocumentAdded(document: AttachedDocument): void {
    this.loadedDocument.set(document);
    this.controls.filename.reset(document.filename);
  }

  protected readonly createDocument = oneAtATime(async () => {
    const { document, filename, description } = this.controls;
    const attached = this.loadedDocument();
    filename.setValue((filename.value ?? '').replace(/\s/g, ''));

    if (!document.value) this.refuse('TYPE');
    else if (!attached) this.refuse('DOCUMENT');
    else if (!filename.value) this.refuse('DOCUMENT_TITLE');
    else if (!description.value) this.refuse('DESCRIPTION');
    else
      await this.send({
        filename: shortenClientDocument(filename.value, attached.ext),
        titulo: description.value,
        description: description.value,
        alias: document.value,
        fichero: attached.fichero,
      });
  });

  private refuse(what: string): void {
    const text = this.translationService.instant(`ADD_DOCUMENTATION.${what}_VALIDATE`);
    this.notice.set({ text, isSuccess: false, time: 4000 });
  }

  private async send(document: DocumentUpload): Promise<void> {
    const scope = this.agentCodeService.getSelectedScope();
    if (!scope) {
      void this.dialogService.genericError('');
      return;
    }
    const { customerId, potentialCustomer, showDocumentSave } = this.handedOver;
    const isAdded = await this.callsService.waitFor(
      this.documentService.addDocumentClient({
        customerId,
        potentialCustomer,
        documents: [document],
        codMediador: Number(scope.mediatorCode),
        codCia: scope.cia,
      }),
    );
    const outcome = isAdded ? 'Éxito' : isAdded === undefined ? 'Error del servicio' : 'Error';
    this.analytics.event('Adjuntar documentación', outcome);
    if (isAdded) {
      await this.leave();
      showDocumentSave();
    } else if (isAdded === false) void this.dialogService.showErrorAddDocumentation();
  }
}
