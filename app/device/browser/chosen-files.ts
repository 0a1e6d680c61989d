import { inject } from '@angular/core';
import { DeviceError } from '../device-error';
import { SteerableDevice } from './steerable-device';

/** The files that the user chose since the page was loaded, each by its local URL. */
export class ChosenFiles {
  private readonly device = inject(SteerableDevice);
  private readonly files = new Map<string, File>();

  async choose(accept: string, settings: { capture?: string } = {}): Promise<string> {
    const prepared = this.device.takeAnswer();
    const file = prepared === undefined ? await askForFile({ accept, ...settings }) : prepared;
    if (!file) throw new DeviceError('CANCELLED', 'Nothing was chosen');
    const url = URL.createObjectURL(file);
    this.files.set(url, file);
    return url;
  }

  get(url: string): File {
    const file = this.files.get(url);
    if (!file) throw new DeviceError('FAILED', `There is no file ${url}`);
    return file;
  }
}

/** An empty `capture` would open the camera too. */
function askForFile(settings: { accept: string; capture?: string }): Promise<File | null> {
  return new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', ...settings });
    input.addEventListener('change', () => resolve(input.files?.[0] ?? null));
    input.addEventListener('cancel', () => resolve(null));
    input.click();
  });
}
