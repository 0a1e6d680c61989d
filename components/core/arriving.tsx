import { h, Prop, type MixedInCtor } from '@stencil/core';

/** For tags whose parts load one by one; `core/arriving.css` moves them. */
export const arriving = <Base extends MixedInCtor>(base: Base) => {
  class Arriving extends base {
    /** What loads fades in. Once it has been said it holds for good. */
    @Prop() isLazyLoadingActive = false;

    isLazy = false;
    readonly arrived = new Set<string>();

    componentWillRender(): void {
      this.isLazy ||= this.isLazyLoadingActive;
    }

    /** The content fades in over its skeleton, which stays half a second longer and never returns. */
    renderArriving(name: string, content: unknown, skeleton: unknown) {
      if (content) this.arrived.add(name);
      return (
        <div class={{ arriving: true, [name]: true, arrived: this.isLazy && this.arrived.has(name) }}>
          <div class="content">{content}</div>
          {this.isLazy && skeleton && <div class="skeleton">{skeleton}</div>}
        </div>
      );
    }
  }
  return Arriving;
};
