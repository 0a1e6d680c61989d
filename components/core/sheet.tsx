import { getElement, Method, type MixedInCtor } from '@stencil/core';
import { focused, giveFocusBack } from './outside';

/**
 * For tags that float above the page while they are open: draw everything inside `<tw-modal ref={this.holdModal}>`, as
 * the top element of `render()`, and the tag gets the methods `create` and `dismiss`.
 *
 * While it is open, the tag stands in the document's body. So a tag that opens another one as a sheet
 * - draws it alone in an element, or nothing could be drawn before it;
 * - hears its events with `passOn`, or the document would hear them twice;
 * - closes it when it leaves the page itself: `ref={this.page}` with `page = whenGone(close)`.
 */
export const sheet = <Base extends MixedInCtor>(base: Base) => {
  class Sheet extends base {
    modal?: HTMLTwModalElement;
    broughtAlong: string[] = [];
    focusedBefore?: HTMLElement;

    /** What Escape and the phone's back key do. A tag that says so has the focus while it is open. */
    leave?(): void;

    readonly holdModal = (modal?: HTMLTwModalElement): void => {
      this.modal = modal;
      if (!modal || !this.leave) return;
      modal.tabIndex = -1;
      modal.addEventListener('keydown', (event) => {
        if (event.key !== 'Escape') return;
        event.preventDefault();
        event.stopPropagation();
        this.leave?.();
      });
    };

    /** Lifts the tag above the page and shows it. */
    @Method()
    async create(): Promise<void> {
      this.bringStyleAlong();
      await this.modal?.create();
      if (!this.leave) return;
      this.focusedBefore ??= focused();
      this.modal?.focus({ preventScroll: true });
    }

    /** Hides the tag and puts it back into its place. */
    @Method()
    async dismiss(): Promise<void> {
      const { style } = getElement(this);
      for (const name of this.broughtAlong.splice(0)) style.removeProperty(name);
      await this.modal?.dismiss();
      giveFocusBack(this.focusedBefore);
      this.focusedBefore = undefined;
    }

    /** Above the page the tag would lose what the page has set for the one that opens it. */
    bringStyleAlong(): void {
      const host = getElement(this);
      if (!(host.getRootNode() instanceof ShadowRoot)) return;
      const here = getComputedStyle(host);
      const there = getComputedStyle(this.modal?.targetElement ?? document.body);
      for (const name of propertiesReadIn(host)) {
        const value = here.getPropertyValue(name);
        if (value === there.getPropertyValue(name)) continue;
        host.style.setProperty(name, value);
        this.broughtAlong.push(name);
      }
    }
  }
  return Sheet;
};

/** The custom properties in the styles of a tag and of all tags that it has drawn. To go through all there are takes long. */
function propertiesReadIn(host: Element): Set<string> {
  const stylesOf = (element: Element): CSSStyleSheet[] => {
    const root = element.shadowRoot;
    if (!root) return [];
    // iPhones before iOS 16.4 adopt none: there, as while somebody develops, the styles are elements.
    const sheets = [...root.styleSheets, ...(root.adoptedStyleSheets ?? [])];
    return [...sheets, ...[...root.querySelectorAll('*')].flatMap(stylesOf)];
  };
  const rules = [...new Set(stylesOf(host))].flatMap(({ cssRules }) => [...cssRules]);
  return new Set(rules.flatMap(({ cssText }) => cssText.match(/--[\w-]+/g) ?? []));
}

/** A `ref` that tells when the tag has left the page, or is hidden together with it. Make it once, as a field of the tag. */
export function whenGone(gone: () => void): (element?: Element | null) => void {
  const observer = new ResizeObserver(([entry]) => {
    if (!entry?.target.getClientRects().length) gone();
  });
  return (element) => {
    observer.disconnect();
    if (element) observer.observe(element);
  };
}
