import { filter, fromEvent, map, merge } from 'rxjs';
import { Keyboard } from '../keyboard';

/** The keyboard plugin raises these events on the window by itself. */
export class NativeKeyboard extends Keyboard {
  /** How much of the screen the keyboard takes: nothing on an iPad with a keyboard of its own. */
  private readonly height = merge(
    fromEvent<Event & { keyboardHeight: number }>(window, 'keyboardDidShow').pipe(
      map(({ keyboardHeight }) => keyboardHeight),
    ),
    fromEvent(window, 'keyboardDidHide').pipe(map(() => 0)),
  );

  readonly shown = this.height.pipe(
    filter((height) => height > 0),
    map(() => undefined),
  );
  readonly hidden = this.height.pipe(
    filter((height) => height === 0),
    map(() => undefined),
  );
}
