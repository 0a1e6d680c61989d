import { inject, Injectable } from '@angular/core';
import { Files } from '../../device';

/** Lets the user choose a PDF document. */
@Injectable({ providedIn: 'root' })
export class DocumentPicker {
  private readonly files = inject(Files);

  /** The local URL of the chosen document. When the user gives up, the failure's code is `CANCELLED`. */
  getFile(): Promise<string> {
    return this.files.choosePdf();
  }
}
