import { Injectable } from '@angular/core';
import { PositionHere } from './provide-device';

/** In degrees. */
export interface Coordinates {
  lat: number;
  lng: number;
}

/** Where the phone is. */
@Injectable({ providedIn: 'root', useFactory: () => new PositionHere() })
export abstract class Position {
  /** Whether the user has allowed the app to know; asks nothing. */
  abstract isAllowed(): Promise<boolean>;
  /** Asks the user for the permission where needed, and fails when it is refused. */
  abstract get(): Promise<Coordinates>;
}
