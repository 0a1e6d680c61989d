import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import type { Observable } from 'rxjs';
import { Camera, Files } from '../device';
import { headers, operation } from '../http/back-end';
import { DialogService } from './dialog.service';
import type { DocumentUpload } from './documents.records';
import { LoadingService } from './loading.service';
import { readBase64 } from './read-base64';
import type {
  NewTaskDocumentRequest,
  NewTaskDocumentResponse,
  TaskDocumentRemovalRequest,
} from './task-detail.records';

const MAX_BYTES = 10_000_000;
const PDF = 'application/pdf';

/** Why a chosen file is refused, as the dialog about it names the reason. */
class Refusal extends Error {}

/** A task's documents: pictures and PDF files of the phone, and their way to the back end. */
@Injectable({ providedIn: 'root' })
export class TaskDetailDocumentationService {
  private readonly http = inject(HttpClient);
  private readonly camera = inject(Camera);
  private readonly files = inject(Files);
  private readonly dialogService = inject(DialogService);
  private readonly loadingService = inject(LoadingService);

  addDocumentTask(document: NewTaskDocumentRequest): Observable<NewTaskDocumentResponse> {
    return this.post('addDocumentTask', document);
  }

  deleteDocumentTask(removal: TaskDocumentRemovalRequest): Observable<unknown> {
    return this.post('deleteDocumentTask', removal);
  }

  /** Like the other two ways to choose a document, it fails when there is none in the end; the user knows why. */
  async showCamera(): Promise<DocumentUpload> {
    return this.load(await this.camera.takePicture(), (file) => this.readPicture(file));
  }

  async showGalleryPicker(): Promise<DocumentUpload> {
    return this.load(await this.camera.choosePicture(), (file) => this.readPicture(file));
  }

  async openDocumentPicker(): Promise<DocumentUpload> {
    return this.load(await this.files.choosePdf(), (file) => this.readDocument(file));
  }

  private async load(file: string, read: (file: string) => Promise<DocumentUpload>): Promise<DocumentUpload> {
    this.loadingService.show();
    try {
      return await read(file).finally(() => this.loadingService.hide());
    } catch (error) {
      if (error instanceof Refusal) await this.dialogService.genericAddDocumentationError(error.message);
      else console.log('Error gettingMetadata ', error);
      throw error;
    }
  }

  private async readPicture(file: string): Promise<DocumentUpload> {
    const { name, size } = await this.files.getInfo(file);
    checkSize(size);
    return upload(name, name, await this.files.read(file));
  }

  private async readDocument(file: string): Promise<DocumentUpload> {
    const { name, size } = await this.files.getInfo(file).catch(() => {
      throw new Refusal('APP_NOT_SUPPORT');
    });
    checkSize(size);
    const content = await this.files.read(file);
    if (content.type !== PDF) throw new Refusal('TYPE_FILE');
    return upload(`${name}.pdf`, name, content);
  }

  private post<Answer>(name: string, request: object): Observable<Answer> {
    return this.http.post<Answer>(operation(`document/${name}`), request, { headers: headers.company });
  }
}

function checkSize(bytes: number): void {
  if (bytes > MAX_BYTES) throw new Refusal('LIMIT_EXCEEDED');
}

async function upload(filename: string, titulo: string, content: Blob): Promise<DocumentUpload> {
  const fichero = await readBase64(content);
  return { filename, titulo, description: 'Documento adjunto a tarea', alias: 'solicTom', fichero };
}
