import { inject, Injectable } from '@angular/core';
import { defer, type Observable } from 'rxjs';
import { type FileInfo, Files } from '../../device';

/** Reads what the user attaches: a file of the phone by its local URL, or one picked in the page. */
@Injectable({ providedIn: 'root' })
export class FileService {
  private readonly files = inject(Files);

  /** The file as a data URL. */
  getBase64(source: string | File): Observable<string> {
    return defer(async () =>
      readDataUrl(typeof source === 'string' ? await this.files.read(source) : source),
    );
  }

  getFileInfo(url: string): Promise<FileInfo> {
    return this.files.getInfo(url);
  }
}

function readDataUrl(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
