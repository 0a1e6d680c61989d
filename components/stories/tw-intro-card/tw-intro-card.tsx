import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { Icon, IconButton } from '../../core/icon';
import { takeTap } from '../../core/pass-on';

/** A short text to tap, with an icon on either side. */
@Component({ tag: 'tw-intro-card', styleUrl: 'tw-intro-card.css', shadow: true })
export class TwIntroCard {
  @Prop() textTitle: string;
  @Prop() showLeftIcon: boolean;
  /** A glyph, or a picture's own address. */
  @Prop() iconLeft = '';
  @Prop() isIconLeftImg: boolean;
  /** The glyph's. */
  @Prop() iconLeftColor = '#7ED321';
  @Prop() showRightIcon: boolean;
  /** A glyph. */
  @Prop() iconRight = '';

  /** A tap anywhere but on the right icon. */
  @Event() cardClickEvent: EventEmitter<MouseEvent>;
  @Event() clickEvent: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class="intro" onClick={(event) => this.cardClickEvent.emit(event)}>
        {this.showLeftIcon && (
          <Icon
            class="left"
            name={this.iconLeft}
            kind={this.isIconLeftImg ? 'fullPath' : 'iconName'}
            color={this.iconLeftColor}
            size="1.6rem"
          />
        )}
        <button type="button" class="text">
          <span class="own-lines">{this.textTitle}</span>
        </button>
        {this.showRightIcon && (
          <IconButton
            class="right touch-target"
            name={this.iconRight}
            glyph
            color="#6F7072"
            size="2.15rem"
            label={this.textTitle}
            onClick={takeTap(this.clickEvent)}
          />
        )}
      </div>
    );
  }
}
