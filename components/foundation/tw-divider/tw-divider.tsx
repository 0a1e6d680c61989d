import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';

/** A rule across the page, with or without a header line above it; without text the header is a blank of fixed height. */
@Component({ tag: 'tw-divider', styleUrl: 'tw-divider.css', shadow: true })
export class TwDivider {
  /** Draws the header line. */
  @Prop() logoText = false;
  @Prop() fullWidth = false;
  @Prop() bigSize = false;
  @Prop() smallSize = false;
  /** Draws the rule. */
  @Prop() hrShow = false;
  /** The picture's own address. */
  @Prop() icon: string;
  @Prop() padding = false;
  @Prop() background = false;
  @Prop() text: string;

  /** A tap on the header's icon. */
  @Event() checked: EventEmitter<MouseEvent>;

  private renderHeader() {
    const hasText = given(this.text);
    return (
      <div
        class={{
          'main-container': true,
          grid: true,
          'shape-padding': this.padding,
          small: !hasText && !this.bigSize && !this.smallSize,
          'half-small': !hasText && !this.bigSize && this.smallSize,
          large: !hasText && this.bigSize,
        }}
      >
        <div class="header">
          {hasText && <div class="text">{this.text}</div>}
          {given(this.icon) && (
            <button class="icon" aria-label={this.text} onClick={(event) => this.checked.emit(event)}>
              <img src={this.icon} alt="" />
            </button>
          )}
        </div>
      </div>
    );
  }

  render() {
    return [
      this.logoText && this.renderHeader(),
      this.hrShow && (
        <div class={{ line: true, 'no-background': !this.background, small: !this.fullWidth }} />
      ),
    ];
  }
}
