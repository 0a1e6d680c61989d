import { inject } from '@angular/core';
import { type FileInfo, Files } from '../files';
import { ChosenFiles } from './chosen-files';
import { SteerableDevice } from './steerable-device';

export class BrowserFiles extends Files {
  private readonly device = inject(SteerableDevice);
  private readonly chosen = inject(ChosenFiles);

  async download(url: string, name: string): Promise<string> {
    this.device.open('download', `${url} as ${name}`, () =>
      Object.assign(document.createElement('a'), { href: url, download: name, target: '_blank' }).click(),
    );
    return `file:///Download/${name}`;
  }

  /** The browser shows by itself what it has downloaded. */
  async open(file: string, type: string): Promise<void> {
    this.device.open('viewer', `${file} as ${type}`, () => undefined);
  }

  async read(file: string): Promise<Blob> {
    return this.chosen.get(file);
  }

  async getInfo(file: string): Promise<FileInfo> {
    const { name, size } = this.chosen.get(file);
    return { name, size };
  }

  choosePdf(): Promise<string> {
    return this.chosen.choose('application/pdf');
  }
}
