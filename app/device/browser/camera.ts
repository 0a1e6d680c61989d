import { inject } from '@angular/core';
import { Camera } from '../camera';
import { ChosenFiles } from './chosen-files';

export class BrowserCamera extends Camera {
  private readonly files = inject(ChosenFiles);

  takePicture(): Promise<string> {
    return this.files.choose('image/jpeg', { capture: 'environment' });
  }

  choosePicture(): Promise<string> {
    return this.files.choose('image/jpeg');
  }

  chooseVideo(): Promise<string> {
    return this.files.choose('video/*');
  }
}
