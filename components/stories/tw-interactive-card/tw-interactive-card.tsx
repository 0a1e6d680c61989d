import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven } from '../../core/given';
import { IconButton } from '../../core/icon';

/** A title that opens to a larger picture, a text and what the page puts into the card. */
@Component({ tag: 'tw-interactive-card', styleUrl: 'tw-interactive-card.css', shadow: true })
export class TwInteractiveCard {
  /** Turned by a tap. */
  @Prop({ mutable: true }) isOpen = false;
  /** Shown while the card is closed. */
  @Prop() componentTopTitle: string;
  /** Shown while it is open. */
  @Prop() componentDownTitle: string;
  @Prop() isLeftIconPresent: boolean;
  /** The names of the picture. */
  @Prop() iconLeftClosed: string;
  @Prop() iconLeftOpened: string;
  /** The glyphs at the right. */
  @Prop() iconClosed: string;
  @Prop() iconOpened: string;
  @Prop() shadowPresence: boolean;

  @Event() openCard: EventEmitter<{ event: MouseEvent; action: 'open' | 'close' }>;

  private readonly toggle = (event: MouseEvent): void => {
    this.isOpen = !this.isOpen;
    this.openCard.emit({ event, action: this.isOpen ? 'open' : 'close' });
  };

  render() {
    const label = firstGiven(this.componentTopTitle, this.componentDownTitle);
    return (
      <div class={{ interactive: true, open: this.isOpen, shadow: this.shadowPresence }}>
        <div class="top">
          {this.isLeftIconPresent && (
            <IconButton
              class="picture"
              name={this.isOpen ? this.iconLeftOpened : this.iconLeftClosed}
              size={this.isOpen ? '8.8rem' : '5.6rem'}
              label={label}
              onClick={this.toggle}
            />
          )}
          {!this.isOpen && (
            <button type="button" class="top-title" onClick={this.toggle}>
              <span class="own-lines">{this.componentTopTitle}</span>
            </button>
          )}
          <IconButton
            class="arrow touch-target"
            name={this.isOpen ? this.iconOpened : this.iconClosed}
            glyph
            color="black"
            size="1.4rem"
            label={label}
            expanded={!!this.isOpen}
            onClick={this.toggle}
          />
        </div>
        {this.isOpen && [<div class="opened-title">{this.componentDownTitle}</div>, <slot />]}
      </div>
    );
  }
}
