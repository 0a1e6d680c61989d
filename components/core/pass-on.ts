import type { EventEmitter } from '@stencil/core';

/** Reports a tap that goes no further: what lies around has its own answer to taps. */
export function takeTap(emitter: EventEmitter<MouseEvent>): (event: MouseEvent) => void {
  return (event) => {
    event.stopPropagation();
    emitter.emit(event);
  };
}

/** Raises what a tag inside reports as the own event of the tag around it, so that a page hears of it once. */
export function passOn<Detail>(emitter: EventEmitter<Detail>): (event: CustomEvent<Detail>) => void {
  return (event) => {
    event.stopPropagation();
    emitter.emit(event.detail);
  };
}
