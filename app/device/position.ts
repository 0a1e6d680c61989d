/** In degrees. */
export interface Coordinates {
  lat: number;
  lng: number;
}

/** Where the phone is. */
export abstract class Position {
  /** Whether the user has allowed the app to know; asks nothing. */
  abstract isAllowed(): Promise<boolean>;
  /** Asks the user for the permission where needed, and fails when it is refused. */
  abstract get(): Promise<Coordinates>;
}
