import { Component, getElement, h, Method, Prop, State } from '@stencil/core';

/**
 * Lifts the tag that draws it above the page: `create` moves that tag, as a whole, into the target element and shows the
 * content, `dismiss` hides the content and moves the tag back. It must be the top element of the tag's shadow root.
 */
@Component({ tag: 'tw-modal', styleUrl: 'tw-modal.css', shadow: true })
export class TwModal {
  /** Where the tag stands while it is shown; the document's body unless given. */
  @Prop() targetElement: HTMLElement;

  @State() showModal = false;

  private holder?: Element;
  private place?: Node;
  private calls = 0;

  componentDidLoad(): void {
    const holder = (getElement(this).parentNode as Partial<ShadowRoot> | null)?.host;
    this.holder = holder;
    this.place = holder?.parentNode ?? undefined;
  }

  @Method()
  async create(): Promise<void> {
    if (this.holder) (this.targetElement ?? document.body).append(this.holder);
    this.unlessCalledAgain(() => (this.showModal = true));
  }

  @Method()
  async dismiss(): Promise<void> {
    this.showModal = false;
    this.unlessCalledAgain(() => this.holder && this.place?.appendChild(this.holder));
  }

  /** The second half of a call comes a little later, when another call may already have decided otherwise. */
  private unlessCalledAgain(finish: () => void): void {
    const call = ++this.calls;
    queueMicrotask(() => call === this.calls && finish());
  }

  render() {
    return (
      this.showModal && (
        <div>
          <div class="modal" part="modal">
            <div class="modal__content">
              <slot />
            </div>
          </div>
        </div>
      )
    );
  }
}
