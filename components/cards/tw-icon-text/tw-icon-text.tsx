import { Component, Event, h, Mixin, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { Icon } from '../../core/icon';
import { sized } from '../../core/size';

export interface IconTextItem {
  iconName: string;
  iconDescription: string;
  /** Shows in large windows only. */
  subtitle?: string;
}

/** An icon with its caption: below it, or beside it where the window is large. */
@Component({ tag: 'tw-icon-text', styleUrl: 'tw-icon-text.css', shadow: true })
export class TwIconText extends Mixin(sized) {
  @Prop() icon: IconTextItem;
  /** "left" puts the caption beside the icon in a large window, as a subtitle does. */
  @Prop() componentAlignment = 'center';
  @Prop() iconSizeSmall: boolean;
  /** Wins over `iconSizeSmall`. */
  @Prop() iconSizeBig: boolean;
  @Prop() textSizeBig: boolean;
  /** The texts stand on a coloured ground of the page's. */
  @Prop() background: boolean;
  /** Wins over `background`. */
  @Prop() isTextRed: boolean;
  @Prop() padding: boolean;

  @Event() event: EventEmitter<MouseEvent>;

  render() {
    if (!this.icon) return null;
    const { iconName, iconDescription, subtitle } = this.icon;
    const isLarge = this.isLarge();
    const isBeside = isLarge && (given(subtitle) || this.componentAlignment === 'left');
    return (
      <div class={{ 'shape-padding': this.padding }}>
        <button
          type="button"
          class={{
            beside: isBeside,
            spaced: !isBeside && (given(subtitle) || this.iconSizeBig),
            big: this.textSizeBig,
            red: this.isTextRed,
            light: this.background && !this.isTextRed,
          }}
          onClick={(event) => this.event.emit(event)}
        >
          <Icon
            name={iconName}
            size={this.iconSizeBig ? '7.2rem' : this.iconSizeSmall ? '3.2rem' : '4.8rem'}
          />
          <span class="texts">
            <span class="text">{iconDescription}</span>
            {isLarge && given(subtitle) && <span class="text">{subtitle}</span>}
          </span>
        </button>
      </div>
    );
  }
}
