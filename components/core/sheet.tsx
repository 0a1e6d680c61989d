import { Method, type MixedInCtor } from '@stencil/core';

/**
 * For tags that float above the page while they are open: draw everything inside `<tw-modal ref={this.holdModal}>`, as
 * the top element of `render()`, and the tag gets the methods `create` and `dismiss`.
 */
export const sheet = <Base extends MixedInCtor>(base: Base) => {
  class Sheet extends base {
    modal?: HTMLTwModalElement;

    readonly holdModal = (modal?: HTMLTwModalElement): void => {
      this.modal = modal;
    };

    /** Lifts the tag above the page and shows it. */
    @Method()
    async create(): Promise<void> {
      await this.modal?.create();
    }

    /** Hides the tag and puts it back into its place. */
    @Method()
    async dismiss(): Promise<void> {
      await this.modal?.dismiss();
    }
  }
  return Sheet;
};
