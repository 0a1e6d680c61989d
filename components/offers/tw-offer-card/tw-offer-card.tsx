import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { IconButton } from '../../core/icon';
import { takeTap } from '../../core/pass-on';

/** An offer in two texts, with a picture before them and an icon behind. */
@Component({ tag: 'tw-offer-card', styleUrl: 'tw-offer-card.css', shadow: true })
export class TwOfferCard {
  @Prop() titleText: string;
  @Prop() subtitle: string;
  @Prop() padding: boolean;
  @Prop() iconLeftActive: boolean;
  /** A picture's own address. */
  @Prop() iconLeft: string;
  @Prop() iconRightActive: boolean;
  /** A glyph. */
  @Prop() iconRight: string;

  /** A tap anywhere but on the icon at the right. */
  @Event() cardClick: EventEmitter<MouseEvent>;
  @Event() iconRightClick: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class={{ offer: true, padding: this.padding }} onClick={(event) => this.cardClick.emit(event)}>
        {this.iconLeftActive && <img class="picture" src={this.iconLeft} alt="" />}
        <div class="texts">
          <button type="button" class="title">
            <span class="own-lines">{this.titleText}</span>
          </button>
          <div class="subtitle">{this.subtitle}</div>
        </div>
        {this.iconRightActive && (
          <IconButton
            class="icon touch-target"
            name={this.iconRight}
            glyph
            color="#6f7072"
            size="24px"
            label={this.titleText}
            onClick={takeTap(this.iconRightClick)}
          />
        )}
      </div>
    );
  }
}
