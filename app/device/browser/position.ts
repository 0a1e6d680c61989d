import { type Coordinates, Position } from '../position';

export class BrowserPosition extends Position {
  async isAllowed(): Promise<boolean> {
    return (await navigator.permissions.query({ name: 'geolocation' })).state === 'granted';
  }

  get(): Promise<Coordinates> {
    return new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        ({ coords }) => resolve({ lat: coords.latitude, lng: coords.longitude }),
        reject,
      ),
    );
  }
}
