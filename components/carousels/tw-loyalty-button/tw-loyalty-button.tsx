import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';

/** A small tile of the loyalty programme: a title, and a picture or a value. */
@Component({ tag: 'tw-loyalty-button', styleUrl: 'tw-loyalty-button.css', shadow: true })
export class TwLoyaltyButton {
  @Prop() titleText = '';
  /** The file of the picture, which stands in place of the value. */
  @Prop() icon = '';
  /** The value. */
  @Prop() secondaryText = '';
  @Prop() isSmallSize: boolean;
  /** The title stands above the value; such a tile is never small. */
  @Prop() isLoyaltyConfiguration = false;

  @Event() checkEvent: EventEmitter<MouseEvent>;

  render() {
    return (
      <button
        type="button"
        class={{
          tile: true,
          loyalty: this.isLoyaltyConfiguration,
          small: this.isSmallSize && !this.isLoyaltyConfiguration,
        }}
        onClick={(event) => this.checkEvent.emit(event)}
      >
        <span class="title">{this.titleText}</span>
        {given(this.icon) ? <Icon name={this.icon} /> : <span class="value">{this.secondaryText}</span>}
      </button>
    );
  }
}
