import type { EventEmitter } from '@stencil/core';

/** Raises what a tag inside reports as the own event of the tag around it, so that a page hears of it once. */
export function passOn<Detail>(emitter: EventEmitter<Detail>): (event: CustomEvent<Detail>) => void {
  return (event) => {
    event.stopPropagation();
    emitter.emit(event.detail);
  };
}
