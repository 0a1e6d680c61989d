import { inject, Injectable } from '@angular/core';
import { DevicePlatform, Files } from '../device';

/** Lets the user choose a PDF document, whatever the app runs on. */
@Injectable({ providedIn: 'root', useFactory: () => documentPickerFactory(inject(DevicePlatform)) })
export abstract class DocumentPicker {
  private readonly files = inject(Files);

  /** The local URL of the chosen document. When the user gives up, the failure's code is `CANCELLED`. */
  getFile(): Promise<string> {
    return this.files.choosePdf();
  }
}

export class AndroidDocumentPicker extends DocumentPicker {
  constructor() {
    super();
    console.log('FilePicjerAndroid init');
  }
}

export class IosDocumentPicker extends DocumentPicker {
  constructor() {
    super();
    console.log('FilePicjeriOS init');
  }
}

export function documentPickerFactory(platform: DevicePlatform): DocumentPicker {
  return platform.is('android') ? new AndroidDocumentPicker() : new IosDocumentPicker();
}
