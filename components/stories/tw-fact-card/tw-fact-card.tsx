import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';

/** A few facts in a list, and a link to more. */
@Component({ tag: 'tw-fact-card', styleUrl: 'tw-fact-card.css', shadow: true })
export class TwFactCard {
  @Prop() titleUp: string;
  @Prop() componentSubtitle: string;
  @Prop() texts: string[] = [];
  @Prop() hideLinkWithIcon: boolean;
  @Prop() textLink: string;
  @Prop() iconLink: string;
  @Prop() iconSize: boolean;
  @Prop() paddingIconLink: boolean;
  @Prop() background: boolean;
  @Prop() padding: boolean;
  /** The card has a frame. */
  @Prop() isCard: boolean;

  /** A tap on the link, with the link's own event. */
  @Event() checkEvent: EventEmitter<CustomEvent<MouseEvent>>;

  private readonly linkTapped = (event: CustomEvent<MouseEvent>): void => {
    this.checkEvent.emit(event);
  };

  render() {
    return (
      <div class={{ place: true, padding: this.padding }}>
        <div class={{ facts: true, framed: this.isCard }}>
          {given(this.titleUp) && <div class="title">{this.titleUp}</div>}
          {given(this.componentSubtitle) && <div class="subtitle">{this.componentSubtitle}</div>}
          <ul>
            {this.texts?.map((text) => (
              <li>
                <span>{text}</span>
              </li>
            ))}
          </ul>
          {!this.hideLinkWithIcon && (
            <tw-link-with-icon
              padding={this.paddingIconLink}
              background={this.background}
              iconsize={this.iconSize}
              componentText={this.textLink}
              icon={this.iconLink}
              onCheckEvent={this.linkTapped}
              onTextEvent={this.linkTapped}
            />
          )}
        </div>
      </div>
    );
  }
}
