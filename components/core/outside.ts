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
