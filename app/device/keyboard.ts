import type { Observable } from 'rxjs';

/** The keyboard on the screen. */
export abstract class Keyboard {
  abstract readonly shown: Observable<void>;
  abstract readonly hidden: Observable<void>;
}
