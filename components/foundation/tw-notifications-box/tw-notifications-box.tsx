import { Component, Event, h, Prop, State, type EventEmitter } from '@stencil/core';
import { given } from '../../core/given';
import { closingLabel, IconButton } from '../../core/icon';

/** A notice with a close icon and, in a second row, a link to what can be done about it. */
@Component({ tag: 'tw-notifications-box', styleUrl: 'tw-notifications-box.css', shadow: true })
export class TwNotificationsBox {
  @Prop() text: string;
  @Prop() subtitle: string;
  /** The text of the link. */
  @Prop() link: string;
  /** The glyph that closes the notice. */
  @Prop() icon: string;
  /** A picture before the text. */
  @Prop() iconLeft: string;
  /** The link's glyph; without it there is no link. */
  @Prop() icon1: string;
  @Prop() padding: boolean;
  @Prop() boxColor: string;
  @Prop() secondBoxColor: string;
  @Prop() textColor: string;
  @Prop() iconColor: string;
  /** The link stands on a colour. */
  @Prop() linkWithIconWhite: boolean;
  @Prop() titleBold: boolean;

  /** Despite its name, true while the notice is shown; once closed it stays so. */
  @State() hideNotification = true;

  /** A tap on the link, with the link's own event, or on the picture. */
  @Event() checkEvent: EventEmitter<CustomEvent<MouseEvent> | MouseEvent>;
  @Event() remove: EventEmitter<void>;

  private readonly check = (event: CustomEvent<MouseEvent> | MouseEvent): void => {
    this.checkEvent.emit(event);
  };

  private readonly close = (): void => {
    if (!this.hideNotification) return;
    this.remove.emit();
    this.hideNotification = false;
  };

  private renderNotice() {
    const style = { color: this.textColor };
    return (
      <div class="notice" style={{ backgroundColor: this.boxColor }}>
        {given(this.iconLeft) && (
          <IconButton class="left touch-target" name={this.iconLeft} label={this.text} onClick={this.check} />
        )}
        <div class={{ texts: true, 'with-subtitle': given(this.subtitle) }} role="status">
          <div class={{ text: true, bold: this.titleBold }} style={style}>
            {this.text}
          </div>
          {given(this.subtitle) && (
            <div class="subtitle" style={style}>
              {this.subtitle}
            </div>
          )}
        </div>
        {given(this.icon) && (
          <IconButton
            class="close touch-target"
            name={this.icon}
            glyph
            size="24px"
            color={this.iconColor}
            label={closingLabel()}
            onClick={this.close}
          />
        )}
      </div>
    );
  }

  render() {
    return (
      this.hideNotification && (
        <div class={{ box: true, padding: this.padding }}>
          {this.renderNotice()}
          {given(this.link) && given(this.icon1) && (
            <div class="link" style={{ backgroundColor: this.secondBoxColor }}>
              <tw-link-with-icon
                componentText={this.link}
                icon={this.icon1}
                iconsize
                padding={false}
                background={this.linkWithIconWhite}
                onCheckEvent={this.check}
                onTextEvent={this.check}
              />
            </div>
          )}
        </div>
      )
    );
  }
}
