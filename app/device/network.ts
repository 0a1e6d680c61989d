import type { Observable } from 'rxjs';

export type ConnectionType = 'wifi' | 'cellular' | 'none' | 'unknown';

export abstract class Network {
  abstract getType(): Promise<ConnectionType>;
  /** The new type, each time it changes. */
  abstract readonly changes: Observable<ConnectionType>;
}
