import { inject, Injectable } from '@angular/core';
import { defer, type Observable } from 'rxjs';
import { type FileInfo, Files } from '../device';
import { readBase64 } from './read-base64';

/** Reads what the user attaches: a file of the phone by its local URL, or one picked in the page. */
@Injectable({ providedIn: 'root' })
export class FileService {
  private readonly files = inject(Files);

  /** The file as a data URL. */
  getBase64(source: string | File): Observable<string> {
    return defer(async () => {
      const file = typeof source === 'string' ? await this.files.read(source) : source;
      return `data:${file.type};base64,${await readBase64(file)}`;
    });
  }

  getFileInfo(url: string): Promise<FileInfo> {
    return this.files.getInfo(url);
  }
}
