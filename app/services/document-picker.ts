import { inject, Injectable } from '@angular/core';
import { DevicePlatform, Files } from '../device';

/** Lets the user choose a PDF document on Android. Elsewhere screens open a file input of their own. */
@Injectable({
  providedIn: 'root',
  useFactory: () => documentPickerFactory(inject(DevicePlatform), inject(Files)),
})
export abstract class DocumentPicker {
  /** The local URL of the chosen document. When the user gives up, the failure's code is `CANCELLED`. */
  abstract getFile(): Promise<string>;
}

export class AndroidDocumentPicker extends DocumentPicker {
  private readonly files: Files;

  constructor(files: Files) {
    super();
    this.files = files;
    console.log('FilePicjerAndroid init');
  }

  getFile(): Promise<string> {
    return this.files.choosePdf();
  }
}

export class IosDocumentPicker extends DocumentPicker {
  constructor() {
    super();
    console.log('FilePicjeriOS init');
  }

  async getFile(): Promise<string> {
    return '';
  }
}

export function documentPickerFactory(platform: DevicePlatform, files: Files): DocumentPicker {
  return platform.is('android') ? new AndroidDocumentPicker(files) : new IosDocumentPicker();
}
