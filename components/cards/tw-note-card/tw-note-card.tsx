import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven } from '../../core/given';
import { IconButton } from '../../core/icon';
import { takeTap } from '../../core/pass-on';

/** A note that opens with a tap, and an icon that does something else. */
@Component({ tag: 'tw-note-card', styleUrl: 'tw-note-card.css', shadow: true })
export class TwNoteCard {
  @Prop() firstLineText: string;
  /** The note itself. */
  @Prop() secondLineText: string;
  @Prop() iconRightActive: boolean;
  /** A glyph. */
  @Prop() iconRight: string;

  @Event() cardClick: EventEmitter<MouseEvent>;
  @Event() iconRightClick: EventEmitter<MouseEvent>;

  render() {
    return (
      <div class="space">
        <div class="note" onClick={takeTap(this.cardClick)}>
          <button type="button" class="texts">
            <span class="first">{this.firstLineText}</span>
            <span class="second">{this.secondLineText}</span>
          </button>
          {this.iconRightActive && (
            <IconButton
              class="icon touch-target"
              name={this.iconRight}
              glyph
              size="21.5px"
              color="#6f7072"
              label={firstGiven(this.firstLineText, this.secondLineText)}
              onClick={takeTap(this.iconRightClick)}
            />
          )}
        </div>
      </div>
    );
  }
}
