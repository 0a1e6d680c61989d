import { arrow, autoUpdate, computePosition, flip, offset, shift } from '@floating-ui/dom';
import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { iconPath } from '../../core/icon';

/** A help icon: a tap opens a short text below it, the next one closes it. */
@Component({ tag: 'tw-tooltip', styleUrl: 'tw-tooltip.css' })
export class TwTooltip {
  /** Shown while the text is open. */
  @Prop() iconOne: string;
  /** Shown while it is closed. */
  @Prop() iconTwo: string;
  @Prop({ mutable: true }) tooltip: boolean;
  /** Read once, when the tag is drawn for the first time. */
  @Prop() tooltipText: string;
  /** A tap only turns the icon and is reported; the page shows the help itself. */
  @Prop() onlyEmitClickEvent: boolean;

  /** True when the text has opened, false when it has closed. */
  @Event({ composed: false }) checkEvent: EventEmitter<boolean>;
  @Event() tooltipClicked: EventEmitter<boolean>;

  private text = '';
  private icon?: HTMLElement;
  private popover?: HTMLElement;
  private tip?: HTMLElement;
  private stopFollowing?: () => void;

  connectedCallback(): void {
    // After a move the popover, still open, has to follow its icon again.
    if (this.popover && !this.popover.hidden) this.follow();
  }

  disconnectedCallback(): void {
    this.stopFollowing?.();
  }

  componentWillLoad(): void {
    this.text = this.tooltipText;
  }

  componentDidLoad(): void {
    if (this.tooltip) this.show();
  }

  private readonly tapped = (): void => {
    if (this.onlyEmitClickEvent) {
      this.tooltip = !this.tooltip;
      this.tooltipClicked.emit(this.tooltip);
    } else if (this.tooltip) {
      this.hide();
    } else {
      this.show();
    }
  };

  private show(): void {
    if (!this.popover) return;
    this.popover.hidden = false;
    this.follow();
    this.tooltip = true;
    this.checkEvent.emit(true);
  }

  private hide(): void {
    if (!this.popover) return;
    this.popover.hidden = true;
    this.stopFollowing?.();
    this.tooltip = false;
    this.checkEvent.emit(false);
  }

  /** Keeps the popover at its icon while the page scrolls or changes. */
  private follow(): void {
    const { icon, popover, tip } = this;
    if (!icon || !popover || !tip) return;
    this.stopFollowing?.();
    this.stopFollowing = autoUpdate(icon, popover, async () => {
      const { x, y, placement, middlewareData } = await computePosition(icon, popover, {
        placement: 'bottom-end',
        middleware: [
          offset({ mainAxis: 10, crossAxis: 10 }),
          flip(),
          shift({ padding: 8 }),
          arrow({ element: tip }),
        ],
      });
      Object.assign(popover.style, { left: `${x}px`, top: `${y}px` });
      tip.style.left = `${middlewareData.arrow?.x ?? 0}px`;
      popover.dataset['side'] = placement.split('-')[0];
    });
  }

  render() {
    return (
      <div class="tooltip-reference" ref={(element) => (this.icon = element)}>
        <div class="tooltip-attachment">
          <button
            type="button"
            class="tooltip-icon"
            aria-label={this.text}
            aria-expanded={String(!!this.tooltip)}
            onClick={this.tapped}
          >
            <img src={iconPath(this.tooltip ? this.iconOne : this.iconTwo)} alt="" role="presentation" />
          </button>
          <div class="tooltip-box" role="tooltip" hidden ref={(element) => (this.popover = element)}>
            {this.text}
            <div class="tooltip-arrow" ref={(element) => (this.tip = element)} />
          </div>
        </div>
      </div>
    );
  }
}
