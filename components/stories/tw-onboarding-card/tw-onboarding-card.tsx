import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { LinkedText, type ClickableTextPart, type LinkTap } from '../../core/linked-text';

/** One step of a welcome: a large picture, what it is about and what can be done. */
@Component({ tag: 'tw-onboarding-card', styleUrl: 'tw-onboarding-card.css', shadow: true })
export class TwOnboardingCard {
  /** Wins over the title. */
  @Prop() componentText: string;
  @Prop({ attribute: 'title' }) componentTitle: string;
  @Prop() titleColor: string;
  @Prop() isFontSmaller: boolean;
  /** The name of the picture. */
  @Prop() icon1: string;
  @Prop() description: string;
  /** The description has links, and comes in parts. */
  @Prop() isDescriptionWithLink = false;
  @Prop() descriptionWithLink: ClickableTextPart[] = [];
  @Prop() actionText: string;
  /** "link", or else a red button. */
  @Prop() actionType = 'link';
  /** The card has a ground of its own; without it, it stands on a dark page. */
  @Prop() backImage = true;
  @Prop() isBorderDisabled: boolean;
  @Prop() padding = false;

  /** A tap on the picture. */
  @Event() checkEvent: EventEmitter<MouseEvent>;
  @Event() actionClicked: EventEmitter<MouseEvent>;
  @Event() hyperlinkClicked: EventEmitter<LinkTap>;

  private readonly act = (event: MouseEvent): void => {
    this.actionClicked.emit(event);
  };

  private renderAction() {
    return this.actionType === 'link' ? (
      <button type="button" class="action link" onClick={this.act}>
        {this.actionText}
      </button>
    ) : (
      <tw-primary-button class="action" redButton medium text={this.actionText} onClick={this.act} />
    );
  }

  render() {
    const title = firstGiven(this.componentText, this.componentTitle);
    return (
      <div class={{ place: true, padding: this.padding }}>
        <div class={{ step: true, tile: this.backImage, 'without-border': this.isBorderDisabled }}>
          <IconButton
            class="picture"
            name={this.icon1}
            label={title}
            onClick={(event) => this.checkEvent.emit(event)}
          />
          <div class={{ title: true, small: this.isFontSmaller }} style={{ color: this.titleColor }}>
            {title}
          </div>
          {(this.isDescriptionWithLink || given(this.description)) && (
            <p class="description">
              {this.isDescriptionWithLink ? (
                <LinkedText parts={this.descriptionWithLink} hyperlinkClicked={this.hyperlinkClicked} />
              ) : (
                this.description
              )}
            </p>
          )}
          {given(this.actionText) && this.renderAction()}
        </div>
      </div>
    );
  }
}
