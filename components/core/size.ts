import { forceUpdate, type MixedInCtor } from '@stencil/core';
import { breakpoints, currentSizeClass, type SizeClass, type Subscription } from './breakpoints';

/** For tags that draw themselves otherwise in a large window: they are drawn anew when its size class changes. */
export const sized = <Base extends MixedInCtor>(base: Base) => {
  class Sized extends base {
    sizeClass: SizeClass = currentSizeClass();
    sizes?: Subscription;

    connectedCallback(): void {
      this.sizes = breakpoints.resize$.subscribe(([size]) => {
        if (size === this.sizeClass) return;
        this.sizeClass = size;
        forceUpdate(this);
      });
    }

    disconnectedCallback(): void {
      this.sizes?.unsubscribe();
    }

    /** Whether the window has the width from which things stand side by side, 992 px. */
    isLarge(): boolean {
      return this.sizeClass === 'L' || this.sizeClass === 'XL';
    }
  }
  return Sized;
};

/**
 * A `ref` that tells an element's size, in pixels with its padding and border, when it is first laid out and whenever it
 * changes. What is hidden keeps its last size. Make it once, as a field of the tag; there is nothing to stop.
 */
export function onSize(changed: (width: number, height: number) => void): (element?: Element | null) => void {
  const observer = new ResizeObserver(([entry]) => {
    const [box] = entry?.borderBoxSize ?? [];
    if (box && entry?.target.getClientRects().length) changed(box.inlineSize, box.blockSize);
  });
  return (element) => {
    observer.disconnect();
    if (element) observer.observe(element);
  };
}
