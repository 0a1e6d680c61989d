import { fromEvent, map } from 'rxjs';
import { Keyboard } from '../keyboard';

/** The keyboard plugin raises these events on the window by itself. */
export class NativeKeyboard extends Keyboard {
  readonly shown = fromEvent(window, 'keyboardDidShow').pipe(map(() => undefined));
  readonly hidden = fromEvent(window, 'keyboardDidHide').pipe(map(() => undefined));
}
