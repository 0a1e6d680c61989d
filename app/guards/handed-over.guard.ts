import { inject } from '@angular/core';
import { type CanActivateFn, Router } from '@angular/router';
import { type HandOverKey, HandOverService } from '../services/screens/hand-over.service';

/** Opens a screen only with the record that it shows; after a reload that is gone, and the user steps back to the start. */
export function handedOver(key: HandOverKey<unknown>): CanActivateFn {
  return () => inject(HandOverService).get(key) !== undefined || inject(Router).parseUrl('/main');
}
