import { inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { exhaustMap } from 'rxjs';

/**
 * Loads what a screen shows when it opens, and again on each way back to it from another screen, where it may have changed;
 * never twice at the same time. For the constructor of a screen.
 */
export function atEachVisit(load: () => Promise<void>): void {
  // The parameters come again with each visit.
  inject(ActivatedRoute).params.pipe(takeUntilDestroyed(), exhaustMap(load)).subscribe();
}
