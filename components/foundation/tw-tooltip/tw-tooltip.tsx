import { Component, Event, h, Mixin, Prop, State, Watch, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { iconPath } from '../../core/icon';
import { outside } from '../../core/outside';
import { popUp, type Place } from '../../core/pop-up';

/** A help icon: a tap opens a short text below it, the next one closes it. */
@Component({ tag: 'tw-tooltip', styleUrl: 'tw-tooltip.css' })
export class TwTooltip extends Mixin(outside) {
  /** Shown while the text is open. */
  @Prop() iconOne: string;
  /** Shown while it is closed. */
  @Prop() iconTwo: string;
  /** Whether the text is open; set by the page it opens the text only at the start. */
  @Prop({ mutable: true }) tooltip: boolean;
  @Prop() tooltipText: string;
  /** A tap only turns the icon and is reported; the page shows the help itself. */
  @Prop() onlyEmitClickEvent: boolean;

  @State() isOpen = false;
  @State() place?: Place;

  /** True when the text has opened, false when it has closed. */
  @Event({ composed: false }) checkEvent: EventEmitter<boolean>;
  @Event() tooltipClicked: EventEmitter<boolean>;

  private readonly holdBox = popUp({
    close: () => this.tappedOutside(),
    placed: (place) => (this.place = place),
  });

  componentDidLoad(): void {
    if (this.tooltip) this.turn(true);
  }

  /** A list draws other records in the same elements: what was open for the last one closes. */
  @Watch('tooltipText')
  textReplaced(_: string, before: string): void {
    if (!given(before)) return;
    this.tappedOutside();
    this.tooltip = false;
  }

  override tappedOutside(): void {
    if (this.isOpen) this.turn(false);
  }

  private readonly tapped = (): void => {
    if (this.onlyEmitClickEvent) {
      this.tooltip = !this.tooltip;
      this.tooltipClicked.emit(this.tooltip);
    } else {
      this.turn(!this.tooltip);
    }
  };

  private turn(isOpen: boolean): void {
    this.isOpen = this.tooltip = isOpen;
    this.checkEvent.emit(isOpen);
  }

  render() {
    return (
      <div class="tooltip-reference">
        <div class="tooltip-attachment">
          <button
            type="button"
            class="tooltip-icon"
            aria-label={this.tooltipText}
            aria-expanded={String(!!this.tooltip)}
            onClick={this.tapped}
          >
            <img src={iconPath(this.tooltip ? this.iconOne : this.iconTwo)} alt="" role="presentation" />
          </button>
          {this.isOpen && (
            <div
              class={{ 'tooltip-box': true, above: this.place === 'above', placed: !!this.place }}
              role="tooltip"
              ref={this.holdBox}
            >
              {this.tooltipText}
              <div class="tooltip-arrow" />
            </div>
          )}
        </div>
      </div>
    );
  }
}
