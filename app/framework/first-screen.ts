import { Injectable } from '@angular/core';
import { afterPaint } from './after-paint';

/** Tells when the first screen is drawn. What that screen can do without starts only then, so that it is there sooner. */
@Injectable({ providedIn: 'root' })
export class FirstScreen {
  /** Called by the root screen. */
  isReady!: () => void;
  readonly drawn = new Promise<void>((resolve) => (this.isReady = resolve)).then(afterPaint);
}
