import { Camera } from '../camera';
import { DeviceError } from '../device-error';
import { calling } from './plugin';

export class NativeCamera extends Camera {
  protected readonly plugin = () => import('@capacitor/camera');

  async takePicture(): Promise<string> {
    const { Camera, EncodingType } = await this.plugin();
    return locationOf(
      await calling(Camera.takePhoto({ quality: 50, encodingType: EncodingType.JPEG, editable: 'in-app' })),
    );
  }

  async choosePicture(): Promise<string> {
    const { Camera, MediaTypeSelection } = await this.plugin();
    const { results } = await calling(
      Camera.chooseFromGallery({ mediaType: MediaTypeSelection.Photo, quality: 100, editable: 'in-app' }),
    );
    return locationOf(results[0]);
  }

  async chooseVideo(): Promise<string> {
    const { Camera, MediaTypeSelection } = await this.plugin();
    const { results } = await calling(
      Camera.chooseFromGallery({ mediaType: MediaTypeSelection.Video, quality: 50 }),
    );
    return locationOf(results[0]);
  }
}

function locationOf(result?: { uri?: string }): string {
  if (!result?.uri) throw new DeviceError('CANCELLED', 'Nothing was chosen');
  return result.uri;
}
