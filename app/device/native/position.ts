import { type Coordinates, Position } from '../position';
import { calling } from './plugin';

export class NativePosition extends Position {
  protected readonly plugin = () => import('@capacitor/geolocation');

  async isAllowed(): Promise<boolean> {
    const { Geolocation } = await this.plugin();
    // On Android the user may allow the rough position only.
    return (await calling(Geolocation.checkPermissions())).coarseLocation === 'granted';
  }

  async get(): Promise<Coordinates> {
    const { Geolocation } = await this.plugin();
    const { coords } = await calling(Geolocation.getCurrentPosition({ enableHighAccuracy: true }));
    return { lat: coords.latitude, lng: coords.longitude };
  }
}
