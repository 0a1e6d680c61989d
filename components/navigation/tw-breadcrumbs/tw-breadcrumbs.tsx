import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { testPlatform } from '../../core/platform';
import { sized } from '../../core/size';

/** The way that led to a page of a website. Small windows show the last step back only, and the phone app nothing. */
@Component({ tag: 'tw-breadcrumbs', styleUrl: 'tw-breadcrumbs.css', shadow: true })
export class TwBreadcrumbs extends Mixin(sized) {
  /** From the first page to the current one. */
  @Prop() breadcrumbs: string[] = [];
  @Prop() backLabel = 'Back';

  @Event() goBack: EventEmitter<void>;
  /** Tells the chosen page's place in the list. */
  @Event() goBackTo: EventEmitter<number>;

  private readonly isInBrowser = testPlatform('browser');

  private renderTrail(pages: string[]) {
    const current = pages.length - 1;
    return (
      <nav class="trail">
        <button type="button" class="label back touch-target" onClick={() => this.goBack.emit()}>
          <tw-ionicon name="ios-arrow-back" size="12px" />
          {this.backLabel}
        </button>
        {pages.map((page, index) =>
          index === current ? (
            <span class="label current" aria-current="page">
              <span class="text">{page}</span>
            </span>
          ) : (
            [
              <button type="button" class="label touch-target" onClick={() => this.goBackTo.emit(index)}>
                <span class="text">{page}</span>
              </button>,
              <tw-ionicon name="ios-arrow-forward" size="12px" />,
            ]
          ),
        )}
      </nav>
    );
  }

  private renderLastStep(pages: string[]) {
    const previous = pages.length - 2;
    const back = () => (previous === 0 ? this.goBack.emit() : this.goBackTo.emit(previous));
    return (
      <nav class="last-step">
        <tw-ionicon name="ios-arrow-back" size="12px" color="#888" />
        <button type="button" class="previous touch-target" onClick={back}>
          <span class="text">{pages[previous]}</span>
        </button>
        <span>|</span>
        <span class="current-page" aria-current="page">
          <span class="text">{pages.at(-1)}</span>
        </span>
      </nav>
    );
  }

  render() {
    const pages = this.breadcrumbs ?? [];
    if (pages.length < 2 || !this.isInBrowser) return null;
    return this.isLarge() ? this.renderTrail(pages) : this.renderLastStep(pages);
  }
}
