import { HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import { forCompany, operation } from '../http/back-end';
import { CameraService } from './camera.service';
import { DialogService } from './dialog.service';
import { DocumentPicker } from './document-picker';
import type { DocumentUpload } from './documents.records';
import { FileService } from './file.service';
import { LoadingService } from './loading.service';
import type {
  NewTaskDocumentRequest,
  NewTaskDocumentResponse,
  TaskDocumentRemovalRequest,
} from './task-detail.records';

const MAX_BYTES = 10_000_000;

/** Why a chosen file is refused, as the dialog about it names the reason. */
class Refusal extends Error {}

/** A task's documents: pictures and PDF files of the phone, and their way to the back end. */
@Injectable({ providedIn: 'root' })
export class TaskDetailDocumentationService {
  private readonly http = inject(HttpClient);
  private readonly cameraService = inject(CameraService);
  private readonly dialogService = inject(DialogService);
  private readonly documentPicker = inject(DocumentPicker);
  private readonly fileService = inject(FileService);
  private readonly loadingService = inject(LoadingService);

  addDocumentTask(document: NewTaskDocumentRequest): Observable<NewTaskDocumentResponse> {
    return this.post('addDocumentTask', document);
  }

  deleteDocumentTask(removal: TaskDocumentRemovalRequest): Observable<unknown> {
    return this.post('deleteDocumentTask', removal);
  }

  /** Like the other two ways to choose a document, it fails when there is none in the end; the user knows why. */
  async showCamera(): Promise<DocumentUpload> {
    return this.load(await this.cameraService.getPicture(), (file) => this.readPicture(file));
  }

  async showGalleryPicker(): Promise<DocumentUpload> {
    return this.load(await this.cameraService.getPictureFromGallery(), (file) => this.readPicture(file));
  }

  async openDocumentPicker(): Promise<DocumentUpload> {
    return this.load(await this.documentPicker.getFile(), (file) => this.readDocument(file));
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
    const { name, size } = await this.fileService.getFileInfo(file);
    checkSize(size);
    return upload(name, name, await this.readDataUrl(file));
  }

  private async readDocument(file: string): Promise<DocumentUpload> {
    const { name, size } = await this.fileService.getFileInfo(file).catch(() => {
      throw new Refusal('APP_NOT_SUPPORT');
    });
    checkSize(size);
    const content = await this.readDataUrl(file);
    if (!content.startsWith('data:application/pdf;')) throw new Refusal('TYPE_FILE');
    return upload(`${name}.pdf`, name, content);
  }

  private readDataUrl(file: string): Promise<string> {
    return firstValueFrom(this.fileService.getBase64(file));
  }

  private post<Answer>(name: string, request: object): Observable<Answer> {
    return this.http.post<Answer>(operation(`document/${name}`), request, forCompany);
  }
}

function checkSize(bytes: number): void {
  if (bytes > MAX_BYTES) throw new Refusal('LIMIT_EXCEEDED');
}

function upload(filename: string, titulo: string, dataUrl: string): DocumentUpload {
  const fichero = dataUrl.slice(dataUrl.indexOf(',') + 1);
  return { filename, titulo, description: 'Documento adjunto a tarea', alias: 'solicTom', fichero };
}
