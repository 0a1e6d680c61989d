import { Component, Event, h, Prop, type EventEmitter } from '@stencil/core';
import { firstGiven, given } from '../../core/given';
import { IconButton } from '../../core/icon';
import { safeMarkup } from '../../core/markup';
import { takeTap } from '../../core/pass-on';

/** A suggestion or a warning, with one thing to do about it at most. */
@Component({
  tag: 'tw-suggestion-card',
  styleUrls: ['../../core/measured.css', 'tw-suggestion-card.css'],
  shadow: true,
})
export class TwSuggestionCard {
  /** May hold markup, like `alert`. */
  @Prop() description: string;
  @Prop() alert: string;
  @Prop() isEllipsisActiveOnDescription = true;
  /** For the second text. */
  @Prop() isEllipsisActive = true;
  @Prop() icon: string;
  @Prop() iconRightPresence: boolean;
  /** A glyph. */
  @Prop() iconTopRight: string;
  /** What can be done is a link with an icon. Two of these three hide each other. */
  @Prop() linkPresent: boolean;
  /** … an underlined link. */
  @Prop() isLinkUnderline: boolean;
  /** … a button. */
  @Prop() buttonActive: boolean;
  @Prop() text: string;
  @Prop() icon2: string;
  @Prop() textButton: string;
  @Prop() padding: boolean;
  @Prop() whiteBackground: boolean;
  /** The card is as wide as its place, without a frame. */
  @Prop() noWidthLimit: boolean;

  /** A tap anywhere but on the button; on the link with its own event. */
  @Event() checkEvent: EventEmitter<MouseEvent | CustomEvent<MouseEvent>>;
  @Event({ composed: false }) buttonEvent: EventEmitter<MouseEvent>;

  private readonly check = (event: MouseEvent | CustomEvent<MouseEvent>): void => {
    this.checkEvent.emit(event);
  };

  private renderAction() {
    const actions = [this.linkPresent, this.isLinkUnderline, this.buttonActive];
    if (actions.filter(Boolean).length !== 1) return null;
    if (this.linkPresent) {
      return (
        <tw-link-with-icon
          class="action"
          padding={false}
          background={false}
          iconsize
          componentText={this.text}
          icon={this.icon2}
          onCheckEvent={this.check}
          onTextEvent={this.check}
        />
      );
    }
    if (this.buttonActive) {
      return (
        <tw-primary-button
          class="action"
          big
          outlineButton
          padding={false}
          text={this.textButton}
          onClick={takeTap(this.buttonEvent)}
        />
      );
    }
    return (
      <button
        type="button"
        class={{ 'action link-text': true, indented: given(this.icon) }}
        onClick={this.check}
      >
        {this.text}
      </button>
    );
  }

  private renderIcon(properties: { class: string; name: string; glyph?: boolean; size: string }) {
    return (
      <IconButton label={firstGiven(this.text, this.textButton, 'i')} onClick={this.check} {...properties} />
    );
  }

  render() {
    return (
      <div class={{ frame: !this.noWidthLimit, 'with-button': this.buttonActive }}>
        <div class={{ box: true, padding: this.padding, white: this.whiteBackground }}>
          <div class="top">
            {given(this.icon) && this.renderIcon({ class: 'left', name: this.icon, size: '4.8rem' })}
            <div class="texts" onClick={this.check}>
              <div
                class={{ 'markup description': true, cut: this.isEllipsisActiveOnDescription }}
                innerHTML={safeMarkup(this.description)}
              />
              {given(this.alert) && (
                <div
                  class={{ 'markup alert-text': true, cut: this.isEllipsisActive }}
                  innerHTML={safeMarkup(this.alert)}
                />
              )}
            </div>
            {this.iconRightPresence &&
              this.renderIcon({
                class: 'right touch-target',
                name: this.iconTopRight,
                glyph: true,
                size: '24px',
              })}
          </div>
          {this.renderAction()}
        </div>
      </div>
    );
  }
}
