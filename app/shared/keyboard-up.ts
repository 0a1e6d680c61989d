import { inject, type Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { map, merge } from 'rxjs';
import { Keyboard } from '../device';

/** Whether the keyboard leaves little room on the screen. Screens and widgets create it as a field. */
export function keyboardUp(): Signal<boolean> {
  const { shown, hidden } = inject(Keyboard);
  return toSignal(merge(shown.pipe(map(() => true)), hidden.pipe(map(() => false))), { initialValue: false });
}
