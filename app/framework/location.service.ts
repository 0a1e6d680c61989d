import { inject, Injectable } from '@angular/core';
import { Position } from '../device';
import type { Coordinates } from '../device';
import { GeocodingService } from './geocoding.service';
import type { GeoAddress } from './geocoding.service';

/** Where the agent is, and where addresses are. */
@Injectable({ providedIn: 'root' })
export class LocationService {
  private readonly position = inject(Position);
  private readonly geocoding = inject(GeocodingService);

  isLocationAuthorized(): Promise<boolean> {
    return this.position.isAllowed();
  }

  getCurrentPosition(): Promise<Coordinates> {
    return this.position.get();
  }

  async getCurrentPositionGeoAddress(): Promise<GeoAddress> {
    const { lat, lng } = await this.position.get();
    return this.convertToGeoAddress(lat, lng);
  }

  searchGeoAddress(text: string): Promise<GeoAddress[]> {
    return this.geocoding.coordinatesFromAddress(text);
  }

  convertToGeoAddress(lat: number, lng: number): Promise<GeoAddress> {
    return this.geocoding.addressFromCoordinates(lat, lng);
  }
}
