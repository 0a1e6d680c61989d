import { inject, Injectable } from '@angular/core';
import { Camera } from '../../device';

/** Pictures and videos of the phone, each by its local URL. When the user gives up, the failure's code is `CANCELLED`. */
@Injectable({ providedIn: 'root' })
export class CameraService {
  private readonly camera = inject(Camera);

  getPicture(): Promise<string> {
    return this.camera.takePicture();
  }

  getPictureFromGallery(): Promise<string> {
    return this.camera.choosePicture();
  }

  getVideoFromGallery(): Promise<string> {
    return this.camera.chooseVideo();
  }
}
