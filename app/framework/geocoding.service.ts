import { HttpBackend, HttpClient } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { Coordinates } from '../device';
import { SERVICE_CONFIG } from './service-config';

export interface GeoAddress extends Coordinates {
  streetNumber: string;
  street: string;
  town: string;
  postalCode: string;
  country: string;
  countryCode: string;
  formattedAddress: string;
}

interface Result {
  formatted_address: string;
  address_components: { types: string[]; long_name: string; short_name: string }[];
  geometry: { location: Coordinates };
}

interface Answer {
  status: string;
  error_message?: string;
  results: Result[];
}

/** Finds the coordinates of addresses and the addresses of coordinates. */
@Injectable({ providedIn: 'root' })
export class GeocodingService {
  // Past the app's interceptors: a refusal by the map service says nothing about the agent's session.
  private readonly http = new HttpClient(inject(HttpBackend));
  private readonly config = inject(SERVICE_CONFIG);

  async coordinatesFromAddress(address: string): Promise<GeoAddress[]> {
    const results = await this.find({ address });
    return results.map((result) => geoAddress(result.geometry.location, result));
  }

  async addressFromCoordinates(lat: number, lng: number): Promise<GeoAddress> {
    const [first] = await this.find({ latlng: `${lat},${lng}` });
    return geoAddress({ lat, lng }, first);
  }

  private async find(query: Record<string, string>): Promise<Result[]> {
    const { status, error_message, results } = await firstValueFrom(
      this.http.get<Answer>('https://maps.googleapis.com/maps/api/geocode/json', {
        params: { ...query, key: this.config.googleApiKey ?? '' },
      }),
    );
    // A refusal, such as that of a wrong key, comes as a good answer without results.
    if (status !== 'OK' && status !== 'ZERO_RESULTS') throw new Error(error_message ?? status);
    return results;
  }
}

function geoAddress({ lat, lng }: Coordinates, result?: Result): GeoAddress {
  const part = (type: string) => result?.address_components.find(({ types }) => types.includes(type));
  return {
    streetNumber: part('street_number')?.long_name ?? '',
    street: part('route')?.long_name ?? '',
    town: part('locality')?.long_name ?? '',
    postalCode: part('postal_code')?.long_name ?? '',
    country: part('country')?.long_name ?? '',
    countryCode: part('country')?.short_name ?? '',
    lat,
    lng,
    formattedAddress: result?.formatted_address ?? '',
  };
}
