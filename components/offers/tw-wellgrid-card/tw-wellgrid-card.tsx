import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given, noHoverText } from '../../core/given';
import { closingLabel, IconButton } from '../../core/icon';

/** A card of the wellness programme: a picture, what it is about and a link. */
@Component({ tag: 'tw-wellgrid-card', styleUrl: 'tw-wellgrid-card.css', shadow: true })
export class TwWellgridCard {
  @Prop({ attribute: 'title' }) componentTitle: string;
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop() subtitle: string;
  /** The name of the picture. */
  @Prop() iconLeft: string;
  /** The glyph that closes the card. */
  @Prop() icon1: string;
  /** The link's text, shown with its icon only. */
  @Prop() text: string;
  /** The link's glyph. */
  @Prop() icon3: string;
  @Prop() padding: boolean;

  @Event() leftIconClick: EventEmitter<MouseEvent>;
  @Event() rightIconClick: EventEmitter<MouseEvent>;
  /** A tap on the link, with the link's own event. */
  @Event() checkEvent: EventEmitter<CustomEvent<MouseEvent>>;

  private readonly linkTapped = (event: CustomEvent<MouseEvent>): void => {
    this.checkEvent.emit(event);
  };

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    const headline = firstGiven(title, this.subtitle);
    return (
      <div class={{ place: true, padding: this.padding }} title={noHoverText}>
        <div class="wellness">
          {given(this.iconLeft) && (
            <IconButton
              class="picture"
              name={this.iconLeft}
              size="7.8rem"
              label={headline}
              onClick={(event) => this.leftIconClick.emit(event)}
            />
          )}
          <div class="texts">
            <div class="first-row">
              <span class={given(title) ? 'title' : 'subtitle'}>{headline}</span>
              <IconButton
                class="close touch-target"
                name={this.icon1}
                glyph
                color="#ffffff"
                size="2.2rem"
                label={closingLabel()}
                onClick={(event) => this.rightIconClick.emit(event)}
              />
            </div>
            {given(title) && given(this.subtitle) && <div class="subtitle">{this.subtitle}</div>}
            {given(this.text) && given(this.icon3) && (
              <tw-link-with-icon
                padding={false}
                background
                iconsize
                componentText={this.text}
                icon={this.icon3}
                onCheckEvent={this.linkTapped}
                onTextEvent={this.linkTapped}
              />
            )}
          </div>
        </div>
      </div>
    );
  }
}
