import { fromEvent, map } from 'rxjs';
import { Keyboard } from '../keyboard';

/** The keyboard plugin raises these events on the window by itself. Ionic listens to them, too. */
export class NativeKeyboard extends Keyboard {
  readonly shown = fromEvent(window, 'keyboardDidShow').pipe(map(() => undefined));
  readonly hidden = fromEvent(window, 'keyboardDidHide').pipe(map(() => undefined));

  constructor() {
    super();
    // An iPad with a keyboard of its own shows one on the screen that has no height.
    for (const moment of ['keyboardWill', 'keyboardDid'])
      window.addEventListener(`${moment}Show`, (event: Event & { keyboardHeight?: number }) => {
        if (event.keyboardHeight !== 0) return;
        event.stopImmediatePropagation();
        window.dispatchEvent(new Event(`${moment}Hide`));
      });
  }
}
