import { getElement, Listen, type MixedInCtor } from '@stencil/core';

/** For tags that close something when the user taps elsewhere: override `tappedOutside`. */
export const outside = <Base extends MixedInCtor>(base: Base) => {
  class Outside extends base {
    tappedOutside(): void {}

    /** What a tap may hit without counting as outside. */
    inside(): EventTarget | undefined {
      return getElement(this);
    }

    @Listen('click', { target: 'window', capture: true })
    checkExternalClick(event: MouseEvent): void {
      const inside = this.inside();
      if (!inside || !event.composedPath().includes(inside)) this.tappedOutside();
    }
  }
  return Outside;
};

/** What a tag gives an element as its `ref`. */
export type Ref = (element?: HTMLElement | null) => void;

/**
 * A `ref` for what a tag opens beside its button or field, in the same parent. Escape closes it, as does a focus that goes
 * elsewhere, and whatever had the focus before gets it back. Make it once, as a field of the tag; there is nothing to
 * stop.
 */
export function opened(close: () => void): Ref {
  let shown: HTMLElement | null | undefined;
  let around: HTMLElement | null = null;
  let before: HTMLElement | undefined;

  const keyed = (event: KeyboardEvent): void => {
    if (event.key !== 'Escape') return;
    // One press closes one thing, not also the dialog around it.
    event.preventDefault();
    event.stopPropagation();
    before?.focus();
    close();
  };
  const left = ({ relatedTarget }: FocusEvent): void => {
    if (relatedTarget instanceof Node && !around?.contains(relatedTarget)) close();
  };

  return (element) => {
    if (element === shown) return;
    shown = element;
    around?.removeEventListener('keydown', keyed);
    around?.removeEventListener('focusout', left);
    around = element?.parentElement ?? null;
    around?.addEventListener('keydown', keyed);
    around?.addEventListener('focusout', left);
    if (element) {
      before = focused();
      // A tap between its buttons leaves the focus in it, where Escape and the phone's back key are heard.
      element.tabIndex = -1;
    } else {
      giveFocusBack(before);
    }
  };
}

/** To what had the focus before something was opened, unless the user has gone on elsewhere. */
export function giveFocusBack(before: HTMLElement | undefined): void {
  // Not to a text field: after a finger's choice the keyboard would come up again.
  if (!focused() && !before?.matches('input, textarea')) before?.focus({ preventScroll: true });
}

/** What has the focus, however deep in other tags; nothing when it is the page itself. */
export function focused(): HTMLElement | undefined {
  let element = document.activeElement;
  while (element?.shadowRoot?.activeElement) element = element.shadowRoot.activeElement;
  return element instanceof HTMLElement && element !== document.body ? element : undefined;
}
