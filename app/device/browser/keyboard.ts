import { inject } from '@angular/core';
import { distinctUntilChanged, filter, map, skip } from 'rxjs';
import { Keyboard } from '../keyboard';
import { SteerableDevice } from './steerable-device';

export class BrowserKeyboard extends Keyboard {
  private readonly changes = inject(SteerableDevice).state.pipe(
    map(({ keyboard }) => keyboard),
    distinctUntilChanged(),
    skip(1),
  );

  readonly shown = this.changes.pipe(
    filter((isShown) => isShown),
    map(() => undefined),
  );
  readonly hidden = this.changes.pipe(
    filter((isShown) => !isShown),
    map(() => undefined),
  );
}
