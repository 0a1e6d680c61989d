import { inject, Injectable, Injector } from '@angular/core';
import { camera, close, document, image } from 'ionicons/icons';
import { firstValueFrom } from 'rxjs';
import { CallsService } from '../overlays/calls.service';
import { CameraService } from './camera.service';
import { DialogService } from '../overlays/dialog.service';
import { DocumentPicker } from './document-picker';
import { FileService } from './file.service';
import { LoadingService } from '../overlays/loading.service';

/** A picture or PDF document of the phone, as it can be sent. */
export interface Attachment {
  name: string;
  extension: 'jpeg' | 'pdf';
  /** In base64, without the prefix of a data URL. */
  content: string;
}

const MAX_BYTES = 10_000_000;

/** Why a chosen file is refused, as the dialog about it names the reason. */
class Refusal extends Error {}

/**
 * Lets the user choose what to attach, and reads it. There is no answer when the user gave up or has been told why the file
 * can't be taken.
 */
@Injectable({ providedIn: 'root' })
export class AttachmentsService {
  private readonly injector = inject(Injector);
  private readonly callsService = inject(CallsService);
  private readonly cameraService = inject(CameraService);
  private readonly dialogService = inject(DialogService);
  private readonly documentPicker = inject(DocumentPicker);
  private readonly fileService = inject(FileService);
  private readonly loadingService = inject(LoadingService);

  /** Offers all sources. */
  async choose(): Promise<Attachment | undefined> {
    const sheets = await this.callsService.waitFor(import('@ionic/angular/action-sheet-controller'), false);
    if (!sheets) return undefined;
    const sheet = await this.injector.get(sheets.ActionSheetController).create({
      header: 'Añadir archivos',
      cssClass: 'left-align-buttons',
      buttons: [
        { text: 'Fotos desde galería', icon: image, data: () => this.showGalleryPicker() },
        { text: 'Cámara', icon: camera, data: () => this.showCamera() },
        { text: 'Documento', icon: document, data: () => this.openDocumentPicker() },
        { text: 'Cancelar', icon: close, role: 'cancel' },
      ],
    });
    await sheet.present();
    const { data: open } = await sheet.onDidDismiss<() => Promise<Attachment | undefined>>();
    return open?.();
  }

  showCamera(): Promise<Attachment | undefined> {
    return this.load(this.cameraService.getPicture(), (file) => this.readPicture(file));
  }

  showGalleryPicker(): Promise<Attachment | undefined> {
    return this.load(this.cameraService.getPictureFromGallery(), (file) => this.readPicture(file));
  }

  openDocumentPicker(): Promise<Attachment | undefined> {
    return this.load(this.documentPicker.getFile(), (file) => this.readDocument(file));
  }

  private async load(
    chosen: Promise<string>,
    read: (file: string) => Promise<Attachment>,
  ): Promise<Attachment | undefined> {
    try {
      const file = await chosen;
      this.loadingService.show();
      return await read(file).finally(() => this.loadingService.hide());
    } catch (error) {
      if (error instanceof Refusal) await this.dialogService.genericAddDocumentationError(error.message);
      else console.log('Nothing is attached: ', error);
      return undefined;
    }
  }

  private async readPicture(file: string): Promise<Attachment> {
    const { name, size } = await this.fileService.getFileInfo(file);
    checkSize(size);
    return { name, extension: 'jpeg', content: contentOf(await this.readDataUrl(file)) };
  }

  private async readDocument(file: string): Promise<Attachment> {
    const { name, size } = await this.fileService.getFileInfo(file).catch(() => {
      throw new Refusal('APP_NOT_SUPPORT');
    });
    checkSize(size);
    const dataUrl = await this.readDataUrl(file);
    if (!dataUrl.startsWith('data:application/pdf;')) throw new Refusal('TYPE_FILE');
    return { name, extension: 'pdf', content: contentOf(dataUrl) };
  }

  private readDataUrl(file: string): Promise<string> {
    return firstValueFrom(this.fileService.getBase64(file));
  }
}

function checkSize(bytes: number): void {
  if (bytes > MAX_BYTES) throw new Refusal('LIMIT_EXCEEDED');
}

function contentOf(dataUrl: string): string {
  return dataUrl.slice(dataUrl.indexOf(',') + 1);
}
