import { signal } from '@angular/core';
import type { Observable } from 'rxjs';
import type { CallsService } from '../../services/overlays/calls.service';
import { oneAtATime } from '../../services/overlays/one-at-a-time';

/** What a select offers. `load` when the screen opens and at each tap on the select: it asks only for what is missing. */
export class Choices<Entry> {
  readonly entries = signal<readonly Entry[]>([]);
  readonly load: () => Promise<void>;

  constructor(
    calls: CallsService,
    ask: () => Observable<readonly Entry[]> | Promise<readonly Entry[]>,
    showLoader = false,
  ) {
    this.load = oneAtATime(async () => {
      if (this.entries().length === 0) this.entries.set((await calls.waitFor(ask(), showLoader)) ?? []);
    });
  }
}
