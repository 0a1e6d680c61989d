import { Component, computed, DestroyRef, inject, input, output, signal } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { addCircle } from 'ionicons/icons';
import { AttachmentsService } from '../../services/documents/attachments.service';
import type { DocumentUpload } from '../../services/documents/documents.records';
import {
  DocumentMiniatureComponent,
  type DocumentMiniatureFile,
} from '../document-miniature/document-miniature.component';
import { oneAtATime } from '../../services/overlays/one-at-a-time';

/** A file that the agent attached, ready to be sent. */
export interface AttachedDocument extends Omit<DocumentUpload, 'titulo'> {
  ext: 'jpeg' | 'pdf';
}

/** No screen takes more. */
const MOST_DOCUMENTS = 4;

/**
 * Attaches pictures and PDF documents to what the screen is about to send. The screen keeps what `itemAdded` gives, in the
 * same order.
 */
@Component({
  selector: 'agent-documentation',
  imports: [DocumentMiniatureComponent, IonIcon],
  template: `
    <div class="{{ viewMode() }} container files">
      @for (file of urlFilesList(); track file) {
        <app-document-miniature [file]="file" [viewMode]="viewMode()" (itemRemoved)="itemDeleted($event)" />
      }
    </div>
    @if (hasRoom()) {
      <button type="button" (click)="addAttachment()">
        <ion-icon aria-hidden="true" [icon]="addIcon" />
        Adjuntar documentación
      </button>
    }
  `,
  styleUrls: ['../document-miniature/files.css', './agent-documentation.component.css'],
})
export class AgentDocumentationComponent {
  private readonly attachmentsService = inject(AttachmentsService);
  private readonly destroyRef = inject(DestroyRef);

  readonly maxDocuments = input(MOST_DOCUMENTS);
  /** "listView" gives each file a line of its own. */
  readonly viewMode = input('');

  readonly itemAdded = output<AttachedDocument>();
  /** The position that the file had. */
  readonly itemRemoved = output<number>();

  protected readonly urlFilesList = signal<readonly DocumentMiniatureFile[]>([]);
  protected readonly hasRoom = computed(
    () => this.urlFilesList().length < Math.min(this.maxDocuments(), MOST_DOCUMENTS),
  );
  protected readonly addIcon = addCircle;

  protected readonly addAttachment = oneAtATime(async () => {
    const attachment = await this.attachmentsService.choose();
    if (!attachment || this.destroyRef.destroyed) return;
    const { name, extension, content } = attachment;
    this.urlFilesList.update((files) => [...files, { description: name, extension }]);
    this.itemAdded.emit({
      filename: name,
      fichero: content,
      alias: 'solicTom',
      ext: extension,
      description: 'Documento adjunto en creación de Tarea',
    });
  });

  protected itemDeleted(file: DocumentMiniatureFile): void {
    this.itemRemoved.emit(this.urlFilesList().indexOf(file));
    this.urlFilesList.update((files) => files.filter((other) => other !== file));
  }
}
